import { useIntl } from 'react-intl';
import { PageBodyPages } from '../../../../components/bodies/PageBodyPages';
import { ButtonDeskBooking } from '../../../../components/buttons/ButtonDeskBooking';
import { BUTTON_3_LINES_HEIGHT } from '../../../../components/layout/sizes';
import { getHref } from '../../../../navigation/links';
import { useScreen } from '../../../../navigation/useScreen';
import { usePages } from '../../../../store/usePages';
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

/** The store may hold what has been deleted since: as far as the pages go, they say what is there. */
function getPresent(deskBookings: readonly DeskBooking[], pages: ReturnType<typeof useDeskBookingPages>) {
  if (pages.isLoading || pages.error) return deskBookings;
  const ids = new Set(pages.items.map(({ id }) => id));
  const end = pages.hasNext ? deskBookings.findLastIndex(({ id }) => ids.has(id)) : deskBookings.length;
  return deskBookings.filter(({ id }, index) => index > end || ids.has(id));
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
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={{ ...pages, items: getPresent(deskBookings, pages) }}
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
