/*
 * Sets the hours of the day in which rooms can be booked, with two time pickers that limit each
 * other. Both work in milliseconds since midnight, while the settings hold text, so values are
 * converted on the way in and on the way out.
 */
import { useIntl } from 'react-intl';
import { ListItemTimePicker } from '@/components/list-items/ListItemTimePicker';
import { TimeRangeWrapper } from '@/components/list-items/TimeRangeWrapper';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Settings } from '@/suite/settings/OrganizationSettings';
import { formatTimeOfDay, getBookingHours } from '@/suite/settings/rules';
import { getTimeConfig } from '@/utils/time-formats';
import { convertFromHoursToMsec, convertFromMinToMsec } from '@/utils/units';

/**
 * It is also the shortest span that can be chosen, since each picker stops this far from the
 * other's time.
 */
const STEP_MINUTES = 30;

/** Between which times of a day members can book rooms. */
export function SectionHours({ change, values }: Settings) {
  const intl = useIntl();
  const { from, until } = getBookingHours(values);
  const shared = {
    // The time since midnight, on nobody's clock.
    formatLabel: (time: number) => intl.formatTime(time, getTimeConfig('UTC')),
    isPaddingLeftAndroid: true,
    minuteInterval: STEP_MINUTES,
  };
  // With hours from 8:00 to 18:30, Until can be set between 8:30 and 24:00, and From between 0:00
  // and 18:00. Open all day, the limits are 0:30 for Until and 23:30 for From, so the two can't
  // meet or cross.
  const stepMsec = convertFromMinToMsec(STEP_MINUTES);
  // Each picker sends only its own field, so changing one end leaves the other as it was.
  return (
    <SectionGroup
      footer={intl.formatMessage({ defaultMessage: 'Members can book rooms from and until the selected hours.' })}
    >
      <TimeRangeWrapper
        childEnds={
          <ListItemTimePicker
            {...shared}
            date={until}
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
