import { getDateComparison } from '@/utils/dates';
import type { RoomBooking, RoomBookingsScope } from './types';

/** For thousands of them. A booking that ends where the range starts, or starts where it ends, lies outside. */
export function getIsInRange({ endDate, startDate }: Pick<RoomBookingsScope, 'endDate' | 'startDate'>) {
  const compareWithEnd = endDate === undefined ? () => -1 : getDateComparison(endDate);
  const compareWithStart = startDate === undefined ? () => 1 : getDateComparison(startDate);
  return ({ dateEnd, dateStart }: RoomBooking) => compareWithEnd(dateStart) < 0 && compareWithStart(dateEnd) > 0;
}
