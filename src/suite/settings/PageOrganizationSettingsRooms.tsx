/*
 * Lets administrators set up room booking: the days, the hours, the period and how many free
 * bookings a member may have. `FeatureSettings` provides the switch, the visibility and the
 * `settings` object, through which each section reads and changes its own fields. The hours are
 * handled as milliseconds since midnight and turned into text by `formatTimeOfDay` when they are
 * changed.
 */
import { defineMessages, useIntl } from 'react-intl';
import { ListItemTimePicker } from '../../components/list-items/ListItemTimePicker';
import { TimeRangeWrapper } from '../../components/list-items/TimeRangeWrapper';
import { getSelectItems } from '../../components/pickers/select-items';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { SectionGroupSelect } from '../../components/sections/SectionGroupSelect';
import type { ScreenProps } from '../../navigation/table';
import { getKeys } from '../../utils/keys';
import { getTimeConfig } from '../../utils/time-formats';
import { convertFromHoursToMsec, convertFromMinToMsec } from '../../utils/units';
import { FeatureSettings } from './FeatureSettings';
import type { Settings } from './OrganizationSettings';
import { formatTimeOfDay, getBookingHours } from './rules';
import { SectionBookingDays, SectionBookingPeriod } from './SectionsBooking';

/**
 * The props are passed on whole, which is how `organizationId` reaches `FeatureSettings`.
 */
export default function PageOrganizationSettingsRooms(props: ScreenProps<'PageOrganizationSettingsRooms'>) {
  const intl = useIntl();
  return (
    <FeatureSettings
      {...props}
      isEnabled="roomBookingEnabled"
      label={intl.formatMessage({ defaultMessage: 'Rooms' })}
      textHelper={intl.formatMessage({ defaultMessage: 'Members can book rooms.' })}
      visibility="roomsVisibilityType"
    >
      {(settings) => (
        <>
          <SectionBookingDays bookable="roomBooking" settings={settings} />
          <SectionHours {...settings} />
          <SectionBookingPeriod bookable="roomBooking" settings={settings} />
          <SectionFreeBookings {...settings} />
        </>
      )}
    </FeatureSettings>
  );
}

/**
 * Serves both as the interval of the pickers and as the shortest span between the two hours.
 */
const STEP_MINUTES = 30;

function SectionHours({ change, isSaved, values }: Settings) {
  const intl = useIntl();
  // Both are numbers of milliseconds since midnight, so they can be compared with the limits of
  // the pickers and shifted by a step.
  const { from, until } = getBookingHours(values);
  const shared = {
    // The time since midnight, on nobody's clock.
    formatLabel: (time: number) => intl.formatTime(time, getTimeConfig('UTC')),
    isPaddingLeftAndroid: true,
    minuteInterval: STEP_MINUTES,
  };
  // Keeps the two hours at least one step apart, as each picker is limited by the other's value.
  // With a start at 9:00 (32,400,000 ms) and a step of 1,800,000 ms, the end can't be earlier than
  // 9:30. With an end at 24:00, the start can't be later than 23:30. Each picker changes its own
  // field only and leaves the other as it is.
  const stepMsec = convertFromMinToMsec(STEP_MINUTES);
  return (
    <SectionGroup
      footer={intl.formatMessage({ defaultMessage: 'Members can book rooms from and until the selected hours.' })}
    >
      <TimeRangeWrapper
        childEnds={
          <ListItemTimePicker
            {...shared}
            date={until}
            isSaved={isSaved('roomBookingUntilTime')}
            label={intl.formatMessage({
              id: 'suite-page-organization-settings-bookings-booking-until',
              defaultMessage: 'Until',
            })}
            maximumTime={convertFromHoursToMsec(24)}
            minimumTime={from + stepMsec}
            onChange={(time) => change({ roomBookingUntilTime: formatTimeOfDay(time) })}
          />
        }
        childStarts={
          <ListItemTimePicker
            {...shared}
            date={from}
            isBorderBottom
            isSaved={isSaved('roomBookingFromTime')}
            label={intl.formatMessage({
              id: 'suite-page-organization-settings-bookings-booking-from',
              defaultMessage: 'From',
            })}
            maximumTime={until - stepMsec}
            minimumTime={0}
            onChange={(time) => change({ roomBookingFromTime: formatTimeOfDay(time) })}
          />
        }
        iconLeftNameAndroid="access-time"
      />
    </SectionGroup>
  );
}

/**
 * The keys are the very values stored in `roomBookForFree`, and the list of choices is made from
 * them. A further limit needs an entry here, and renaming a key would change what is saved.
 */
const limits = defineMessages({
  ORGANIZATION_ROOM_BOOK_FOR_FREE_ONE_ACTIVE: {
    id: 'suite-page-organization-settings-bookings-room-book-for-free-one-active',
    defaultMessage: 'One Active',
  },
  ORGANIZATION_ROOM_BOOK_FOR_FREE_UNLIMITED: {
    id: 'suite-page-organization-settings-bookings-room-book-for-free-unlimited',
    defaultMessage: 'Unlimited',
  },
});

/**
 * `select` ties the list to the field, so the section needs neither `values` nor `change`.
 */
function SectionFreeBookings({ select }: Settings) {
  const intl = useIntl();
  return (
    <SectionGroupSelect
      {...select('roomBookForFree')}
      items={getSelectItems(getKeys(limits), (limit) => intl.formatMessage(limits[limit]))}
      label={intl.formatMessage({
        id: 'suite-page-organization-settings-bookings-room-book-for-free',
        defaultMessage: 'Book for Free',
      })}
      modeAndroid="dialog"
      textHelper={intl.formatMessage({
        defaultMessage:
          'Members can either create unlimited number of free bookings or only one active free booking at a time.',
      })}
    />
  );
}
