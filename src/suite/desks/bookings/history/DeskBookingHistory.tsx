/*
 * Lists somebody's desk bookings, loading further pages as needed. The pages bring bookings into
 * the store, and the rows are drawn from the store, so a booking that is changed or made elsewhere
 * shows up here at once. What the pages add is knowledge of what has gone: a stored booking that
 * they should contain but don't is left out. Loading, failure and the end of the list still come
 * from the pages.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { ButtonDeskBooking } from '@/components/buttons/ButtonDeskBooking';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { usePages } from '@/store/usePages';
import { displayDeskSeatsLabel } from '../../labels';
import type { DeskBooking, DeskBookingsScope } from '../../types';
import { fetchDeskBookingsByOrganizationRefGet } from '../requests';

const PAGE_SIZE = 25;

interface Scope extends Pick<DeskBookingsScope, 'date'> {
  order: 'asc' | 'desc';
  organizationRef: string;
  userRef: string;
}

/** Brings somebody's bookings into the store, page by page. */
export const useDeskBookingPages = (scope: Scope) =>
  usePages(fetchDeskBookingsByOrganizationRefGet, { ...scope, limit: PAGE_SIZE }, ({ deskBookings }) => deskBookings);

/**
 * What the store still holds although it has been deleted: as far as the pages go, they say what is there. Whatever
 * comes into the store after them is new.
 */
function useDeleted(deskBookings: readonly DeskBooking[], pages: ReturnType<typeof useDeskBookingPages>) {
  const { error, hasNext, isLoading, items } = pages;
  const [known, setKnown] = useState<{ deleted: Set<string>; items?: readonly DeskBooking[] }>({ deleted: new Set() });
  // While a page is loading or has failed, the last finding holds. It also holds for items that
  // were already looked at, and that check is what ends the repeated rendering that setKnown
  // causes by being called during render.
  if (isLoading || error || known.items === items) return known.deleted;
  const ids = new Set(items.map(({ id }) => id));
  // Both lists must be in the same order, because positions decide. With A, B, C and D in the
  // store and A and C in the pages, B counts as deleted. D does so only if no page is left;
  // otherwise it may still come.
  const end = hasNext ? deskBookings.findLastIndex(({ id }) => ids.has(id)) : deskBookings.length;
  const deleted = new Set(deskBookings.slice(0, end).flatMap(({ id }) => (ids.has(id) ? [] : [id])));
  setKnown({ deleted, items });
  return deleted;
}

interface Props {
  /** As the store has them, so that what is changed elsewhere changes here. */
  deskBookings: readonly DeskBooking[];
  organizationId: string;
  pages: ReturnType<typeof useDeskBookingPages>;
  titleEmpty: string;
}

export function DeskBookingHistory({ deskBookings, organizationId, pages, titleEmpty }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const deleted = useDeleted(deskBookings, pages);
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={{ ...pages, items: deskBookings.filter(({ id }) => !deleted.has(id)) }}
      renderRow={({ isBorderBottom, item: { date, deskTitle, id, seats } }) => {
        const link = { deskBookingId: id, organizationId };
        return (
          <ButtonDeskBooking
            dateStart={date}
            href={getHref('PageOrganizationDeskBookingDetails', link)}
            isBorderBottom={isBorderBottom}
            line1Text={deskTitle ?? ''}
            line2Text={displayDeskSeatsLabel(intl, seats)}
            onTap={() => openPage('PageOrganizationDeskBookingDetails', link)}
          />
        );
      }}
      textFailed={intl.formatMessage({
        id: 'suite-page-organization-membership-user-desk-bookings-fetch-failure',
        defaultMessage: "Couldn't show bookings. Check the internet and try again.",
      })}
      titleEmpty={titleEmpty}
    />
  );
}
