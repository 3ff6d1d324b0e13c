/*
 * Decides which columns the table of members or companies has and how wide each one is. The list
 * below is fixed in its order; for a given location it is first filtered by what that location
 * offers, and the weights of what remains are then turned into percentages.
 */
import { defineMessage, type TypedMessageDescriptor } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { isPaymentMethodsAvailable } from '@/suite/payments/gateway';
import type { SortColumn } from './sorting';

interface Column {
  id: SortColumn;
  /** Amounts stand under each other at the end. */
  isAmount?: boolean;
  /**
   * Without this a column is always there.
   */
  isShown?: (organization: Organization) => boolean;
  /** Absent for the name, which is called differently for people and companies. */
  label?: TypedMessageDescriptor;
  /** Its part of the table's width. */
  weight: number;
}

/**
 * Together the weights make 100, so with all seven columns shown each width equals its weight.
 */
const columns: readonly Column[] = [
  { id: 'title', weight: 21 },
  {
    id: 'planTitle',
    label: defineMessage({ id: 'suite-page-organization-community-main-plan', defaultMessage: 'Plan' }),
    weight: 17,
  },
  {
    id: 'planIntervalDateEnd',
    label: defineMessage({ id: 'suite-page-organization-community-main-renews', defaultMessage: 'Renews' }),
    weight: 12,
  },
  {
    id: 'planDateEnd',
    label: defineMessage({ id: 'suite-page-organization-community-main-end', defaultMessage: 'Ends' }),
    weight: 12,
  },
  {
    id: 'paymentMethod',
    isShown: (organization) => isPaymentMethodsAvailable(organization),
    label: defineMessage({ defaultMessage: 'Payment Method' }),
    weight: 12,
  },
  {
    id: 'creditsBalance',
    isAmount: true,
    // A flag that is undefined hides the column just as false does.
    isShown: ({ creditsEnabled }) => creditsEnabled === true,
    label: defineMessage({
      id: 'suite-page-organization-community-main-balance-credit',
      defaultMessage: 'Credit Balance',
    }),
    weight: 13,
  },
  {
    id: 'billBalanceTotal',
    isAmount: true,
    isShown: ({ chargeCardEnabled }) => chargeCardEnabled === true,
    label: defineMessage({
      id: 'suite-page-organization-community-main-balance-unpaid-bills',
      defaultMessage: 'Unpaid Bills',
    }),
    weight: 13,
  },
];

export interface TableColumn extends Column {
  /** In percent. */
  width: number;
}

/** The columns for what a location offers, which share the whole width. */
export function getTableColumns(organization: Organization): TableColumn[] {
  // The fallback must be ?? and not ||, which would turn an answer of false into true.
  const shown = columns.filter(({ isShown }) => isShown?.(organization) ?? true);
  const sum = shown.reduce((total, { weight }) => total + weight, 0);
  // With the three optional columns hidden the sum is 62, and the name gets 100 * 21 / 62, about
  // 33.9 percent. The sum can't be 0, as four columns have no condition.
  return shown.map((column) => ({ ...column, width: (100 * column.weight) / sum }));
}
