/*
 * Asks for a day, with or without a time, in a dialog that the app draws itself. `ask` opens a
 * `DateDialog`, which keeps the choice to itself until OK hands it over. Wall-clock values become
 * UTC dates on the way in and are turned back on the way out.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import type { DateObject, DateTimeObject } from '@/utils/dates';
import { DateFields } from './DateFields';
import { DialogButtons } from './DialogButtons';
import { openDialog } from './dialog';
import { type DayBounds, fromUtcDate, toUtcDate } from './wall-clock';

interface Props {
  bounds: DayBounds;
  hasTime: boolean;
  initial: Date;
  /**
   * Called without a date when the person cancels.
   */
  onEnd: (date?: Date) => void;
}

function DateDialog({ bounds, hasTime, initial, onEnd }: Props) {
  const intl = useIntl();
  // `initial` only seeds this draft; cancelling drops whatever was changed since.
  const [date, setDate] = useState(initial);
  return (
    <>
      <ScrollView style={{ flexGrow: 0 }}>
        <DateFields bounds={bounds} hasTime={hasTime} onChange={setDate} value={date} />
      </ScrollView>
      <DialogButtons
        buttons={[
          { label: intl.formatMessage({ defaultMessage: 'Cancel' }), onTap: () => onEnd() },
          { label: intl.formatMessage({ defaultMessage: 'OK' }), onTap: () => onEnd(date) },
        ]}
      />
    </>
  );
}

function ask(initial: Date, hasTime: boolean, bounds: DayBounds = {}): Promise<DateTimeObject | undefined> {
  return new Promise((resolve) => {
    openDialog(
      (close) => (
        <DateDialog
          bounds={bounds}
          hasTime={hasTime}
          initial={initial}
          onEnd={(date) => {
            close();
            // A missing date skips the conversion, so cancelling answers undefined, just as
            // dismissing does.
            resolve(date && fromUtcDate(date));
          }}
        />
      ),
      { onDismiss: () => resolve(undefined) },
    );
  });
}

/** Lets a person choose a day; answers nothing when they leave. */
export function pickDate(date: DateObject, bounds?: DayBounds): Promise<DateObject | undefined> {
  return ask(toUtcDate(date), false, bounds);
}

/** The same with a time of day. */
export function pickDateTime(date: DateTimeObject): Promise<DateTimeObject | undefined> {
  // No bounds are passed, so the empty default applies.
  return ask(toUtcDate(date), true);
}
