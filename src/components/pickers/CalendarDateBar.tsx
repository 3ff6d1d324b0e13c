/*
 * Draws a row with steps back and forward around a label, and a button for today, and turns taps
 * into new dates. Given a text, it shows that and leaves every step to the callbacks; given a day,
 * it can step, open a date picker and return to today by itself, reporting through `onDateChange`.
 * It stores no date, so the owner has to pass the new one back. Days are counted and formatted in
 * UTC; only what counts as today depends on a real time zone.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { pickDate } from '@/platform/date-time';
import { type DateObject, getDateObjectFromDate, getTimestampFromDate } from '@/utils/dates';
import { useNow } from '@/utils/useNow';
import { ButtonBase } from '../base/ButtonBase';
import { Touchable } from '../base/Touchable';
import { ActionIconAndroid } from '../buttons/ActionIconAndroid';
import { BUTTON_FULL_ANDROID_HEIGHT, EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

const MAX_SCALE = 1.3;

interface BarProps {
  label: string;
  /**
   * Without it the label is plain text that can't be tapped.
   */
  onLabelTap?: () => void;
  onNext: () => void;
  onPrev: () => void;
  onToday: () => void;
  todayLabel: string;
}

function Bar({ label, onLabelTap, onNext, onPrev, onToday, todayLabel }: BarProps) {
  const intl = useIntl();
  const text = (
    <StyledText
      isLiveValue
      material="textAppearanceTitleMedium"
      maxFontSizeMultiplier={MAX_SCALE}
      numberOfLines={2}
      styleTextAlign="center"
    >
      {label}
    </StyledText>
  );
  return (
    <View style={styles.bar}>
      <ActionIconAndroid
        iconNameAndroid="chevron-left"
        label={intl.formatMessage({ defaultMessage: 'Previous' })}
        onTap={onPrev}
      />
      {onLabelTap ? (
        <Touchable accessibilityLabel={label} onTap={onLabelTap} style={styles.label}>
          {text}
        </Touchable>
      ) : (
        <View style={styles.label}>{text}</View>
      )}
      <ActionIconAndroid
        iconNameAndroid="chevron-right"
        label={intl.formatMessage({ defaultMessage: 'Next' })}
        onTap={onNext}
      />
      <View style={styles.space} />
      <ButtonBase kind="filledTonal" label={todayLabel} maxFontSizeMultiplier={MAX_SCALE} onTap={onToday} />
    </View>
  );
}

interface Props {
  /** A day, which a tap lets the person choose, or a text that stands as it is. */
  date: DateObject | string;
  onDateChange?: (date: DateObject) => void;
  /** These three take the place of a step by one day. */
  onDateNext?: () => void;
  onDatePrev?: () => void;
  onDateToday?: () => void;
  /** Whose today it is. */
  timezoneId?: string;
  todayLabel: string;
}

/**
 * The zone must match the one in `getTimestamp`, or the label could name a neighbouring day.
 */
const dayFormat = { day: 'numeric', month: 'short', timeZone: 'UTC', weekday: 'short' } as const;
const ignore = () => undefined;

/** The days that a calendar shows, and the ways to others. */
export function CalendarDateBar({
  date,
  onDateChange = ignore,
  onDateNext,
  onDatePrev,
  onDateToday,
  timezoneId,
  todayLabel,
}: Props) {
  const intl = useIntl();
  const now = useNow();
  // One instant can fall on two days: 23:30 UTC on 31 December is already 1 January in Kyiv.
  // Without `timezoneId` the device's zone decides.
  const getToday = (instant: number) =>
    getDateObjectFromDate(instant, timezoneId ?? Intl.DateTimeFormat().resolvedOptions().timeZone);
  // Stands after the hooks, so their order holds when `date` changes between a text and a day. A
  // callback left out makes its button do nothing.
  if (typeof date === 'string') {
    return (
      <Bar
        label={date}
        onNext={onDateNext ?? ignore}
        onPrev={onDatePrev ?? ignore}
        onToday={onDateToday ?? ignore}
        todayLabel={todayLabel}
      />
    );
  }
  const isThisYear = date.year === getToday(now).year;
  // Relies on a day outside the month being carried over: a step on from 31 January asks for day
  // 32, which stands for 1 February, and a step back from the 1st asks for day 0.
  const getTimestamp = (days: number) => getTimestampFromDate({ ...date, day: date.day + days }, 'UTC');
  // Reads the day back in the zone it was written in; another zone could shift it.
  const go = (days: number) => onDateChange(getDateObjectFromDate(getTimestamp(days), 'UTC'));
  const pick = async () => {
    const picked = await pickDate(date);
    // A picker left without a choice reports nothing.
    if (picked) onDateChange({ day: picked.day, month: picked.month, year: picked.year });
  };
  // Each callback replaces only its own step: with `onDateNext` alone, going back still moves by
  // one day. The tap on today reads the clock afresh, while `now` only decides whether the label
  // needs a year.
  return (
    <Bar
      label={intl.formatDate(getTimestamp(0), isThisYear ? dayFormat : { ...dayFormat, year: 'numeric' })}
      onLabelTap={pick}
      onNext={onDateNext ?? (() => go(1))}
      onPrev={onDatePrev ?? (() => go(-1))}
      onToday={onDateToday ?? (() => onDateChange(getToday(Date.now())))}
      todayLabel={todayLabel}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: BUTTON_FULL_ANDROID_HEIGHT,
    paddingEnd: EDGE,
    paddingStart: 6,
    width: '100%',
  },
  label: {
    borderRadius: 22,
    flexShrink: 1,
    justifyContent: 'center',
    minHeight: 44,
    minWidth: 112,
    paddingHorizontal: 8,
  },
  space: { flex: 1 },
});
