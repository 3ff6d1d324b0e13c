import { useState } from 'react';
import { parseNumberFromString } from '@/utils/checks';
import { Field, type FieldProps } from '../base/Field';

interface Props extends Omit<FieldProps, 'onChange' | 'type' | 'value'> {
  onChange: (value: number) => void;
  value: number;
}

/** Without a digit it is nothing yet; with some that make no number, such as "19%", it can't be used. */
const getNumber = (text: string) => parseNumberFromString(text) ?? (/\d/.test(text) ? undefined : 0);

/** Hands over numbers and keeps the text as typed: "1." on the way to "1.5" isn't rewritten. */
export function ListItemInputNumber({ onBlur, onChange, value, ...rest }: Props) {
  const [text, setText] = useState(String(value));
  const isOwn = getNumber(text) === value;
  return (
    <Field
      {...rest}
      hasThousandths
      onBlur={() => {
        // An emptied field shows the nought that it stands for.
        setText(String(value));
        onBlur?.();
      }}
      onChange={(typed) => {
        const number = getNumber(typed);
        if (number === undefined) return;
        setText(typed);
        onChange(number);
      }}
      type="number"
      value={isOwn ? text : String(value)}
    />
  );
}
