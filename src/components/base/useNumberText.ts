import { useState } from 'react';
import { useIntl } from 'react-intl';
import { parseNumberFromString } from '@/utils/checks';

interface Options {
  /** Whether the number may have three decimals, as an exchange rate has; otherwise "2,500" is a thousand times as much. */
  hasThousandths?: boolean;
  onChange: (text: string) => void;
  value: string;
}

/**
 * The text of a field for a number. The person reads and types it as their language writes it; the form gets and gives
 * it in plain form, with a point ("1250.5"), or as typed while it is no number.
 */
export function useNumberText({ hasThousandths = false, onChange, value }: Options) {
  const intl = useIntl();
  const decimalMark = intl.formatNumber(0.5).includes(',') ? ',' : '.';
  const [edit, setEdit] = useState<{ from: string; text: string }>();
  const from = edit?.from ?? value;
  // Half an hour at 3.75 credits costs 1.875, and whoever corrects that to 1.876 doesn't mean thousands.
  const isExact = hasThousandths || /\.\d{3}/.test(from);
  const toPlain = (text: string) => String(parseNumberFromString(text, isExact ? decimalMark : 'none') ?? text);
  const number = parseNumberFromString(value);
  // "1," on the way to "1,5" isn't rewritten.
  const isTyped = edit !== undefined && toPlain(edit.text) === value;
  const formatted = number === undefined ? value : String(number).replace('.', decimalMark);
  return {
    forget: () => setEdit(undefined),
    onChange: (text: string) => {
      setEdit({ from, text });
      onChange(toPlain(text));
    },
    value: isTyped ? edit.text : formatted,
  };
}
