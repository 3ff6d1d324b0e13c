/*
 * Lists tickets page by page and opens the tapped one in a modal. The modal gets a callback that
 * notes the ticket's id here and reloads the pages. The noted ids are filtered out of whatever the
 * pages hold, so the row goes without waiting for the service.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { usePages } from '@/store/usePages';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { fetchEventUsersGet } from '../requests';
import type { EventUser } from '../types';
import { ListButtonEventPass } from './ListButtonEventPass';

/** Somebody's tickets at a location; those that are cancelled here leave the list at once. */
export function Tickets(filters: Omit<Parameters<typeof fetchEventUsersGet>[0], 'searchQueryNext'>) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, filters.organizationRef));
  const [canceledIds, setCanceledIds] = useState<readonly string[]>([]);
  const pages = usePages(fetchEventUsersGet, filters, ({ eventUsers }) => eventUsers);
  // Filtering at each render also keeps a cancelled ticket out when an answer that still contains
  // it arrives late.
  const items = pages.items.filter(({ id }) => !canceledIds.includes(id));

  const show = (eventUser: EventUser) => {
    // The modal needs the event, which a ticket may lack; a tap then does nothing.
    if (!eventUser.event) return;
    const onCanceled = () => {
      // The updater adds to the latest ids, as this callback may come from an earlier render than
      // the last cancellation.
      setCanceledIds((ids) => [...ids, eventUser.id]);
      // What follows has moved up by one, so that the next page would leave a ticket out.
      void pages.refresh();
    };
    openModal('ModalOrganizationEventPass', { event: eventUser.event, eventUser, onCanceled });
  };
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={{ ...pages, items }}
      renderRow={({ isBorderBottom, item }) => (
        <ListButtonEventPass
          creditsEmoji={creditsEmoji}
          eventUser={item}
          isBorderBottom={isBorderBottom}
          onTap={() => show(item)}
        />
      )}
      textFailed={intl.formatMessage({ defaultMessage: "Couldn't show tickets. Check the internet and try again." })}
      titleEmpty={intl.formatMessage({ id: 'no-tickets-events', defaultMessage: 'No Tickets' })}
    />
  );
}
