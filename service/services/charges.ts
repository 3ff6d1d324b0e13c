import type { ServiceApplication } from '../../src/suite/services/types';
import { putOnBill } from '../bills/ledger';
import { moveCredits } from '../credits/ledger';
import type { Data } from '../data';
import { findById } from '../lists';
import type { Offer } from '../payments/options';
import { Refusal } from '../router';

type Charge = Pick<ServiceApplication, 'billItem' | 'transaction'>;

/** Takes what an order costs from whoever pays it, and answers what is kept of that. */
export function chargeOrder(data: Data, order: ServiceApplication, paymentMethodId: string | undefined): Charge {
  const { organizationRef, paymentType, quantity, serviceOption, userRef } = order;
  if (!serviceOption || paymentType === 'PAYMENT_TYPE_FREE') return {};
  const membership = data.memberships.find((own) => own.userRef === userRef && own.organizationRef === organizationRef);
  const company = data.companies.find(({ id }) => id === membership?.companyRef);

  if (paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY' || paymentType === 'PAYMENT_TYPE_CREDITS_PERSONAL') {
    const isOfCompany = paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY';
    const payer = isOfCompany ? company : membership;
    const amount = (serviceOption.priceCredits ?? 0) * quantity;
    if (!payer || (payer.creditsBalance ?? 0) < amount) throw new Refusal('EXCEPTION_BOOKING_POINT_BALANCE_INVALID');
    moveCredits(data, payer, {
      amount: -amount,
      serviceApplicationQuantity: quantity,
      serviceOptionTitle: serviceOption.title,
      serviceTitle: order.service.title,
      type: 'TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION',
    });
    return { transaction: { amount: -amount, company: isOfCompany ? company : undefined } };
  }

  const { currencyCode, taxEnabled, taxIsInclusive, taxRate } = findById(
    data.organizations,
    organizationRef,
    'EXCEPTION_ORGANIZATION_NOT_FOUND',
  );
  const tax = taxEnabled && !taxIsInclusive ? (taxRate ?? 0) / 100 : 0;
  const grossAmount = (serviceOption.moneyPriceDiscounted ?? 0) * quantity * (1 + tax);
  const billed = { PAYMENT_TYPE_CHARGE_CARD: company, PAYMENT_TYPE_USER_BILL: membership }[paymentType as string];
  if (billed) {
    putOnBill(data, billed, {
      amount: serviceOption.moneyPriceDiscounted ?? 0,
      id: order.id,
      quantity,
      serviceOptionTitle: serviceOption.title,
      serviceTitle: order.service.title,
      type: 'BILL_ITEM_TYPE_SERVICE_APPLICATION',
    });
  }
  if (paymentType === 'PAYMENT_TYPE_CHARGE_CARD') return { billItem: { company, currencyCode, grossAmount } };
  if (paymentType === 'PAYMENT_TYPE_USER_BILL') return { billItem: { currencyCode, grossAmount } };
  const paymentMethodLabel = data.cards.find(({ id }) => id === paymentMethodId)?.label;
  return { transaction: { amount: grossAmount, currencyCode, paymentMethodLabel, status: 'APPROVED' } };
}

/** One of a product's options, in the shop of the location that the query names. */
export function getServiceOptionOffer(data: Data, id: string, query: URLSearchParams): Offer {
  const option = findById(
    data.services.flatMap(({ options }) => options),
    id,
    'EXCEPTION_SERVICE_NOT_FOUND',
  );
  const { isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted, priceCredits } = option;
  return {
    billedBy: 'billMembersService',
    isLocal: true,
    organizationRef: query.get('organizationRef') ?? '',
    price: { credits: isCreditsEnabled ? priceCredits : null, money: isMoneyEnabled ? moneyPriceDiscounted : null },
  };
}
