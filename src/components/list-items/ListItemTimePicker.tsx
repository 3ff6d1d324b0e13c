/*
 * Builds a picker's items from a range of instants and shows the chosen one in a row.
 */
import { convertFromMinToMsec } from '@/utils/units';
import { Row } from '../base/Row';
import { useItemPicker } from '../base/useItemPicker';
import type { RowProps } from './row-props';

/** The instants are in milliseconds. */
interface Props extends Omit<RowProps, 'label' | 'onTap' | 'value'> {
  date: number;
  formatLabel: (time: number) => string;
  label: string;
  maximumTime: number;
  minimumTime: number;
  minuteInterval: number;
  onChange: (time: number) => void;
}

/** Offers the times between the bounds, one each interval. */
export function ListItemTimePicker({
  date,
  formatLabel,
  maximumTime,
  minimumTime,
  minuteInterval,
  onChange,
  ...rest
}: Props) {
  // At least one minute, as an interval of 0 would lead to a division by zero.
  const stepMsec = convertFromMinToMsec(Math.max(1, minuteInterval));
  // The 1 added is for the minimum itself: 60 minutes by 15 give 5 times. A range of 50 gives 4,
  // the last at 45, so the maximum may not be offered. A maximum below the minimum gives an empty
  // list.
  const count = Math.max(0, Math.floor((maximumTime - minimumTime) / stepMsec) + 1);
  const items = Array.from({ length: count }, (_, index) => {
    const time = minimumTime + index * stepMsec;
    return { key: String(time), label: formatLabel(time), value: time };
  });
  const open = useItemPicker({ items, onChange, selected: date }, rest.label);
  return <Row {...rest} onTap={open} value={formatLabel(date)} />;
}
