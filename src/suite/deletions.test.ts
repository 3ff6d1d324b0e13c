import { createStore, type RootState, type Store } from '@/store/store';
import { createService } from '../../service';
import { createFetch } from '../../service/fetch';
import { fetchCompaniesGet, fetchCompanyDelete } from './community/companies/requests';
import { fetchMembershipRemove, fetchOrganizationMembershipsGet } from './community/requests';
import { fetchBookingAttendeeRemove, fetchBookingDelete, fetchBookingGet } from './rooms/bookings/requests';
import { fetchRoomDelete, fetchRoomsGet } from './rooms/requests';
import { fetchActivityDelete, fetchActivityGet } from './stream/requests';
import { fetchVisitCancel, fetchVisitGet } from './visitors/requests';

const organizationId = 'old-brewery';
const bookingId = 'sample-booking-13';

interface Deletion {
  getHeld: (state: RootState) => readonly { id: number | string }[];
  id: number | string;
  read: (store: Store) => Promise<unknown>;
  remove: (store: Store) => Promise<unknown>;
}

const deletions: Record<string, Deletion> = {
  'a booking': {
    getHeld: ({ roomBookingsReducers }) => roomBookingsReducers.roomBookings,
    id: bookingId,
    read: ({ dispatch }) => dispatch(fetchBookingGet({ bookingId })),
    remove: ({ dispatch }) => dispatch(fetchBookingDelete({ bookingId })),
  },
  'a company': {
    getHeld: ({ companiesReducers }) => companiesReducers.companies,
    id: 'kiln-studio',
    read: ({ dispatch }) => dispatch(fetchCompaniesGet({ organizationRef: organizationId })),
    remove: ({ dispatch }) => dispatch(fetchCompanyDelete({ companyId: 'kiln-studio' })),
  },
  'a member': {
    getHeld: ({ membershipsReducers }) => membershipsReducers.memberships,
    id: 3,
    read: ({ dispatch }) => dispatch(fetchOrganizationMembershipsGet({ organizationId })),
    remove: ({ dispatch }) => dispatch(fetchMembershipRemove({ membershipId: 3 })),
  },
  'a post': {
    getHeld: ({ activitiesReducers }) => activitiesReducers.activities,
    id: 'oranges',
    read: ({ dispatch }) => dispatch(fetchActivityGet({ activityId: 'oranges' })),
    remove: ({ dispatch }) => dispatch(fetchActivityDelete({ activityId: 'oranges' })),
  },
  'a room': {
    getHeld: ({ roomsReducers }) => roomsReducers.rooms,
    id: 'linden-room',
    read: ({ dispatch }) => dispatch(fetchRoomsGet({ organizationId })),
    remove: ({ dispatch }) => dispatch(fetchRoomDelete({ roomId: 'linden-room' })),
  },
  'a visit': {
    getHeld: ({ visitsReducers }) => visitsReducers.visits,
    id: 'sample-visit-1',
    read: ({ dispatch }) => dispatch(fetchVisitGet({ visitId: 'sample-visit-1' })),
    remove: ({ dispatch }) => dispatch(fetchVisitCancel({ visitId: 'sample-visit-1' })),
  },
};

/** The answer to the next deletion gets lost. */
function openShaky() {
  const send = createFetch(createService(), { userRef: 'nora' });
  let isShaky = true;
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    const answer = await send(url, init);
    if (!isShaky || init.method !== 'DELETE') return answer;
    isShaky = false;
    throw new TypeError('offline');
  }) as typeof fetch;
  return createStore();
}

test.each(Object.entries(deletions))(
  '%s that went with a lost answer can be deleted again, and leaves',
  async (_name, deletion) => {
    const { getHeld, id, read, remove } = deletion;
    const store = openShaky();
    const isHeld = () => getHeld(store.getState()).some((record) => record.id === id);
    await read(store);
    await expect(remove(store)).rejects.toMatchObject({ type: 'EXCEPTION_NO_INTERNET' });
    expect(isHeld()).toBe(true);
    await remove(store);
    expect(isHeld()).toBe(false);
  },
);

test('an invitee who has gone already takes no booking along', async () => {
  const store = openShaky();
  const { roomBooking } = await store.dispatch(fetchBookingGet({ bookingId }));
  const [gone, ...others] = roomBooking.attendees ?? [];
  const remove = () =>
    store.dispatch(fetchBookingAttendeeRemove({ attendeeId: gone?.id ?? '', roomBookingId: bookingId }));
  await expect(remove()).rejects.toMatchObject({ type: 'EXCEPTION_NO_INTERNET' });
  await remove();
  const getBooking = () => store.getState().roomBookingsReducers.roomBookings[0];
  expect(getBooking()?.attendees).toEqual(others);
});
