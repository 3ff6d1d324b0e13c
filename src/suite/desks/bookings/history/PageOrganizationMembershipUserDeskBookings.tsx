/*
 * Splits a person's own desk bookings into days ahead, nearest first, and days gone by, latest
 * first. Each tab has its own pages from the service and its own part of the stored bookings, cut
 * at the same day and put in the same order. The shared list needs that match to tell deleted
 * bookings from those not loaded yet.
 */
import { useIntl } from 'react-intl';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useUserRef } from '@/suite/people/useUserRef';
import { HistoryTabs } from '@/suite/rooms/bookings/history/HistoryTabs';
import { addDays, getDateQuerystringFromDate } from '@/utils/dates';
import { useNow } from '@/utils/useNow';
import { getDeskBookingsByUser, getSortedDeskBookings } from '../selectors';
import { DeskBookingHistory, useDeskBookingPages } from './DeskBookingHistory';

type Props = ScreenProps<'PageOrganizationMembershipUserDeskBookings'>;

/** The signed-in person's own desk bookings at a location. */
export default function PageOrganizationMembershipUserDeskBookings({ organizationId, tab = 'active' }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const userRef = useUserRef();
  // The day at the location, so a booking changes tabs at midnight there.
  const today = getDateQuerystringFromDate(useNow(), organization.timezoneId);
  // The time zone is already settled in today, so the step back is made and read in UTC. From noon
  // on 2026-10-20 it lands on 2026-10-19, and the two ranges meet without a gap or an overlap.
  const yesterday = getDateQuerystringFromDate(addDays(new Date(`${today}T12:00Z`), -1), 'UTC');
  const deskBookings = useAppSelector((state) => getDeskBookingsByUser(state, organizationId, userRef));
  const scope = { organizationRef: organizationId, userRef };
  // Both tabs call their hook on each render, whichever is shown, which keeps the order of hooks
  // fixed. Days written as year, month and day compare correctly as strings.
  const histories = {
    active: {
      deskBookings: getSortedDeskBookings(deskBookings.filter(({ date }) => date >= today)),
      pages: useDeskBookingPages({ ...scope, date: { gte: today }, order: 'asc' }),
    },
    past: {
      deskBookings: deskBookings.filter(({ date }) => date < today),
      pages: useDeskBookingPages({ ...scope, date: { lte: yesterday }, order: 'desc' }),
    },
  };
  return (
    <HistoryTabs
      getTabHref={(key) => getHref('PageOrganizationMembershipUserDeskBookings', { organizationId, tab: key })}
      renderScene={(key) => (
        <DeskBookingHistory
          {...histories[key]}
          organizationId={organizationId}
          titleEmpty={intl.formatMessage({
            id: 'suite-page-organization-membership-user-desk-bookings-list-empty',
            defaultMessage: 'No Bookings',
          })}
        />
      )}
      tab={tab}
    />
  );
}
