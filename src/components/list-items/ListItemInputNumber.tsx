import { useState } from 'react';
import { parseNumberFromString } from '@/utils/checks';
import { Field, type FieldProps } from '../base/Field';

interface Props extends Omit<FieldProps, 'onChange' | 'type' | 'value'> {
  /** While the field holds no number, gets what was there before: whoever leaves it like that has changed nothing. */
  onChange: (value: number) => void;
  value: number;
}

/** Hands over numbers. A digit or sign that would make something else of one, such as "19%", isn't taken. */
export function ListItemInputNumber({ onBlur, onChange, value, ...rest }: Props) {
  const [typed, setTyped] = useState<{ before: number; text: string }>();
  return (
    <Field
      {...rest}
      hasThousandths
      onBlur={() => {
        setTyped(undefined);
        onBlur?.();
      }}
      onChange={(text) => {
        const number = parseNumberFromString(text);
        if (number === undefined && /\d/.test(text)) return;
        const before = typed?.before ?? value;
        setTyped({ before, text });
        onChange(number ?? before);
      }}
      type="number"
      value={typed?.text ?? String(value)}
    />
  );
}
