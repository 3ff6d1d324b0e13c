import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { StyledText } from '../../components/texts/StyledText';
import { getDateObjectFromDate, parseDateToTimestamp } from '../../utils/dates';
import { useTheme } from '../../utils/theme';
import { getDateTimeConfig } from '../../utils/time-formats';
import { useNow } from '../../utils/useNow';
import type { Visit } from './types';

/** On the calendar of the place. */
export function getVisitState({ checkInDate, date }: Visit, now: number, timezoneId: string) {
  if (checkInDate || parseDateToTimestamp(date) < now) return 'over';
  const getDay = (instant: number) => Object.values(getDateObjectFromDate(instant, timezoneId)).join();
  return getDay(parseDateToTimestamp(date)) === getDay(now) ? 'today' : 'later';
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
      numberOfLines={1}
      style={isToday && styles.today}
      styleColor={isToday ? colors.primary : colors.onSurfaceVariant}
    >
      {intl.formatDate(visit.date, getDateTimeConfig(timezoneId))}
    </StyledText>
  );
}

const styles = StyleSheet.create({ today: { fontWeight: '500' } });
