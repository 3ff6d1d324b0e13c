/*
 * Charges an order for a service in one of three ways: with credits, as a line on a bill, or with
 * money through a payment. The payment type picks the way, and the result is written into the
 * order that was passed in, as its transaction or its billItem. Only the way through money can
 * hand back a payment request, which the caller passes on. The offers made here also serve the
 * check before an order, so check and charge start from the same list price.
 */
import type { ServiceApplication, ServiceOption } from '@/suite/services/types';
import { getTaxes, putOnBill, toCents } from '../bills/ledger';
import { payCredits } from '../credits/ledger';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { takeMoney } from '../payments/money';
import { getListPrice, getPrice, type Offer } from '../payments/prices';

/** Takes what an order costs from whoever pays it, writes that into the order, and answers what is left to pay. */
export function chargeOrder(data: Data, order: ServiceApplication, paymentMethodId: string | undefined) {
  const { organizationRef, paymentType, quantity, serviceOption, userRef } = order;
  // An order without an option has no price to take, and a free one isn't charged; both leave the
  // order as it came.
  if (!serviceOption || paymentType === 'PAYMENT_TYPE_FREE') return undefined;
  const membership = data.memberships.find((own) => own.userRef === userRef && own.organizationRef === organizationRef);
  const company = data.companies.find(({ id }) => id === membership?.companyRef);
  const subject = { serviceOptionTitle: serviceOption.title, serviceTitle: order.service.title };

  if (paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY' || paymentType === 'PAYMENT_TYPE_CREDITS_PERSONAL') {
    const isOfCompany = paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY';
    const payer = isOfCompany ? company : membership;
    // Credits are the option's plain price times the quantity, without the user's price or taxes:
    // two passes at 8 credits make 16, written down as -16.
    const amount = toCents((serviceOption.priceCredits ?? 0) * quantity);
    const type = 'TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION';
    // Comes before the order is changed: if this throws, the order carries no transaction.
    payCredits(data, payer, organizationRef, {
      ...subject,
      amount: -amount,
      serviceApplicationQuantity: quantity,
      type,
    });
    order.transaction = { amount: -amount, company: isOfCompany ? company : undefined };
    return undefined;
  }

  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const { currencyCode } = order.service;
  // This is the price of one piece for this user. The quantity only comes in with the taxes below.
  const price = getPrice(data, { ...getOffer(serviceOption), organizationRef }, userRef).money ?? 0;
  const { grossAmount } = getTaxes(organization, price, quantity);
  if (paymentType === 'PAYMENT_TYPE_CHARGE_CARD' || paymentType === 'PAYMENT_TYPE_USER_BILL') {
    const payer = paymentType === 'PAYMENT_TYPE_CHARGE_CARD' ? company : membership;
    const line = { ...subject, amount: price, id: order.id, quantity };
    // The bill's line holds the price of one and the quantity, while the order's billItem below
    // holds the gross sum.
    if (payer) putOnBill(data, payer, { ...line, type: 'BILL_ITEM_TYPE_SERVICE_APPLICATION' });
    order.billItem = { company: payer === company ? company : undefined, currencyCode, grossAmount };
    return undefined;
  }
  const type = 'TRANSACTION_MONEY_TYPE_SERVICE_APPLICATION_CARD';
  const sale = { ...subject, amount: grossAmount, organizationRef, paymentMethodId, paymentType, type } as const;
  // The callback pay uses the transaction declared after this call, so takeMoney mustn't run it
  // before it has returned; that would end in a ReferenceError.
  const { money, paymentRequest } = takeMoney(
    data,
    membership,
    { ...sale, currency: currencyCode, serviceApplicationQuantity: quantity },
    {
      cancel: () => removeById(data.serviceApplications, order.id),
      pay: () => Object.assign(transaction, { status: 'APPROVED' }),
    },
  );
  const { paymentMethodLabel, status } = money;
  // The order keeps this very object, which is how a later change to APPROVED shows up in the
  // order.
  const transaction = { amount: grossAmount, currencyCode, paymentMethodLabel, status };
  order.transaction = transaction;
  return paymentRequest;
}

/**
 * Leaves out the location, which a caller has to add where the price depends on it.
 */
export const getOffer = ({ priceCredits, priceMoney, ...option }: ServiceOption): Offer => ({
  area: 'services',
  price: getListPrice(option, { credits: priceCredits, money: priceMoney }),
});

/** One of a product's options, in the shop of the location. */
export function getServiceOptionOffer(data: Data, id: string, organizationRef: string) {
  // An option doesn't name its currency, so each gets a copy of its product's. The search below
  // goes by the option's id alone, so these ids have to be unique across all products.
  const options = data.services.flatMap(({ currencyCode, options }) =>
    options.map((option) => ({ ...option, currencyCode })),
  );
  const option = findById(options, id, 'EXCEPTION_SERVICE_NOT_FOUND');
  return { ...getOffer(option), currencyCode: option.currencyCode, organizationRef };
}
