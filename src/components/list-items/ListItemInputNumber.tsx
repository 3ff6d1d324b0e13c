import { useState } from 'react';
import { parseNumberFromString } from '../../utils/checks';
import { Field, type FieldProps } from '../base/Field';

interface Props extends Omit<FieldProps, 'onChange' | 'type' | 'value'> {
  onChange: (value: number) => void;
  value: number;
}

/** Hands over numbers and keeps the text as typed: "1." on the way to "1.5" isn't rewritten. */
export function ListItemInputNumber({ onChange, value, ...rest }: Props) {
  const [text, setText] = useState(String(value));
  const isOwn = (parseNumberFromString(text) ?? 0) === value;
  return (
    <Field
      {...rest}
      onChange={(typed) => {
        setText(typed);
        onChange(parseNumberFromString(typed) ?? 0);
      }}
      type="number"
      value={isOwn ? text : String(value)}
    />
  );
}
