/*
 * Asks for the name, the location and the two ends of an event. Both ends are kept as one value,
 * times, in milliseconds, and each picker sends its change through withStart or withEnd, which
 * also move the other end if the order would break. Changing one end without these functions could
 * leave an event that ends before it starts.
 */
import { useIntl } from 'react-intl';
import { ListItemDateTimePicker } from '@/components/list-items/ListItemDateTimePicker';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { TimeRangeWrapper } from '@/components/list-items/TimeRangeWrapper';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useNow } from '@/utils/useNow';
import type { EventFormState } from './EventForm';
import { getTimesFrom, withEnd, withStart } from './values';

/** What, where and when, on the clocks of the place. */
export function SectionEvent({ form }: { form: EventFormState }) {
  const intl = useIntl();
  const now = useNow();
  // A new event has no times, so the pickers show now and an hour later without writing that to
  // the form. Choosing one end stores both: if 10:00 to 11:00 is shown, a start at 12:00 gives
  // 12:00 to 13:00.
  const { times = getTimesFrom(now), timezoneId } = form.values;
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  const location = intl.formatMessage({ defaultMessage: 'Location' });
  // Shared by the two pickers, so that they are disabled together and use one timezone: the
  // event's own, or the organization's for a new event.
  const row = { isDisabled: form.isBusy, isPaddingLeftAndroid: true, timezoneId };
  return (
    <SectionGroup>
      <ListItemInputText
        {...form.input('title')}
        autoCapitalize="sentences"
        isBorderBottom
        isPaddingLeftAndroid
        isRequired
        label={name}
        placeholder={name}
        textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: name })}
      />
      <ListItemInputText
        {...form.input('location')}
        autoCapitalize="sentences"
        isBorderBottom
        isPaddingLeftAndroid
        label={location}
        placeholder={location}
      />
      <TimeRangeWrapper
        childEnds={
          <ListItemDateTimePicker
            {...row}
            date={times.endDate}
            label={intl.formatMessage({
              id: 'suite-page-organization-event-create-end-date',
              defaultMessage: 'Ends',
            })}
            onChange={(date) => form.change({ times: withEnd(times, date) })}
          />
        }
        childStarts={
          <ListItemDateTimePicker
            {...row}
            date={times.startDate}
            isBorderBottom
            label={intl.formatMessage({
              id: 'suite-page-organization-event-create-start-date',
              defaultMessage: 'Starts',
            })}
            onChange={(date) => form.change({ times: withStart(times, date) })}
          />
        }
        iconLeftNameAndroid="access-time"
        isDisabled={form.isBusy}
      />
    </SectionGroup>
  );
}
