/*
 * Gathers from the store, the locale and the clock whatever the texts of a list have in common, so
 * that they can be put together by plain functions that call no hooks themselves.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getDebtCurrencies } from '@/suite/payments/debts';
import { useNow } from '@/utils/useNow';
import type { Place } from './holder-texts';

/** What the texts of a location's members and companies depend on, beside themselves. */
export function usePlace(organization: Organization): Place {
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  return { creditsEmoji, debtCurrencies, intl: useIntl(), now: useNow(), organization };
}
