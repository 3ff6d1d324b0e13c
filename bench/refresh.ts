/*
 * Times how long the store takes to accept an answer with one day's bookings while it holds 100
 * days of them. The store is filled once, then the same day is refreshed again and again, first
 * with equal content and after that with new titles. The time of a refresh covers both the
 * dispatch and the selector's next read.
 */
import { createStore } from '@/store/store';
import { getBookingsOfRooms } from '@/suite/rooms/bookings/selectors';
import type { RoomBooking } from '@/suite/rooms/bookings/types';
import { addDays } from '@/utils/dates';
import { convertFromMinToMsec } from '@/utils/units';
import { getMedian, print } from './report';

const bookingsPerDay = 100;
const days = 100;
const organizationRef = 'old-brewery';
const firstDay = new Date(2024, 0, 1);

/** Fresh objects each time, as answers bring them. */
function createDay(day: number, title = 'Meeting'): RoomBooking[] {
  const dayStart = addDays(firstDay, day).getTime();
  // The slots follow each other without a gap: index 99 starts 990 minutes into the day and ends
  // at 1,000, so no booking reaches into the next day.
  return Array.from({ length: bookingsPerDay }, (_, index) => {
    const dateStart = dayStart + convertFromMinToMsec(10 * index);
    return {
      dateEnd: new Date(dateStart + convertFromMinToMsec(10)).toISOString(),
      dateStart: new Date(dateStart).toISOString(),
      id: `${day}-${index}`,
      organizationRef,
      roomRef: `room-${index % 10}`,
      title: `${title} ${index}`,
      userOwner: { id: `user-${index}`, name: 'Mara' },
    };
  });
}

/** A day's calendar asks for its bookings again and again, while the store holds those of many days. */
export function measureRefresh() {
  const store = createStore();
  const roomBookings = Array.from({ length: days }, (_, day) => createDay(day)).flat();
  store.dispatch({ type: 'STORE_RESTORE', payload: { roomBookingsReducers: { roomBookings } } });
  const shownDay = days / 2;
  const meta = {
    endDate: addDays(firstDay, shownDay + 1).getTime(),
    organizationRef,
    startDate: addDays(firstDay, shownDay).getTime(),
  };
  const day = { from: meta.startDate, until: meta.endDate };
  const getShown = () => getBookingsOfRooms(store.getState(), organizationRef, day);

  /** Answers how long it took, and whether the screens that show the bookings have to render again. */
  const refresh = (title?: string) => {
    const payload = { roomBookings: createDay(shownDay, title) };
    // Read before the clock starts, just as the payload is built before it, so neither counts
    // towards the time.
    const shownBefore = getShown();
    const start = performance.now();
    store.dispatch({ type: 'FETCH_ROOM_BOOKINGS_GET_SUCCESS', meta, payload });
    // Compares by identity, not by content. The selector's work is part of the time, because the
    // clock is read again only after it.
    const isRendered = getShown() !== shownBefore;
    return { isRendered, msec: performance.now() - start };
  };

  // Its result is dropped, so what only a first run costs stays out of the figures.
  refresh();
  const unchanged = Array.from({ length: 31 }, () => refresh());
  // Each run needs a title of its own: run 3 brings "Meeting 3 7" where run 2 left "Meeting 2 7".
  const changed = Array.from({ length: 31 }, (_, run) => refresh(`Meeting ${run}`));
  const name = `refresh of ${bookingsPerDay} bookings among ${roomBookings.length}`;
  for (const [kind, runs] of Object.entries({ changed, unchanged })) {
    const times = runs.map(({ msec }) => msec);
    print(`${name}, all ${kind}`, getMedian(times), 'ms');
    print('the slowest of 31', Math.max(...times), 'ms');
    print('of these made screens render again', runs.filter(({ isRendered }) => isRendered).length, 'runs');
  }
}
