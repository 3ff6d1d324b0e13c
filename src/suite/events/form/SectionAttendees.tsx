/*
 * Limits how many people can come, with a switch and, while that is on, an input for the number.
 */
import { useIntl } from 'react-intl';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { EventFormState } from './EventForm';

/** How many can come. */
export function SectionAttendees({ form }: { form: EventFormState }) {
  const intl = useIntl();
  // The rule for maxAttendees looks at the same flag: with the switch off even '' is valid, with
  // it on '2.5' isn't. A hidden number therefore can't keep the form from being saved.
  const { hasLimitedAttendees } = form.values;
  const label = intl.formatMessage({ defaultMessage: 'Maximum attendees' });
  return (
    <SectionGroup>
      <ListItemSwitch
        {...form.toggle('hasLimitedAttendees')}
        iconLeftNameAndroid="lock-open"
        isBorderBottom={hasLimitedAttendees}
        label={intl.formatMessage({ defaultMessage: 'Limited Attendees' })}
      />
      {hasLimitedAttendees && (
        <ListItemInputText
          {...form.input('maxAttendees')}
          iconLeftNameAndroid="people-outline"
          label={label}
          placeholder={label}
          textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label })}
          type="number"
        />
      )}
    </SectionGroup>
  );
}
