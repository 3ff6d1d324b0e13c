import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { displayDebt } from '@/suite/payments/debts';
import { displayCredits, getBalancePositive } from '@/suite/payments/money';
import { isCompanyCreditBalance, isPlanAssigned } from '@/suite/plans/rules';
import { getPlanRenewalDateFormatted } from '@/suite/plans/texts';
import { isDateFuture, parseDateToTimestamp } from '@/utils/dates';
import { getDateYearMonthNumericDayConfig } from '@/utils/time-formats';
import { convertFromMinToMsec } from '@/utils/units';
import type { Holder } from './sorting';

export interface Place {
  creditsEmoji: string | null | undefined;
  debtCurrencies: ReadonlyMap<string, string>;
  intl: IntlShape;
  now: number;
  organization: Organization;
}

export const getCreditsText = ({ creditsEmoji, intl, organization }: Place, holder: Holder) =>
  isCompanyCreditBalance(holder, organization)
    ? displayCredits(holder.creditsBalance ?? 0, creditsEmoji, intl.locale)
    : undefined;

/** What somebody has and owes at a location. A debt shows whether or not there are credits. */
export function getBalances(place: Place, holder: Holder): string {
  const { billBalanceTotal: balance, id } = holder;
  const debt =
    getBalancePositive(balance ?? 0) > 0 &&
    place.intl.formatMessage(
      {
        id: 'suite-page-organization-community-main-company-unpaid-bills-balance',
        defaultMessage: 'Unpaid Bills {unpaidBillsBalance}',
      },
      { unpaidBillsBalance: displayDebt(place, { balance, id }) },
    );
  return [getCreditsText(place, holder), debt].filter(Boolean).join(' ∙ ');
}

/** When the plan begins, or else when it is renewed; nothing for one that runs for its first period and no longer. */
export function getPlanRenewal({ intl, now, organization }: Place, holder: Holder): string | undefined {
  const { planDateStart, planIntervalDateEnd, planRepeat } = holder;
  if (!isPlanAssigned(holder)) return undefined;
  // The clock of a page is up to a minute late, and a plan may have been assigned since.
  const isAhead = Boolean(planDateStart) && isDateFuture(planDateStart ?? 0, now + convertFromMinToMsec(1));
  if (!isAhead && planRepeat === 'PLAN_REPEAT_NEVER') return undefined;
  // A period ends a minute before the next one begins.
  const next = planIntervalDateEnd && parseDateToTimestamp(planIntervalDateEnd) + convertFromMinToMsec(1);
  const date = isAhead ? planDateStart : (next ?? planDateStart);
  return date ? getPlanRenewalDateFormatted(intl, date, now, organization.timezoneId) : undefined;
}

export function getPlanEnd({ intl, organization }: Place, holder: Holder): string | undefined {
  const { planDateEnd, planRepeat } = holder;
  if (!isPlanAssigned(holder) || !planDateEnd || planRepeat === 'PLAN_REPEAT_FOREVER') return undefined;
  return intl.formatDate(planDateEnd, getDateYearMonthNumericDayConfig(organization.timezoneId));
}
