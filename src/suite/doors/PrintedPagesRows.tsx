import { type IntlShape, useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '../../components/list-items/ListItemLabelValue';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { getDateObjectFromDate } from '../../utils/dates';
import { useNow } from '../../utils/useNow';
import type { PrintedPages } from './types';

/** The name of the month that it is at the location, or of one before it. */
function getMonthName(intl: IntlShape, now: number, timezoneId: string, monthsAgo = 0): string {
  const { month, year } = getDateObjectFromDate(now, timezoneId);
  const name = intl.formatDate(Date.UTC(year, month - monthsAgo, 15), { month: 'long', timeZone: 'UTC' });
  return name.charAt(0).toLocaleUpperCase(intl.locale) + name.slice(1);
}

interface Props {
  label: string;
  login: string | null | undefined;
  pages: PrintedPages;
  timezoneId: string;
}

/** Under which name a member prints, and how much. */
export function PrintedPagesRows({ label, login, pages, timezoneId }: Props) {
  const intl = useIntl();
  const now = useNow();
  const current = getMonthName(intl, now, timezoneId);
  const previous = getMonthName(intl, now, timezoneId, 1);
  const counts = [
    [`${current} 🎨`, pages.printedMonthCurrentColor],
    [`${current} 📄`, pages.printedMonthCurrentBnw],
    [`${previous} 🎨`, pages.printedMonthPreviousColor],
    [`${previous} 📄`, pages.printedMonthPreviousBnw],
  ] as const;
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup>
        <ListItemLabelValue iconLeftNameAndroid="account-box" isSmallIOS label={label} value={login} />
      </SectionGroup>
      {pages.printersUserId && (
        <SectionGroup>
          {counts.map(([month, count], index) => (
            <ListItemLabelValue
              iconLeftNameAndroid="description"
              isBorderBottom={index < counts.length - 1}
              isSmallIOS
              key={month}
              label={month}
              value={count === undefined ? '-' : String(count)}
            />
          ))}
        </SectionGroup>
      )}
    </PageBodySafeAreaScrollView>
  );
}
