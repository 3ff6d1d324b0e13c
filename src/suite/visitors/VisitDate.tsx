import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { getDateQuerystringFromDate, parseDateToTimestamp } from '@/utils/dates';
import { useTheme } from '@/utils/theme';
import { getDateTimeConfig } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import type { Visit } from './types';

/** On the calendar of the place. Guests come late, and stay for a while. */
export function getVisitState({ checkInDate, checkOutDate, date }: Visit, now: number, timezoneId: string) {
  const day = getDateQuerystringFromDate(parseDateToTimestamp(date), timezoneId);
  const today = getDateQuerystringFromDate(now, timezoneId);
  if (checkOutDate || day < today) return 'over';
  // Whoever is there already isn't waited for.
  return day === today && !checkInDate ? 'today' : 'later';
}

interface Props extends Pick<ComponentProps<typeof StyledText>, 'material'> {
  timezoneId: string;
  visit: Visit;
}

/** When a visitor is expected; it stands out while they are still to come today. */
export function VisitDate({ material, timezoneId, visit }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const isToday = getVisitState(visit, useNow(), timezoneId) === 'today';
  return (
    <StyledText
      material={material}
      style={isToday && styles.today}
      styleColor={isToday ? colors.primary : colors.onSurfaceVariant}
    >
      {intl.formatDate(visit.date, getDateTimeConfig(timezoneId))}
    </StyledText>
  );
}

const styles = StyleSheet.create({ today: { fontWeight: '500' } });
