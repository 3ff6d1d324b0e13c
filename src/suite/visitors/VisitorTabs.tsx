/*
 * Lists visits and visit requests, each with its own row and its own text for an empty list.
 * `VisitorTabs` puts the two lists behind tabs and switches by the tab's key; `Visits` can also be
 * used alone, without tabs. Pages are loaded by the caller and only passed through.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { type Tab, TabsBarTop } from '@/components/bodies/TabsBarTop';
import { BUTTON_FULL_WITH_PHOTO_HEIGHT } from '@/components/layout/sizes';
import { useScreen } from '@/navigation/useScreen';
import { RowVisit, RowVisitRequest } from './rows';
import type { Visit, VisitRequest } from './types';

/**
 * Taken from the list component's own props with the item type filled in, so it follows when those
 * props change.
 */
type Pages<Item> = ComponentProps<typeof PageBodyPages<Item>>['pages'];

interface VisitsProps {
  pages: Pages<Visit>;
  timezoneId: string;
}

export function Visits({ pages, timezoneId }: VisitsProps) {
  const intl = useIntl();
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_FULL_WITH_PHOTO_HEIGHT}
      hasFAB
      pages={pages}
      renderRow={({ isBorderBottom, item }) => (
        <RowVisit isBorderBottom={isBorderBottom} timezoneId={timezoneId} visit={item} />
      )}
      titleEmpty={intl.formatMessage({ defaultMessage: 'No Visits' })}
    />
  );
}

function VisitRequests({ pages }: { pages: Pages<VisitRequest> }) {
  const intl = useIntl();
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_FULL_WITH_PHOTO_HEIGHT}
      hasFAB
      pages={pages}
      renderRow={({ isBorderBottom, item }) => <RowVisitRequest isBorderBottom={isBorderBottom} visitRequest={item} />}
      titleEmpty={intl.formatMessage({ defaultMessage: 'No Requests' })}
    />
  );
}

/**
 * Extends the props of `Visits`, so `pages` and `timezoneId` here concern visits alone; requests
 * come separately in `requestPages`.
 */
interface Props extends VisitsProps {
  getHrefOfTab: (tab: string) => string | undefined;
  /** How many requests wait for an answer. */
  requestCount?: number;
  requestPages: Pages<VisitRequest>;
  tabKey: string;
}

/** Visits beside requests to be received. */
export function VisitorTabs({ getHrefOfTab, requestCount, requestPages, tabKey, ...visits }: Props) {
  const intl = useIntl();
  // No tab state is kept here. A tap writes the key into the query, as `tab: 'requests'` for
  // example, and the chosen key comes in from the caller as `tabKey`.
  const { setQuery } = useScreen();
  const tabs: Tab<'requests' | 'visits'>[] = [
    { href: getHrefOfTab('visits'), key: 'visits', title: intl.formatMessage({ defaultMessage: 'Visits' }) },
    {
      badge: requestCount,
      href: getHrefOfTab('requests'),
      key: 'requests',
      title: intl.formatMessage({ id: 'visit-requests', defaultMessage: 'Requests' }),
    },
  ];
  return (
    <TabsBarTop
      onTabChange={({ tab: { key } }) => setQuery({ tab: key })}
      renderScene={({ route }) =>
        route.key === 'visits' ? <Visits {...visits} /> : <VisitRequests pages={requestPages} />
      }
      tabKey={tabKey}
      tabs={tabs}
    />
  );
}
