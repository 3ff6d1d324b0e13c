/*
 * Presents SectionGroupInputText as a phone field with its own label, example, keyboard and error
 * texts. It keeps no state and doesn't decide whether the number is valid; it only picks, on each
 * render, which error text to pass on.
 */
import { useIntl } from 'react-intl';
import { isFilled } from '@/utils/checks';
import { SectionGroupInputText } from '../sections/SectionGroupInputText';

/**
 * The omitted props are set after the spread of the caller's props, so they always win; the icon
 * and isSmallIOS stand before it and can be overridden.
 */
type Props = Omit<
  Parameters<typeof SectionGroupInputText>[0],
  'autoComplete' | 'inputMode' | 'label' | 'placeholder' | 'textErrorAndroid'
> & {
  /** The device would offer its owner's number. */
  isOfSomebodyElse?: boolean;
};

/** A phone number with its country code. */
export function InputPhoneNumber({ isOfSomebodyElse = false, ...props }: Props) {
  const intl = useIntl();
  const label = intl.formatMessage({ id: 'utils-fields-phone-number', defaultMessage: 'Phone Number' });
  const example = intl.formatMessage({ defaultMessage: '+44 20 7946 0018' });
  // '020 7946 0018' asks for the country code, while ' +44 20' is trimmed first and gets the
  // general text.
  const isCountryMissing = isFilled(props.value) && !props.value?.trim().startsWith('+');
  return (
    <SectionGroupInputText
      iconLeftNameAndroid="phone"
      isSmallIOS
      {...props}
      autoComplete={isOfSomebodyElse ? 'off' : 'tel'}
      inputMode="tel"
      label={label}
      placeholder={example}
      textErrorAndroid={
        isCountryMissing
          ? intl.formatMessage({ defaultMessage: 'Begin with the country code, such as {example}.' }, { example })
          : intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label })
      }
    />
  );
}
