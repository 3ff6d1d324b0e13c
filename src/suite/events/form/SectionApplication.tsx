/*
 * Lets administrators choose how people take part: without an application, through a link or by
 * purchase. The type decides what follows: 'link' brings a required input for the address,
 * 'purchase' a switch for the confirmation email, and the switch in turn the text of that email.
 * Nothing here clears a field when it gets hidden; getEventDraft is what drops the link for the
 * other types, while the email's fields are saved as they are.
 */
import { defineMessages, useIntl } from 'react-intl';
import { ListItemInputLink } from '@/components/list-items/ListItemInputText';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { getKeys } from '@/utils/keys';
import type { EventApplicationType } from '../types';
import type { EventFormState } from './EventForm';

/**
 * The select takes its choices from these keys, so a type without a label couldn't be chosen. The
 * type argument makes a missing one a type error.
 */
const typeLabels = defineMessages<EventApplicationType>({
  none: { defaultMessage: 'No Application' },
  link: { defaultMessage: 'Link' },
  purchase: { defaultMessage: 'Purchase' },
});

/** How one takes part, and what whoever joins is told. */
export function SectionApplication({ form }: { form: EventFormState }) {
  const intl = useIntl();
  // The text of the email needs both values to be checked. An event of type 'link' can still have
  // confirmationEmailEnabled set to true, and without the check of the type the text would show up
  // without its switch.
  const { applicationType, confirmationEmailEnabled } = form.values;
  const link = intl.formatMessage(typeLabels.link);
  const confirmation = intl.formatMessage({ defaultMessage: 'Confirmation Email' });
  const text = intl.formatMessage({ defaultMessage: 'Text' });
  return (
    <>
      <SectionGroup header={intl.formatMessage({ defaultMessage: 'Application' })}>
        <ListItemSelect
          {...form.select('applicationType')}
          isBorderBottom={applicationType === 'link'}
          items={getSelectItems(getKeys(typeLabels), (type) => intl.formatMessage(typeLabels[type]))}
          label={intl.formatMessage({ defaultMessage: 'Application Type' })}
        />
        {applicationType === 'link' && (
          <ListItemInputLink
            {...form.input('link')}
            isRequired
            label={link}
            placeholder={link}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: link })}
          />
        )}
      </SectionGroup>
      {applicationType === 'purchase' && (
        <SectionGroupSwitch
          {...form.toggle('confirmationEmailEnabled')}
          header={confirmation}
          iconLeftNameAndroid="email"
          label={confirmation}
        />
      )}
      {applicationType === 'purchase' && confirmationEmailEnabled && (
        <SectionGroupInputTextarea {...form.input('confirmationEmailTemplate')} label={text} placeholder={text} />
      )}
    </>
  );
}
