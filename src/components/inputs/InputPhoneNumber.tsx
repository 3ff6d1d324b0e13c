import { useIntl } from 'react-intl';
import { SectionGroupInputText } from '../sections/SectionGroupInputText';

type Props = Omit<
  Parameters<typeof SectionGroupInputText>[0],
  'autoComplete' | 'inputMode' | 'label' | 'placeholder' | 'textErrorAndroid'
>;

/** A phone number with its country code. */
export function InputPhoneNumber(props: Props) {
  const intl = useIntl();
  const label = intl.formatMessage({ id: 'utils-fields-phone-number', defaultMessage: 'Phone Number' });
  return (
    <SectionGroupInputText
      iconLeftNameAndroid="phone"
      isSmallIOS
      {...props}
      autoComplete="tel"
      inputMode="tel"
      label={label}
      placeholder="+44 20 7946 0018"
      textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label })}
    />
  );
}
