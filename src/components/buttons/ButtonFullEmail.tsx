/*
 * Makes rows for an email address and a phone number, which a tap hands over as a `mailto:` or
 * `tel:` link. Icon, label and handler stand after the spread, so they win over whatever a caller
 * passes under those names.
 */
import { useIntl } from 'react-intl';
import { openOutside } from '@/platform/links';
import { Row } from '../base/Row';
import type { RowProps } from '../list-items/row-props';

interface Props extends RowProps {
  value?: string | null;
}

/** Opens the mail app. */
export function ButtonFullEmail({ value, ...rest }: Props) {
  const intl = useIntl();
  return (
    <Row
      {...rest}
      iconLeftNameAndroid="email"
      label={intl.formatMessage({ defaultMessage: 'Email' })}
      onTap={() => openOutside(`mailto:${value ?? ''}`)}
      value={value}
    />
  );
}

/** Opens the phone app. */
export function ButtonFullPhoneNumber({ value, ...rest }: Props) {
  const intl = useIntl();
  return (
    <Row
      {...rest}
      iconLeftNameAndroid="phone"
      label={intl.formatMessage({ id: 'utils-fields-phone-number', defaultMessage: 'Phone Number' })}
      onTap={() => openOutside(`tel:${value ?? ''}`)}
      value={value}
    />
  );
}
