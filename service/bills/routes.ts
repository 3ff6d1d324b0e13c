/*
 * Answers requests about bills: listing, editing, finalizing, paying and printing them. A bill is
 * a draft until finalize sets its finalizeDate; from then on its lines are fixed and it can be
 * paid. Its payment state goes from UNPAID to APPROVED, either at once or by way of PENDING while
 * a payment window is open, and falls back to UNPAID on failure. The find functions check the
 * caller's rights along with the lookup, each building on the one before, and changes to lines or
 * payment end in settle, which keeps the balances right.
 */
import type { Bill, BillItem, BillItemDraft } from '@/suite/bills/types';
import type { TransactionMoneyPaymentType } from '@/suite/credits/types';
import type { PaymentType } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import { getName } from '../account/names';
import type { Data } from '../data';
import { push } from '../home/push';
import { findById, removeWhere } from '../lists';
import { takeMoney } from '../payments/money';
import { getCardType, getOnlineOptions } from '../payments/options';
import { endPayment, getPaymentWindowUrl } from '../payments/window';
import { createPdf } from '../pdf';
import { allow, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import {
  addBillItem,
  getMonthOfBill,
  getTaxes,
  isBillOf,
  openBill,
  type Payer,
  removeBill,
  settle,
  toCents,
} from './ledger';

/** Of a payment gateway's account. */
const GATEWAY_SWITCH = 'chargeCardEnabled';

/** Also somebody who has left since. */
function findPayer(
  { companies, former, memberships }: Data,
  { companyRef, membershipRef }: Pick<Bill, 'companyRef' | 'membershipRef'>,
): Payer {
  // The ledger's settle doesn't look among those who have left, so their bills can be read and
  // paid here without a balance being kept.
  return companyRef
    ? findById([...companies, ...former.companies], companyRef)
    : findById([...memberships, ...former.memberships], String(membershipRef), 'EXCEPTION_USER_NOT_FOUND');
}

/** The people who pay for a member or a company: themselves, or its managers. */
const getPayers = (data: Data, payer: Payer) =>
  data.memberships.filter(({ companyPermission, companyRef, id }) =>
    'title' in payer ? companyRef === payer.id && companyPermission === 'USER_TEAM_ADMIN' : id === payer.id,
  );

const isPayer = (data: Data, user: User, payer: Payer) =>
  getPayers(data, payer).some(({ userRef }) => userRef === user.id);

/** The bill, for somebody who pays it or runs the location. */
function findBill(data: Data, user: User, billId: string): Bill {
  const bill = findById(data.bills, billId, 'EXCEPTION_INVOICE_NOT_FOUND');
  // Looks the bill up before checking rights, as the organization and the payer are known only
  // from the bill.
  allow(isAdmin(data, user, bill.organizationRef) || isPayer(data, user, findPayer(data, bill)));
  return bill;
}

function findBillForAdmin(data: Data, user: User, billId: string): Bill {
  const bill = findBill(data, user, billId);
  // Narrows what findBill allows: those who merely pay the bill are turned away.
  allow(isAdmin(data, user, bill.organizationRef));
  return bill;
}

/** The same while its items may change. */
function findBillInWork(data: Data, user: User, billId: string): Bill {
  const bill = findBillForAdmin(data, user, billId);
  // A finalized bill has been sent to its payers, so its lines may no longer change under them.
  if (bill.finalizeDate) throw new Refusal('EXCEPTION_INVOICE_ALREADY_FINALIZED');
  return bill;
}

const getItems = (data: Data, bill: Bill) => data.billItems.filter(({ billRef }) => billRef === bill.id);

/**
 * Clears what a payment attempt leaves behind. It is spread over the bill when it is finalized,
 * when a payment fails, and before a successful one is written down.
 */
const unpaid = {
  paymentRequestId: null,
  paymentType: null,
  paymentUrl: null,
  transactionMoneyPaymentType: 'NOT_SELECTED_PAYMENT_TYPE',
  transactionMoneyStatus: 'UNPAID',
} as const;

interface Payment {
  paymentMethodId?: string;
  paymentType: PaymentType;
}

/** By card at once, or in the payment window. Whoever fails there can try again. */
function pay(data: Data, bill: Bill, payment: Payment, paymentUrl?: string) {
  // Such as STRIPE, for the gateway's page and for the cards that it keeps.
  const [, , gateway] = payment.paymentType.split('_');
  // PAYMENT_TYPE_STRIPE splits into three parts, and the third makes STRIPE_PAYMENT_TYPE.
  const transactionMoneyPaymentType = `${gateway}_PAYMENT_TYPE` as TransactionMoneyPaymentType;
  // Marks the bill as paid. The unpaid fields go first to drop the request and its address, and
  // those after them set the outcome. Then settle takes the bill out of what is owed.
  const close = ({ paymentMethodLabel }: { paymentMethodLabel?: string | null }) => {
    Object.assign(bill, unpaid, {
      autoChargeFailed: false,
      transactionMoneyPaymentType,
      transactionMoneyStatus: 'APPROVED',
      transactionPaymentMethodLabel: paymentMethodLabel,
    });
    settle(data, bill);
  };
  const { amountWithUpcomingItems: amount, organizationRef, title: billTitle } = bill;
  const sale = { ...payment, amount, billTitle, organizationRef, type: 'INVOICE_PAYMENT_CARD' } as const;
  // The callbacks run when the payment window reports its outcome. Failing makes the bill UNPAID
  // again, so that the pay route accepts another attempt.
  const { money, paymentRequest } = takeMoney(data, findPayer(data, bill), sale, {
    fail: () => Object.assign(bill, unpaid),
    pay: () => close({}),
  });
  money.paymentType = transactionMoneyPaymentType;
  // Without a request there is no window to wait for: the money has been taken, and the bill is
  // closed with the label of the card.
  if (!paymentRequest) {
    close(money);
    return undefined;
  }
  const { paymentType } = payment;
  const started = { paymentRequestId: paymentRequest.id, paymentType, paymentUrl, transactionMoneyPaymentType };
  // Only now is the id of the request known. PENDING keeps the pay route from starting a second
  // payment meanwhile.
  Object.assign(bill, started, { transactionMoneyStatus: 'PENDING' });
  return paymentRequest;
}

function finalize(data: Data, bill: Bill) {
  const payer = findPayer(data, bill);
  // What was upcoming becomes real lines. Their ids are dropped, since those of a plan's lines are
  // the same each month, and addBillItem gives new ones.
  for (const { id: _, ...item } of bill.upcomingItems) addBillItem(data, bill, item);
  const { altCurrency } = payer;
  // Gives no amount for payers without another currency. With a rate of 1.1, 20.00 come to 22.00.
  const convert = (amount: number | null | undefined) =>
    altCurrency && toCents((amount ?? 0) * altCurrency.exchangeRate);
  // Runs after the upcoming items were added, so that they are converted as well.
  for (const item of altCurrency ? getItems(data, bill) : []) {
    Object.assign(item, {
      altCurrencyCode: altCurrency?.currencyCode,
      altGrossAmount: convert(item.grossAmount),
      altTaxAmount: convert(item.taxAmount),
    });
  }
  // The upcoming items have to be emptied before settle, or they would count twice: as lines and
  // as what is to come. The finalizeDate moves the bill into the balance that is to be paid.
  Object.assign(bill, unpaid, { finalizeDate: new Date().toISOString(), upcomingItems: [] });
  settle(data, bill);
  // Needs the amount that settle has just reckoned. The total is converted as a whole, so it can
  // differ by a cent from the sum of the converted lines.
  Object.assign(bill, { altAmount: convert(bill.amount), altCurrencyCode: altCurrency?.currencyCode });
  // The flag was set by withPaymentMethod just before. A bill of nought isn't charged.
  const payment = bill.isAutoChargeAvailable && bill.amount > 0 && getDefaultPayment(data, payer);
  if (payment) pay(data, bill, payment);
}

/** The payer's default card, as long as the gateway that keeps it takes bills. */
function getDefaultPayment(data: Data, payer: Payer) {
  const paymentType = getCardType(data, payer.organizationRef, GATEWAY_SWITCH);
  // A company's bill takes the company's card; a member's takes only a card that belongs to no
  // company, even if the person looks after both.
  const card = data.cards.find(({ companyRef, isDefault, userRef }) =>
    'title' in payer ? companyRef === payer.id && isDefault : userRef === payer.userRef && !companyRef && isDefault,
  );
  // Gives nothing usable unless there are both a card and a gateway.
  return card && paymentType && { label: card.label, paymentMethodId: card.id, paymentType };
}

/** Who has a card and lets the location use it is charged as soon as the bill is done. */
function withPaymentMethod(data: Data, bill: Bill): Bill {
  const payer = findPayer(data, bill);
  // Without the payer's consent to automatic payment no card is looked for, and the bill waits to
  // be paid by hand.
  const card = payer.billAutoPay ? getDefaultPayment(data, payer) : undefined;
  // Drafts are brought up to date whenever they are read, so a card added later still counts.
  // Finalized bills keep what held when they were done.
  return bill.finalizeDate
    ? bill
    : Object.assign(bill, { isAutoChargeAvailable: Boolean(card), paymentMethod: card && { label: card.label } });
}

/**
 * The rest of the bill still holds the references that findPayer needs. A company's managers are
 * told one by one.
 */
function tellPayers(data: Data, { id: billId, organizationRef: organizationId, ...bill }: Bill) {
  const action = { billId, organizationId, type: 'INVOICE_FINALIZE_PUSH' } as const;
  for (const { userRef } of getPayers(data, findPayer(data, bill))) push(data, { action, userRef });
}

/** What waits for the person's payment. */
export const getBillsToPay = (data: Data, user: User) =>
  data.bills.filter(
    (bill) =>
      bill.finalizeDate && bill.transactionMoneyStatus !== 'APPROVED' && isPayer(data, user, findPayer(data, bill)),
  );

/** A bill in another currency is paid in that one. */
export function getBillPayment(data: Data, { billId, url, user }: { billId: string; url: URL; user: User }) {
  const bill = findBill(data, user, billId);
  const { altAmount, altCurrencyCode, amountWithUpcomingItems, currencyCode, organizationRef } = bill;
  // Turns null into undefined, which is what the options take for no company.
  const companyRef = bill.companyRef ?? undefined;
  return {
    paymentMethods: getOnlineOptions(
      data,
      { companyRef, organizationRef, url, userRef: user.id },
      { gateway: GATEWAY_SWITCH },
    ),
    price: altCurrencyCode
      ? { amount: altAmount ?? 0, currencyCode: altCurrencyCode }
      : { amount: amountWithUpcomingItems, currencyCode },
  };
}

export const billRoutes = [
  route('GET', '/bills/v1.0', ({ data, query, user }) => {
    const payer = findPayer(data, {
      companyRef: query.get('companyRef') ?? undefined,
      membershipRef: query.get('membershipRef') ?? undefined,
    });
    // Asks for rights to the payer and not to a single bill, so it also holds when there are no
    // bills yet.
    allow(isAdmin(data, user, payer.organizationRef) || isPayer(data, user, payer));
    return { bills: data.bills.filter(isBillOf(payer)).map((bill) => withPaymentMethod(data, bill)) };
  }),
  route('POST', '/bills/v1.0/', ({ body, data, user }) => {
    const payer = findPayer(data, body<{ bill: Bill }>().bill);
    allow(isAdmin(data, user, payer.organizationRef));
    // A bill made by hand takes its title from the running month but isn't active: it can be
    // finalized at once, and plans don't put their lines on it.
    return { bill: openBill(data, payer, { title: getMonthOfBill(data, payer, new Date()).title }) };
  }),
  route('DELETE', '/bills/v1.0/:billId', ({ data, params, user }) =>
    removeBill(data, findBillForAdmin(data, user, params.billId)),
  ),
  route('GET', '/bills/v1.0/:billId/items', ({ data, params, user }) => {
    const bill = findBill(data, user, params.billId);
    return { bill: withPaymentMethod(data, bill), billItems: getItems(data, bill) };
  }),
  route('POST', '/bills/v1.0/:billId/finalize', ({ data, params, user }) => {
    // Refreshes the card first, because finalize decides by it whether to charge right away.
    const bill = withPaymentMethod(data, findBillInWork(data, user, params.billId));
    // The bill of the running month still gathers lines.
    if (bill.isActive) throw new Refusal('EXCEPTION_INVOICE_NOT_FINISHED');
    // Upcoming items are enough, as finalize turns them into lines.
    if (!getItems(data, bill).length && !bill.upcomingItems.length) throw new Refusal('EXCEPTION_INVOICE_IS_EMPTY');
    finalize(data, bill);
    // Comes last, so that the payers hear of a bill that is complete and, where a card was
    // charged, already dealt with.
    tellPayers(data, bill);
    return { bill, billItems: getItems(data, bill) };
  }),
  route('POST', '/bills/v1.0/:billId/resend', ({ data, params, user }) =>
    tellPayers(data, findBillForAdmin(data, user, params.billId)),
  ),
  route('POST', '/bills/v1.0/:billId/pay', ({ body, data, params, url, user }) => {
    const bill = findBill(data, user, params.billId);
    const payment = body<Payment>();
    // Refuses drafts as well as bills that are paid or have a payment pending.
    if (!bill.finalizeDate || bill.transactionMoneyStatus !== 'UNPAID') {
      throw new Refusal('EXCEPTION_PAYMENT_ALREADY_FINISHED');
    }
    // The choice comes from the request, so it is held against what this person is offered for
    // this bill. Type and card both have to match; otherwise one could name a card that isn't
    // among theirs.
    const isOffered = getBillPayment(data, { billId: bill.id, url, user }).paymentMethods.some(
      ({ paymentMethodId, type }) => type === payment.paymentType && paymentMethodId === payment.paymentMethodId,
    );
    if (!isOffered) throw new Refusal('EXCEPTION_PAYMENT_METHOD_NOT_VALID');
    return { bill, paymentRequest: pay(data, bill, payment, getPaymentWindowUrl(url)) };
  }),
  route('POST', '/bills/v1.0/:billId/cancel_payment', ({ data, params, user }) => {
    const bill = findBill(data, user, params.billId);
    // Ends the payment by its request, whose id was put on the bill when the window was opened.
    endPayment(data, bill.paymentRequestId);
    return { bill };
  }),
  route('POST', '/bills/v1.0/:billId/transaction', ({ body, data, params, user }) => {
    const bill = findBillForAdmin(data, user, params.billId);
    const { paymentType } = body<{ paymentType: TransactionMoneyPaymentType }>();
    bill.transactionMoneyPaymentType = paymentType;
    // Lets an administrator note money that came another way, or take that back: choosing no
    // payment type makes the bill unpaid again, and settle then counts it as owed once more.
    bill.transactionMoneyStatus = paymentType === 'NOT_SELECTED_PAYMENT_TYPE' ? 'UNPAID' : 'APPROVED';
    settle(data, bill);
  }),
  route('GET', '/bills/v1.0/:billId/pdf', ({ data, params, user }) => {
    const bill = findBill(data, user, params.billId);
    const payer = findPayer(data, bill);
    const name = 'title' in payer ? payer.title : getName(data, payer.userRef);
    return createPdf([bill.title, name, `Total: ${bill.amountWithUpcomingItems.toFixed(2)} ${bill.currencyCode}`]);
  }),

  route('POST', '/bill_items/v1.0', ({ body, data, user }) => {
    const { billItem } = body<{ billItem: BillItemDraft }>();
    // The rights and the state of the bill are checked before anything is added; addBillItem
    // settles it by itself.
    return { billItem: addBillItem(data, findBillInWork(data, user, billItem.billRef), billItem) };
  }),
  route('PUT', '/bill_items/v1.0/:id', ({ body, data, params, user }) => {
    const held = findById(data.billItems, params.id);
    const bill = findBillInWork(data, user, held.billRef);
    const { amount, description, quantity } = body<{ billItem: BillItem }>().billItem;
    const organization = findById(data.organizations, bill.organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
    // Takes only these three fields from the request, so a line can't be moved to another bill,
    // and reckons tax and gross amount anew.
    Object.assign(held, { amount, description, quantity, ...getTaxes(organization, amount, quantity) });
    settle(data, bill);
    return { billItem: held };
  }),
  route('DELETE', '/bill_items/v1.0/:id', ({ data, params, user }) => {
    const { billRef, id } = findById(data.billItems, params.id);
    // The line is known by its own id alone, so its bill has to be found to check rights and state
    // before it goes.
    const bill = findBillInWork(data, user, billRef);
    removeWhere(data.billItems, (item) => item.id === id);
    // After the removal, so that the line no longer counts in the amount.
    settle(data, bill);
  }),
];
