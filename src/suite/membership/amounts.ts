/*
 * Formats the bill balance of a payer as a price in the location's currency and the reader's
 * locale; a missing payer or balance counts as 0.
 */
import type { IntlShape } from 'react-intl';
import type { Membership, Organization } from '../organizations/types';
import { displayPrice, getBalancePositive } from '../payments/money';

/** A member or a company: both pay bills. */
type Payer = Pick<Partial<Membership>, 'billBalanceToPay'> | undefined;

export const displayOwed = (intl: IntlShape, payer: Payer, { currencyCode }: Organization) =>
  displayPrice(getBalancePositive(payer?.billBalanceToPay ?? 0), currencyCode, intl.locale);
