/*
 * Edits the confirmation e-mail: a switch and, while it is on, two addresses and the text. Turning
 * it off only hides these fields; for an existing offer getOfferDraft then saves the stored
 * addresses and text instead of what was typed.
 */
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import type { OfferFormState } from './SectionOffer';

interface Props {
  form: OfferFormState;
  texts: Record<'emailOrganization' | 'emailProvider', TypedMessageDescriptor>;
}

/** The e-mail that confirms what a member has got in the app. */
export function SectionConfirmation({ form, texts }: Props) {
  const intl = useIntl();
  const title = intl.formatMessage({ defaultMessage: 'Confirmation Email' });
  const text = intl.formatMessage({ defaultMessage: 'Text' });
  const isOn = form.values.confirmationEmailEnabled;
  // The key names both the form field and its label, so the two can't get mixed up. It is called
  // as a function, not used as a component: a component defined in here would be a new type on
  // each render, and its input would be mounted anew and lose the focus. An address may stay
  // empty, hence no isRequired.
  const renderAddress = (key: keyof Props['texts']) => {
    const label = intl.formatMessage(texts[key]);
    return (
      <ListItemInputText
        {...form.input(key)}
        iconLeftNameAndroid="email"
        isBorderBottom={key === 'emailProvider'}
        label={label}
        placeholder={label}
        textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label })}
        type="email"
      />
    );
  };
  // The provider comes before the organization, as in getOfferRules, whose order decides which
  // invalid field gets the focus.
  return (
    <>
      <SectionGroup header={title}>
        <ListItemSwitch
          {...form.toggle('confirmationEmailEnabled')}
          iconLeftNameAndroid="email"
          isBorderBottom={isOn}
          label={title}
        />
        {isOn && renderAddress('emailProvider')}
        {isOn && renderAddress('emailOrganization')}
      </SectionGroup>
      {isOn && <SectionGroupInputTextarea {...form.input('templateEmail')} label={text} placeholder={text} />}
    </>
  );
}
