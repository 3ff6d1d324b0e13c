/*
 * Puts a text field into a group of its own, with variants for several lines and for email. Both
 * variants end in the plain one, which gives the same props to group and field but keeps the help
 * text for the group.
 */
import { useIntl } from 'react-intl';
import { Field, type FieldProps } from '../base/Field';
import { GroupOfOne, type OneRowGroupProps } from './GroupOfOne';

export function SectionGroupInputText({ textHelper, ...field }: FieldProps & OneRowGroupProps) {
  return (
    <GroupOfOne {...field} textHelper={textHelper}>
      <Field {...field} />
    </GroupOfOne>
  );
}

interface TextareaProps extends FieldProps, OneRowGroupProps {
  isValidAndroid?: boolean;
}

/** The same for several lines; `numberOfLines` is how many show at least. */
export function SectionGroupInputTextarea({ isValidAndroid, numberOfLines = 3, ...rest }: TextareaProps) {
  // An isValid among the other props wins over isValidAndroid, as it is spread later; isMultiline
  // comes last and cannot be overridden.
  return <SectionGroupInputText isValid={isValidAndroid} {...rest} isMultiline numberOfLines={numberOfLines} />;
}

interface EmailProps extends Omit<FieldProps, 'textErrorAndroid' | 'type'>, OneRowGroupProps {
  footer?: string;
  textError?: string;
}

/** The same for an address, with an error text of its own. */
export function SectionGroupInputEmail({ footer, textError, ...rest }: EmailProps) {
  const intl = useIntl();
  const label = intl.formatMessage({ defaultMessage: 'Email' });
  // A caller may replace label and placeholder, but not the type; the default error still names
  // the standard label.
  return (
    <SectionGroupInputText
      label={label}
      placeholder={label}
      {...rest}
      textErrorAndroid={textError ?? intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label })}
      textHelper={footer}
      type="email"
    />
  );
}
