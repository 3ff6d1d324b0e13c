/*
 * Shows one day at a location, either as desks or as bookings, with a bar for changing the date.
 * The page makes both requests itself and hands them to whichever view is active, so the two views
 * work on the same data. The chosen view is kept in the screen's query, and the date is settled
 * together with the location's time zone.
 */
import { defineMessage, useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { useAction } from '@/components/helpers/useAction';
import { iconButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { CalendarDateBar } from '@/components/pickers/CalendarDateBar';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useRequest } from '@/store/useRequest';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useLiveBookings } from '@/suite/rooms/calendars/useLiveBookings';
import { useShownDate } from '@/suite/rooms/calendars/useShownDate';
import { getDateObjectFromQuerystring, getDateQuerystring } from '@/utils/dates';
import { fetchDeskBookingsOfDayGet } from './bookings/requests';
import { BookingsOfDay } from './day/BookingsOfDay';
import { DesksOfDay } from './day/DesksOfDay';
import { fetchDesksGet } from './requests';

const toBookings = defineMessage({ defaultMessage: 'Desk Bookings' });
const toDesks = defineMessage({ defaultMessage: 'Desks' });

/** One day at a location: the desks with free seats, or whoever has booked. */
export default function PageOrganizationDesksMain(props: ScreenProps<'PageOrganizationDesksMain'>) {
  const { organizationId, view } = props;
  const intl = useIntl();
  const { setQuery } = useScreen();
  const organization = useOrganization(organizationId);
  const { date, showDate } = useShownDate(props.date, organization.timezoneId);
  const desks = useRequest(fetchDesksGet, { organizationId });
  // The date is among the arguments, so moving to another day asks for that day's bookings, while
  // the request for desks stays the same.
  const bookings = useLiveBookings(fetchDeskBookingsOfDayGet, { date, organizationRef: organizationId });
  // Joins both reloads into one action, whose isRunning lasts until both are done or one of them
  // fails.
  const refresh = useAction(() => Promise.all([desks.refresh(), bookings.retry()]));

  // Anything but 'bookings', including no view at all, means the desks. Both components take the
  // same props, and React starts afresh with the new one on a switch, so local state isn't carried
  // over.
  const Day = view === 'bookings' ? BookingsOfDay : DesksOfDay;
  // The button is labelled with the view it leads to, whereas its id names the view it is on:
  // among the bookings it reads "Desks".
  return (
    <>
      <NavBarForPages
        rightButtons={[
          view === 'bookings'
            ? iconButton('NAVBAR_BUTTON_DESKS_MAIN_VIEW_DESK_BOOKINGS', 'view-list', toDesks, () =>
                setQuery({ view: 'desks' }),
              )
            : iconButton('NAVBAR_BUTTON_DESKS_MAIN_VIEW_DESKS', 'list', toBookings, () =>
                setQuery({ view: 'bookings' }),
              ),
        ]}
        titleText={Platform.OS === 'ios' ? undefined : intl.formatMessage(toDesks)}
      />
      <PageBodySafeAreaViewColumn endsInScroll>
        <CalendarDateBar
          date={getDateObjectFromQuerystring(date)}
          onDateChange={(day) => showDate(getDateQuerystring(day))}
          timezoneId={organization.timezoneId}
          todayLabel={intl.formatMessage({
            id: 'suite-page-organization-desks-main-date-today',
            defaultMessage: 'Today',
          })}
        />
        <Day
          bookings={bookings}
          date={date}
          desks={desks}
          isRefreshing={refresh.isRunning}
          organization={organization}
          refresh={refresh.run}
        />
      </PageBodySafeAreaViewColumn>
    </>
  );
}
