/*
 * Draws the first and last name as one group of inputs, bound to a form that the caller owns.
 * form.input supplies the props of each field, and form.isValid decides whether the footer shows
 * an error on iOS.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import type { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { SectionGroup } from '@/components/sections/SectionGroup';

interface Props {
  contentIsInverted?: boolean;
  /**
   * Asks only for the two members used here, so a form with more fields, such as the one for the
   * whole profile, fits as well, provided it has name and surname.
   */
  form: Pick<ReturnType<typeof useForm<{ name: string; surname: string }>>, 'input' | 'isValid'>;
  /** Begins with the focus, and isn't filled with what the person who types is called. */
  isOfSomebodyElse?: boolean;
}

/** What a person is called; only the first name is needed. */
export function NameFields({ contentIsInverted, form, isOfSomebodyElse = false }: Props) {
  const intl = useIntl();
  const firstName = intl.formatMessage({ id: 'utils-fields-first-name', defaultMessage: 'First Name' });
  const lastName = intl.formatMessage({ id: 'utils-fields-last-name', defaultMessage: 'Last Name' });
  // One text for both platforms: iOS shows it as the group's footer while the name is invalid, and
  // Android gets it through the input's own prop. In English it reads "Type a First Name."
  const textError = intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: firstName });
  return (
    <SectionGroup
      contentIsInverted={contentIsInverted}
      footerError={Platform.OS === 'ios' && !form.isValid('name') && textError}
    >
      <ListItemInputText
        {...form.input('name')}
        autoCapitalize="sentences"
        autoComplete={isOfSomebodyElse ? 'off' : 'given-name'}
        autoFocus={isOfSomebodyElse}
        iconLeftNameAndroid="person-outline"
        isBorderBottom
        isRequired
        isSmallIOS
        label={firstName}
        placeholder={firstName}
        textErrorAndroid={textError}
      />
      <ListItemInputText
        {...form.input('surname')}
        autoCapitalize="sentences"
        autoComplete={isOfSomebodyElse ? 'off' : 'family-name'}
        isPaddingLeftAndroid
        isSmallIOS
        label={lastName}
        placeholder={lastName}
      />
    </SectionGroup>
  );
}
