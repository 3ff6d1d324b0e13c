/*
 * Makes up the sample credit options and the histories of credits and money. Two short stories of
 * one month are repeated by `tell` for each owner and each of four months, counted back from
 * `now`. `createCreditData` returns these lists, and besides that changes the companies and
 * memberships it is given, whose balances it splits into expiring and permanent credits.
 */
import type { Company } from '@/suite/community/companies/types';
import type { CreditOption, TransactionCredits, TransactionMoney } from '@/suite/credits/types';
import type { Membership } from '@/suite/organizations/types';
import { hourMsec } from '../time';
import type { StoredTransactionMoney } from './transactions';

/** Whether the locations offer it. */
export const creditFeatures = { creditsEnabled: true };

/**
 * The id is made of location and amount, such as `old-brewery-25`, so a location can't have two
 * options of the same amount.
 */
const createOption = (organizationRef: string, amount: number, price: number, description?: string): CreditOption => ({
  amount,
  createDate: '2024-03-04T09:00:00.000Z',
  description,
  id: `${organizationRef}-${amount}`,
  organizationRef,
  price,
});

const createCreditOptions = (): CreditOption[] => [
  createOption('old-brewery', 10, 18),
  createOption('old-brewery', 25, 42),
  createOption(
    'old-brewery',
    50,
    81,
    'For a month of meetings: about 25 hours in the **Linden Room**, or fifty in the Quiet Corner.',
  ),
  createOption('old-brewery', 100, 150, 'For a whole team, or for a very long winter.'),
  createOption('harbour-loft', 10, 24),
  createOption('harbour-loft', 40, 88),
];

/**
 * Longer than the oldest event of a story, 21 days, so one month ends before the next begins and
 * the order holds.
 */
const DAYS_PER_MONTH = 30;
const MONTHS = 4;

/** How a history goes on every month: so many days ago, and what happened. */
type Story<Item> = readonly [daysAgo: number, happened: Partial<Item>][];

/**
 * Events run from the latest to the oldest, since `tell` keeps their order. The expiration at 14.1
 * days lies just before the renewal at 14: the old credits go, then the new ones come. Seven
 * events over four months make 28 entries for each owner.
 */
const credits: Story<TransactionCredits> = [
  [0.1, { amount: -2, roomTitle: 'Linden Room', type: 'TRANSACTION_CREDITS_TYPE_BOOKING' }],
  [3, { amount: 25, type: 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION' }],
  [5, { amount: 4, type: 'TRANSACTION_CREDITS_TYPE_BOOKING_REFUND' }],
  [6, { amount: -1, roomTitle: 'Quiet Corner', type: 'TRANSACTION_CREDITS_TYPE_BOOKING' }],
  [14, { amount: 10, type: 'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_RENEWAL' }],
  [14.1, { amount: -6, type: 'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_EXPIRATION' }],
  [
    21,
    {
      amount: 5,
      description: 'Thanks for the tour',
      type: 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT',
      userNameCreator: 'Nora',
      userSurnameCreator: 'Lind',
    },
  ],
];

const visa = { paymentMethodLabel: 'Visa •••• 4242' };

/**
 * Entries without a `status` become `APPROVED` in `createCreditData`. The first one matches an
 * option above: 25 credits for 42.
 */
const money: Story<TransactionMoney> = [
  [0.1, { amount: 42, creditsPurchasedAmount: 25, type: 'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD', ...visa }],
  [
    4,
    {
      amount: 18,
      errorDescription: 'Your card has insufficient funds.',
      roomTitle: 'Linden Room',
      status: 'FAILED',
      type: 'BOOKING_PAYMENT_CARD',
      ...visa,
    },
  ],
  [4.1, { amount: 18, roomTitle: 'Linden Room', status: 'PENDING', type: 'BOOKING_PAYMENT_CARD' }],
  [9, { amount: 60, refund: {}, roomTitle: 'Brew Hall', type: 'BOOKING_PAYMENT_CARD', ...visa }],
  [16, { amount: 36, roomTitle: 'Linden Room', type: 'BOOKING_PAYMENT_CASH' }],
];

const bookers = {
  leo: { roomBookingUserNameCreator: 'Leo', roomBookingUserSurnameCreator: 'Brandt' },
  nora: { roomBookingUserNameCreator: 'Nora', roomBookingUserSurnameCreator: 'Lind' },
};

/**
 * The numbers are membership ids, which follow from the order of `places` in the community sample:
 * 1 is nora and 2 is leo, both at old-brewery, the location that `tell` writes into each entry.
 */
const owners = [
  { companyRef: 'kiln-studio', ...bookers.leo },
  { membershipRefOwner: 1, ...bookers.nora },
  { membershipRefOwner: 2, ...bookers.leo },
];

/** The latest first. */
const tell = <Item extends object>(now: Date, story: Story<Item>, name: string) =>
  Array.from({ length: MONTHS }, (_, month) =>
    story.flatMap(([daysAgo, happened], index) =>
      owners.map((owner, ownerIndex) => ({
        ...owner,
        ...happened,
        date: new Date(now.getTime() - (month * DAYS_PER_MONTH + daysAgo) * 24 * hourMsec).toISOString(),
        id: `${name}-${ownerIndex}-${month}-${index}`,
        organizationRef: 'old-brewery',
      })),
    ),
  ).flat();

/** Clara's order from the shop. */
const getOrderPayment = (now: Date) => ({
  ...visa,
  amount: 19,
  date: new Date(now.getTime() - 3 * hourMsec).toISOString(),
  id: 'payment-of-clara',
  membershipRefOwner: 4,
  organizationRef: 'old-brewery',
  serviceApplicationQuantity: 2,
  serviceOptionTitle: 'One box',
  serviceTitle: 'Lunch Box',
  type: 'TRANSACTION_MONEY_TYPE_SERVICE_APPLICATION_CARD',
});

/** Whoever has a plan loses a third of their credits with the end of its period. */
function letCreditsLapse(owners: (Company | Membership)[]) {
  // Owners without a `planPeriod` keep all their credits as permanent.
  for (const owner of owners.filter(({ planPeriod }) => planPeriod)) {
    const creditsBalance = owner.creditsBalance ?? 0;
    // Rounded down to whole credits, and the rest stays permanent, so both parts add up to the
    // balance: 24 gives 8 and 16, 40 gives 13 and 27.
    const creditsBalanceExpiring = Math.floor(creditsBalance / 3);
    Object.assign(owner, { creditsBalanceExpiring, creditsBalancePermanent: creditsBalance - creditsBalanceExpiring });
  }
}

export function createCreditData(now: Date, places: { companies: Company[]; memberships: Membership[] }) {
  // The array is new but the owners in it are the caller's own, so the split shows up there.
  // `planPeriod` has to be set by then.
  letCreditsLapse([...places.companies, ...places.memberships]);
  // Currency and status are defaults that a transaction may override, as the failed and pending
  // payments do. Clara's payment stands last although it is just three hours old; it is the sole
  // entry of membership 4, so her history is still in order.
  return {
    creditOptions: createCreditOptions(),
    transactionsCredits: tell(now, credits, 'credits') as TransactionCredits[],
    transactionsMoney: [...tell(now, money, 'money'), getOrderPayment(now)].map((transaction) => ({
      currency: 'EUR',
      status: 'APPROVED',
      ...transaction,
    })) as StoredTransactionMoney[],
  };
}
