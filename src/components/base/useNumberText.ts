import { useState } from 'react';
import { useIntl } from 'react-intl';
import { parseNumberFromString } from '@/utils/checks';

interface Options {
  onChange: (text: string) => void;
  value: string;
}

/**
 * The text of a field for a number. The person reads and types it as their language writes it; the form gets and gives
 * it in plain form, with a point ("1250.5"), or as typed while it is no number.
 */
export function useNumberText({ onChange, value }: Options) {
  const intl = useIntl();
  const decimalMark = intl.formatNumber(0.5).includes(',') ? ',' : '.';
  const [typed, setTyped] = useState<string>();
  const toPlain = (text: string) => String(parseNumberFromString(text, decimalMark) ?? text);
  const number = parseNumberFromString(value);
  // "1," on the way to "1,5" isn't rewritten.
  const isTyped = typed !== undefined && toPlain(typed) === value;
  const formatted = number === undefined ? value : String(number).replace('.', decimalMark);
  return {
    forget: () => setTyped(undefined),
    onChange: (text: string) => {
      setTyped(text);
      onChange(toPlain(text));
    },
    value: isTyped ? typed : formatted,
  };
}
