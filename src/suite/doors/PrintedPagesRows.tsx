/*
 * Lays out a member's printing login and, below it, four page counts: two for the current month
 * and two for the one before. Both printed-pages screens end here. Each passes its own label and
 * login, because they read the login from different fields of the answer, while the counts come
 * from the answer itself and are left out when it has no printersUserId.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getMonthName } from '@/utils/date-labels';
import { isGiven } from '@/utils/is-given';
import { useNow } from '@/utils/useNow';
import type { PrintedPages } from './types';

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
  // Months are named in the location's time zone, not the phone's. The 1 on the next line steps
  // one month back, also across a year: on 1 January 2027 the names are January and December.
  const current = getMonthName(intl, now, timezoneId);
  const previous = getMonthName(intl, now, timezoneId, 1);
  // The texts double as React keys below, so they must differ. The emoji keeps the two counts of
  // one month apart.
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
              value={isGiven(count) ? String(count) : '-'}
            />
          ))}
        </SectionGroup>
      )}
    </PageBodySafeAreaScrollView>
  );
}
