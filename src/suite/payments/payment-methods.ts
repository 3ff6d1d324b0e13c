import { defineMessages, type IntlShape } from 'react-intl';
import type { Membership } from '@/suite/organizations/types';
import { compareTexts } from '@/utils/search';
import type { PaymentMethod, PaymentMethodPermission } from './types';

type Sortable = Pick<PaymentMethod, 'bankAccount' | 'card' | 'mask' | 'type'>;

const types = ['card', 'bankAccount'];

function getRank(method: Sortable | null | undefined): number {
  if (!method) return types.length + 1;
  return types.includes(method.type) ? types.indexOf(method.type) : types.length;
}

function getBrand({ bankAccount, card, type }: Sortable) {
  if (type === 'card') return card?.type;
  return type === 'bankAccount' ? bankAccount?.type : undefined;
}

/** Cards by brand, bank accounts by kind, then anything else, each by its number; whoever has none comes last. */
export function paymentMethodsCompare(a: Sortable | null | undefined, b: Sortable | null | undefined): number {
  const byRank = getRank(a) - getRank(b);
  if (byRank || !a || !b) return byRank;
  return compareTexts(getBrand(a), getBrand(b)) || compareTexts(a.mask, b.mask);
}

/** What the service keeps of the number of a member's or a company's card or account; bare digits get their dots here. */
export const displayMask = (payer: Pick<Partial<Membership>, 'paymentMethod'> | undefined) =>
  payer?.paymentMethod?.mask?.replace(/^\d+$/, '•••• $&');

/** In the order in which they are offered. */
export const PAYMENT_METHOD_PERMISSION_ARRAY: readonly PaymentMethodPermission[] = [
  'none',
  'companyManagers',
  'everyone',
];

const permissionLabels = defineMessages<PaymentMethodPermission>({
  none: { defaultMessage: 'No One' },
  companyManagers: { defaultMessage: 'Company Managers' },
  everyone: { defaultMessage: 'Company Members' },
});

export const getPaymentMethodPermissionLabel = (intl: IntlShape, permission: PaymentMethodPermission) =>
  intl.formatMessage(permissionLabels[permission] ?? permissionLabels.none);
