import { Field, type FieldProps } from '../base/Field';

export function ListItemInputText(props: FieldProps) {
  return <Field {...props} />;
}

/** The same for a web link. */
export function ListItemInputLink(props: FieldProps) {
  return <Field autoCapitalize="none" autoCorrect={false} inputMode="url" {...props} />;
}
