/*
 * Shows an instant as the clocks of `timezoneId` tell it and lets the person pick another. The
 * instant is taken apart for the picker and put together again by that same zone, so the device's
 * own zone plays no part.
 */
import { useIntl } from 'react-intl';
import { pickDateTime } from '@/platform/date-time';
import { getDateTimeObjectFromTimestamp, getTimestampFromDate } from '@/utils/dates';
import { getDateTimeConfig } from '@/utils/time-formats';
import { Row } from '../base/Row';
import type { RowProps } from './row-props';

interface Props extends Omit<RowProps, 'onTap' | 'value'> {
  /** The instant, in milliseconds. */
  date: number;
  onChange?: (date: number) => void;
  /** Whose clocks the row shows and the person sets, wherever the device is. */
  timezoneId: string;
}

export function ListItemDateTimePicker({ date, onChange, timezoneId, ...rest }: Props) {
  const intl = useIntl();
  const open = async () => {
    const picked = await pickDateTime(getDateTimeObjectFromTimestamp(date, timezoneId));
    // The picked fields mean nothing without the zone. Nothing is reported when nothing was
    // picked.
    if (picked) onChange?.(getTimestampFromDate(picked, timezoneId));
  };
  return <Row {...rest} onTap={open} value={intl.formatDate(date, getDateTimeConfig(timezoneId))} />;
}
