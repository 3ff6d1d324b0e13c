/*
 * Shows a calendar day and hands a newly picked one to the caller, who keeps the state.
 */
import { useIntl } from 'react-intl';
import { pickDate } from '@/platform/date-time';
import { type DateObject, getTimestampFromDate } from '@/utils/dates';
import { getDateConfig } from '@/utils/time-formats';
import { Row } from '../base/Row';
import type { RowProps } from './row-props';

interface Props extends Omit<RowProps, 'onTap' | 'value'> {
  date: DateObject;
  maximumDate?: DateObject;
  minimumDate?: DateObject;
  onChange: (date: DateObject) => void;
}

/** A day, and the calendar to change it. */
export function ListItemDatePicker({ date, maximumDate, minimumDate, onChange, ...rest }: Props) {
  const intl = useIntl();
  const open = async () => {
    const picked = await pickDate(date, { maximumDate, minimumDate });
    // Without a picked day nothing is reported. Only the three fields of a day are passed on.
    if (picked) onChange({ day: picked.day, month: picked.month, year: picked.year });
  };
  // The day becomes an instant and then a text in the same zone, UTC, so the device's zone can't
  // move it to a neighbouring day.
  return (
    <Row {...rest} onTap={open} value={intl.formatDate(getTimestampFromDate(date, 'UTC'), getDateConfig('UTC'))} />
  );
}
