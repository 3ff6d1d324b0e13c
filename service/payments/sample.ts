/*
 * Supplies the payment data that the service starts with: cards, a bank account still to be
 * verified, and the map of open payment requests. The lists are built inside functions, so each
 * call gives fresh objects that the routes may change. It also sets the default method on members
 * and companies, once at the start and again whenever a caller has changed the cards.
 */
import type { Company } from '@/suite/community/companies/types';
import type { Membership, Organization } from '@/suite/organizations/types';
import type { PaymentMethodSetup } from '@/suite/payments/types';
import type { Card } from './cards';
import { createPaymentRequests } from './window';

/** The gateway that the locations have connected: it keeps cards. */
export const paymentFeatures = {
  stripeConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
} satisfies Partial<Organization>;

/** What people and a company have paid with before. */
const createCards = (): Card[] => [
  {
    card: { type: 'visa' },
    id: 'visa-of-nora',
    isDefault: true,
    label: 'Visa •••• 4242',
    mask: '4242',
    organizationRef: 'old-brewery',
    organizations: ['Old Brewery', 'Harbour Loft'],
    type: 'card',
    userRef: 'nora',
  },
  {
    card: { type: 'mastercard' },
    id: 'mastercard-of-leo',
    isDefault: true,
    label: 'Mastercard •••• 4444',
    mask: '4444',
    organizationRef: 'old-brewery',
    organizations: ['Old Brewery'],
    type: 'card',
    userRef: 'leo',
  },
  {
    card: { type: 'americanExpress' },
    companyRef: 'kiln-studio',
    id: 'amex-of-kiln-studio',
    isDefault: true,
    label: 'American Express •••• 1005',
    mask: '1005',
    organizationRef: 'old-brewery',
    organizations: ['Old Brewery'],
    permissions: { credits: 'everyone', desk: 'none', event: 'companyManagers', room: 'everyone', service: 'none' },
    type: 'card',
    userRef: 'nora',
  },
  {
    bankAccount: { type: 'sepa' },
    companyRef: 'kiln-studio',
    id: 'account-of-kiln-studio',
    isDefault: false,
    label: 'SEPA •••• 3000',
    mask: '3000',
    organizationRef: 'old-brewery',
    organizations: ['Old Brewery'],
    type: 'bankAccount',
    userRef: 'nora',
  },
];

/** A bank account whose owner has yet to say that it is theirs. */
const createPaymentSetups = (): (Omit<PaymentMethodSetup, 'setupUrl'> &
  Pick<Card, 'organizationRef' | 'userRef'>)[] => [
  {
    bankAccount: { type: 'ach' },
    id: 'setup-of-nora',
    isActionRequired: true,
    label: 'Bank account •••• 6789',
    organizationRef: 'old-brewery',
    type: 'bankAccount',
    userRef: 'nora',
  },
];

/**
 * The items of both lists are changed in place, so they must be the ones that the service goes on
 * using.
 */
interface Owners {
  companies: Company[];
  memberships: Membership[];
}

/** Members and companies carry their default method along, for pages that only name it. */
export function carryDefaults({ cards, companies, memberships }: Owners & { cards: Card[] }) {
  // Only defaults are searched below, so an owner whose cards are all without the mark gets none.
  const defaults = cards.filter(({ isDefault }) => isDefault);
  for (const company of companies) {
    // The assignment also runs when nothing is found: undefined then clears a default that no
    // longer exists. In the sample, kiln-studio gets its American Express, since its SEPA account
    // is not marked. The card itself is set, not a copy.
    company.paymentMethod = defaults.find(({ companyRef }) => companyRef === company.id) as Company['paymentMethod'];
  }
  for (const membership of memberships) {
    // Person and location must both match, and company cards are skipped. Otherwise
    // amex-of-kiln-studio, which also names nora and old-brewery, could stand as her own.
    membership.paymentMethod = defaults.find(
      ({ companyRef, organizationRef, userRef }) =>
        !companyRef && organizationRef === membership.organizationRef && userRef === membership.userRef,
    ) as Membership['paymentMethod'];
  }
}

export function createPaymentData(owners: Owners) {
  const cards = createCards();
  // The owners get their defaults here as a side effect; the result holds only the payment data.
  carryDefaults({ ...owners, cards });
  return { cards, paymentRequests: createPaymentRequests(), paymentSetups: createPaymentSetups() };
}
