import { useIntl } from 'react-intl';
import { useAppSelector } from '../../../store/store';
import { useNow } from '../../../utils/useNow';
import { getCreditsEmoji } from '../../organizations/selectors';
import type { Organization } from '../../organizations/types';
import { getDebtCurrencies } from '../../payments/debts';
import type { Place } from './holder-texts';

/** What the texts of a location's members and companies depend on, beside themselves. */
export function usePlace(organization: Organization): Place {
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  return { creditsEmoji, debtCurrencies, intl: useIntl(), now: useNow(), organization };
}
