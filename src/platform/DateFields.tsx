import DateTimePicker from '@react-native-community/datetimepicker';
import { useIntl } from 'react-intl';
import { useTheme } from '@/utils/theme';
import { type DayBounds, getUtcBounds } from './wall-clock';

export interface DateFieldsProps {
  bounds: DayBounds;
  hasTime: boolean;
  /** Gets and gives wall-clock times, as if they were in UTC. */
  onChange: (date: Date) => void;
  value: Date;
}

/** The system's own calendar and clock. */
export function DateFields({ bounds, hasTime, onChange, value }: DateFieldsProps) {
  const { colors, isDark } = useTheme();
  const { locale } = useIntl();
  return (
    <DateTimePicker
      {...getUtcBounds(bounds)}
      accentColor={colors.primary}
      // The calendar has no room for a time.
      display={hasTime ? 'spinner' : 'inline'}
      locale={locale}
      mode={hasTime ? 'datetime' : 'date'}
      onChange={(_, date) => date && onChange(date)}
      style={{ alignSelf: 'center', marginVertical: 16, maxWidth: '100%' }}
      themeVariant={isDark ? 'dark' : 'light'}
      timeZoneName="UTC"
      value={value}
    />
  );
}
