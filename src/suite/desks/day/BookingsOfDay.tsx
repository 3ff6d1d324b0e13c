/*
 * Lists one day's bookings at an organization, each row leading to the booking's details. The rows
 * come from the store through getDeskBookingsByDate, while the bookings prop tells whether the
 * day's full list is known. Until it is, the rows are held back and a loader or a failure with a
 * retry is offered instead.
 */
import { useIntl } from 'react-intl';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { ListPaged } from '@/components/lists/ListPaged';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getDeskBookingsByDate } from '../bookings/selectors';
import { displayDeskSeatsLabel } from '../labels';
import { BookingsFailure, DayNotice } from './DayNotice';
import type { DayProps } from './types';

/** Who sits where on the day. */
export function BookingsOfDay({ bookings, date, isRefreshing, organization, refresh }: DayProps) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const bookingsOfDay = useAppSelector((state) => getDeskBookingsByDate(state, organizationId, date));

  // Known comes first, so if both flags are set the list counts as empty rather than failed.
  const getNotice = () => {
    if (bookings.isKnown) {
      return (
        <DayNotice
          text={intl.formatMessage({
            id: 'suite-page-organization-desks-main-section-bookings-empty',
            defaultMessage: 'No Bookings',
          })}
        />
      );
    }
    if (bookings.isFailure) return <BookingsFailure onRetry={refresh} />;
    return <ListItemLoader styleHeight={BUTTON_3_LINES_HEIGHT} />;
  };

  // The store can hold a few of the day's bookings before the day itself is fetched, for instance
  // from the widget or a single booking. Showing them early would pass a part off as the whole
  // day.
  return (
    <ListPaged
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      items={bookings.isKnown ? bookingsOfDay : []}
      ListEmptyComponent={getNotice()}
      listKey={date}
      onRefresh={refresh}
      refreshing={isRefreshing}
      renderRow={({ isBorderBottom, item: { deskTitle, id, seats, userOwner } }) => {
        const link = { deskBookingId: id, organizationId };
        // Without userOwner, members get no third line, while administrators still get whatever
        // text the name helper gives for a missing person.
        return (
          <ListItemButton3Lines
            href={getHref('PageOrganizationDeskBookingDetails', link)}
            isBorderBottom={isBorderBottom}
            line1Text={deskTitle ?? ''}
            line2Text={displayDeskSeatsLabel(intl, seats)}
            line3Text={userOwner || isAdmin ? getUserFullNameForMembershipActivated(intl, userOwner) : undefined}
            onTap={() => openPage('PageOrganizationDeskBookingDetails', link)}
          />
        );
      }}
    />
  );
}
