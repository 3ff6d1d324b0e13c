import { useState } from 'react';
import { parseNumberFromString } from '@/utils/checks';
import { Field, type FieldProps } from '../base/Field';

interface Props extends Omit<FieldProps, 'onChange' | 'type' | 'value'> {
  /** Gets nothing while the field holds no number: whoever leaves it like that has changed nothing. */
  onChange: (value: number | undefined) => void;
  value: number;
}

/** Hands over numbers. A digit or sign that would make something else of one, such as "19%", isn't taken. */
export function ListItemInputNumber({ onBlur, onChange, value, ...rest }: Props) {
  const [typed, setTyped] = useState<string>();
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
        setTyped(text);
        onChange(number);
      }}
      type="number"
      value={typed ?? String(value)}
    />
  );
}
