/*
 * Charges a new ticket and refunds a cancelled one, in credits, on a bill or in money.
 * `chargeTicket` chooses the way by the payment type and writes what it took onto the ticket;
 * `refundTicket` later reads those fields, so the two have to agree on them. The ticket must be
 * the very object held in `data.eventUsers`, because changes are written straight to it, some of
 * them after the payment has gone through. Just the money way can leave a payment request, which
 * is handed back to the caller.
 */
import { getTaxes, putOnBill, takeOffBill } from '../bills/ledger';
import { payCredits } from '../credits/ledger';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { returnMoney, takeMoney } from '../payments/money';
import { findTicketPayer } from '../payments/options';
import { getPrice } from '../payments/prices';
import { getPaymentWindowUrl } from '../payments/window';
import { getEventOffer } from './routes';
import type { StoredEvent, StoredTicket } from './sample';

/**
 * A company pays for company credits and for the charge card; for other types it is the
 * membership. Either may be undefined when no match is found.
 */
function findPayer(data: Data, { organizationRef, paymentType, userRef }: StoredTicket) {
  const membership = findTicketPayer(data, organizationRef, userRef);
  return paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY' || paymentType === 'PAYMENT_TYPE_CHARGE_CARD'
    ? data.companies.find(({ id }) => id === membership?.companyRef)
    : membership;
}

/**
 * Copies the title, times and names as they are now, so an entry does not depend on looking up the
 * event again.
 */
const describe = (data: Data, { userRef }: StoredTicket, event: StoredEvent) => {
  const holder = data.users.find(({ id }) => id === userRef);
  return {
    eventEndDate: event.endDate,
    eventStartDate: event.startDate,
    eventTimezoneId: event.timezoneId,
    eventTitle: event.title,
    eventUserName: holder?.name,
    eventUserSurname: holder?.surname,
  };
};

/** Takes credits for a ticket, or gives them back when the amount is positive. */
function moveTicketCredits(data: Data, ticket: StoredTicket, event: StoredEvent, amount: number) {
  const payer = findPayer(data, ticket);
  payCredits(data, payer, ticket.organizationRef, {
    ...describe(data, ticket, event),
    amount,
    type: amount > 0 ? 'TRANSACTION_CREDITS_TYPE_EVENT_USER_REFUND' : 'TRANSACTION_CREDITS_TYPE_EVENT_USER',
  });
  // The title is there for a payer that has one; `chargeTicket` keeps it on the ticket as the
  // paying company.
  return payer && 'title' in payer ? payer.title : undefined;
}

interface Payment {
  /** A saved card. */
  paymentMethodId?: string;
  url: URL;
}

/** Takes what a new ticket costs, and answers what is left to the payment window. */
export function chargeTicket(data: Data, ticket: StoredTicket, event: StoredEvent, { paymentMethodId, url }: Payment) {
  const { paymentType } = ticket;
  if (paymentType === 'PAYMENT_TYPE_FREE') return undefined;
  // The prefix covers both company and personal credits; `findPayer` tells them apart.
  if (paymentType?.startsWith('PAYMENT_TYPE_CREDITS')) {
    // Spent credits are stored as a negative number: a price of 3 becomes -3.
    ticket.transactionCreditsAmount = -(event.creditsPrice ?? 0);
    ticket.transactionCreditsCompanyTitle = moveTicketCredits(data, ticket, event, ticket.transactionCreditsAmount);
    return undefined;
  }
  const { organizationRef } = ticket;
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const price = getPrice(data, getEventOffer(data, event.id, organizationRef), ticket.userRef).money ?? 0;
  // `price` is the amount before taxes and `amount` the one with them. The bill line below gets
  // `price`, while the ticket and the money sale get `amount`.
  const amount = getTaxes(organization, price).grossAmount;
  const payer = findPayer(data, ticket);
  if (paymentType === 'PAYMENT_TYPE_CHARGE_CARD' || paymentType === 'PAYMENT_TYPE_USER_BILL') {
    Object.assign(ticket, { billItemCurrencyCode: event.currencyCode, billItemGrossAmount: amount });
    const line = { ...describe(data, ticket, event), type: 'BILL_ITEM_TYPE_EVENT_USER' } as const;
    // The line carries the ticket's id, by which `refundTicket` takes it off again.
    if (payer) putOnBill(data, payer, { ...line, amount: price, id: ticket.id });
    return undefined;
  }
  const type = 'TRANSACTION_MONEY_TYPE_EVENT_USER_CARD';
  const sale = {
    ...describe(data, ticket, event),
    amount,
    currency: event.currencyCode,
    organizationRef,
    paymentMethodId,
    paymentType,
    type,
  } as const;
  // The callbacks settle a payment that is still open: `cancel` removes the ticket, which frees
  // its place, and `pay` approves it and clears the link to the payment window.
  const { money, paymentRequest } = takeMoney(data, payer, sale, {
    cancel: () => removeById(data.eventUsers, ticket.id),
    pay: () => Object.assign(ticket, { paymentRequestId: null, paymentUrl: null, transactionMoneyStatus: 'APPROVED' }),
  });
  // Without a payment request there is no `paymentUrl` either. `transactionMoneyRef` has to be
  // kept, as the refund finds the payment by it.
  Object.assign(ticket, {
    paymentMethodLabel: money.paymentMethodLabel,
    paymentRequestId: paymentRequest?.id,
    paymentUrl: paymentRequest && getPaymentWindowUrl(url),
    transactionMoneyAmount: amount,
    transactionMoneyCurrencyCode: event.currencyCode,
    transactionMoneyRef: money.id,
    transactionMoneyStatus: money.status,
  });
  return paymentRequest;
}

/** Gives back what was paid for a ticket that is cancelled in time. */
export function refundTicket(data: Data, ticket: StoredTicket, event: StoredEvent) {
  // The stored amount is negative and a refund has to be positive, so -3 becomes 3. A ticket paid
  // in another way has no such amount and gives 0, which skips the credits.
  const credits = Math.abs(ticket.transactionCreditsAmount ?? 0);
  takeOffBill(data, ticket.id);
  if (credits) moveTicketCredits(data, ticket, event, credits);
  const money = returnMoney(data, ticket.transactionMoneyRef, ticket.paymentType);
  // For a ticket on a bill, the amount comes from the bill fields when `returnMoney` yields none.
  // A returned 0 is kept, since `??` passes over just null and undefined.
  return { credits, money: money ?? ticket.billItemGrossAmount ?? 0 };
}
