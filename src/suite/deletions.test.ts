/*
 * Checks that a deleted record also leaves the store, and that a deletion whose answer got lost
 * can be repeated. A real store talks to a service created for each test through a replaced
 * `fetch`, so requests, service and reducers run together. One table pairs each kind of record
 * with the request that loads it and the one that removes it, and two parametrised tests run
 * through it. A last test covers an invitee, who is nested in a booking and so can't be found by
 * the search for records. Each test sets the global `fetch` before its first request, so none
 * leans on the one before.
 */
import { createStore, type RootState, type Thunk } from '@/store/store';
import whiteLabel from '../../config/white-label.json';
import { createService } from '../../service';
import { createFetch } from '../../service/fetch';
import {
  fetchBenefitCategoriesGet,
  fetchBenefitCategoryDelete,
  fetchBenefitDelete,
  fetchBenefitGet,
} from './benefits/requests';
import { fetchBillDelete, fetchBillItemsGet } from './bills/requests';
import { fetchCompaniesGet, fetchCompanyDelete } from './community/companies/requests';
import {
  fetchMembershipRemove,
  fetchMembershipRequestApprove,
  fetchMembershipRequestReject,
  fetchMembershipRequestsGet,
  fetchOrganizationMembershipsGet,
} from './community/requests';
import { fetchCreditOptionDelete, fetchCreditOptionsGet } from './credits/requests';
import { fetchDeskBookingDelete, fetchDeskBookingGet } from './desks/bookings/requests';
import { fetchDeskDelete, fetchDeskGet } from './desks/requests';
import { fetchEventDelete, fetchEventGet, fetchEventUserDelete, fetchEventUserGet } from './events/requests';
import { fetchGuideDelete, fetchGuideGet } from './information/guides/requests';
import { fetchPlanDelete, fetchPlansGet } from './plans/requests';
import { fetchBookingAttendeeRemove, fetchBookingDelete, fetchBookingGet } from './rooms/bookings/requests';
import { fetchRoomDelete, fetchRoomsGet } from './rooms/requests';
import {
  fetchServiceCategoriesGet,
  fetchServiceCategoryDelete,
  fetchServiceDelete,
  fetchServiceGet,
} from './services/requests';
import { fetchActivityDelete, fetchActivityGet } from './stream/requests';
import {
  fetchVisitCancel,
  fetchVisitGet,
  fetchVisitRequestApprove,
  fetchVisitRequestReject,
  fetchVisitRequestsAllGet,
} from './visitors/requests';

/**
 * The categories of benefits and products are read by network, not by location.
 */
const { networkId: networkRef } = whiteLabel.config;
const organizationId = 'old-brewery';
const bookingId = 'sample-booking-13';

/** What is read, then taken away; both ask for the same. */
type Ending = [id: number | string, read: Thunk<Promise<unknown>>, remove: Thunk<Promise<unknown>>];

/**
 * The keys are the start of a test's name, which explains the trailing commas: "a request to join,
 * approved, leaves the list". Requests are answered in two ways, and both must take them out of
 * the list. The thunks are built once and dispatched in both tests, each time on a new store. The
 * member's id is the number 3 because ids are compared with `===`, so '3' would not be found.
 */
const endings: Record<string, Ending> = {
  'a benefit': ['climbing', fetchBenefitGet({ benefitId: 'climbing' }), fetchBenefitDelete({ benefitId: 'climbing' })],
  'a bill': ['7-1', fetchBillItemsGet({ billId: '7-1' }), fetchBillDelete({ billId: '7-1' })],
  'a booking': [bookingId, fetchBookingGet({ bookingId }), fetchBookingDelete({ bookingId })],
  'a category of benefits': [
    'tools',
    fetchBenefitCategoriesGet({ networkRef }),
    fetchBenefitCategoryDelete({ benefitCategoryId: 'tools' }),
  ],
  'a category of products': [
    'food',
    fetchServiceCategoriesGet({ networkRef }),
    fetchServiceCategoryDelete({ serviceCategoryId: 'food' }),
  ],
  'a company': [
    'kiln-studio',
    fetchCompaniesGet({ organizationRef: organizationId }),
    fetchCompanyDelete({ companyId: 'kiln-studio' }),
  ],
  'a desk': ['hall-table', fetchDeskGet({ deskId: 'hall-table' }), fetchDeskDelete({ deskId: 'hall-table' })],
  'a guide': ['coffee', fetchGuideGet({ guideId: 'coffee' }), fetchGuideDelete({ guideId: 'coffee' })],
  'a member': [3, fetchOrganizationMembershipsGet({ organizationId }), fetchMembershipRemove({ membershipId: 3 })],
  'a package of credits': [
    'old-brewery-10',
    fetchCreditOptionsGet({ organizationId }),
    fetchCreditOptionDelete({ creditOptionId: 'old-brewery-10' }),
  ],
  'a plan': [
    'old-brewery-night-owl',
    fetchPlansGet({ organizationId }),
    fetchPlanDelete({ planId: 'old-brewery-night-owl' }),
  ],
  'a post': ['oranges', fetchActivityGet({ activityId: 'oranges' }), fetchActivityDelete({ activityId: 'oranges' })],
  'a product': [
    'coffee-pass',
    fetchServiceGet({ serviceId: 'coffee-pass' }),
    fetchServiceDelete({ serviceId: 'coffee-pass' }),
  ],
  'a request to join, approved,': [
    'request-of-daan',
    fetchMembershipRequestsGet({ organizationId }),
    fetchMembershipRequestApprove({ membershipRequestId: 'request-of-daan' }),
  ],
  'a request to join, rejected,': [
    'request-of-daan',
    fetchMembershipRequestsGet({ organizationId }),
    fetchMembershipRequestReject({ membershipRequestId: 'request-of-daan' }),
  ],
  'a room': ['linden-room', fetchRoomsGet({ organizationId }), fetchRoomDelete({ roomId: 'linden-room' })],
  'a seat’s booking': [
    'sample-desk-booking-7',
    fetchDeskBookingGet({ deskBookingId: 'sample-desk-booking-7' }),
    fetchDeskBookingDelete({ deskBookingId: 'sample-desk-booking-7' }),
  ],
  'a ticket': [
    'leo-at-soup-evening',
    fetchEventUserGet({ eventUserId: 'leo-at-soup-evening' }),
    fetchEventUserDelete({ eventUserId: 'leo-at-soup-evening' }),
  ],
  'a visit': [
    'sample-visit-1',
    fetchVisitGet({ visitId: 'sample-visit-1' }),
    fetchVisitCancel({ visitId: 'sample-visit-1' }),
  ],
  'a visitor’s request, approved,': [
    'request-of-hugo',
    fetchVisitRequestsAllGet({ organizationId }),
    fetchVisitRequestApprove({ visitRequestId: 'request-of-hugo' }),
  ],
  'a visitor’s request, rejected,': [
    'request-of-hugo',
    fetchVisitRequestsAllGet({ organizationId }),
    fetchVisitRequestReject({ visitRequestId: 'request-of-hugo' }),
  ],
  'an event': [
    'pricing-talk',
    fetchEventGet({ eventId: 'pricing-talk' }),
    fetchEventDelete({ eventId: 'pricing-talk' }),
  ],
};

/** The answer to the next change gets lost. */
function openShaky() {
  // One service lives as long as this `fetch`, so the repeated deletion meets the state that the
  // first one left behind.
  const send = createFetch(createService(), { userRef: 'nora' });
  let isShaky = true;
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    // The service handles the request before the failure is raised. Thrown any earlier, the error
    // would leave the record in place, and the second attempt would be an ordinary first deletion.
    const answer = await send(url, init);
    // Reads pass through without using up the failure, so a test can load its record first and
    // still lose the answer to its first change.
    if (!isShaky || init.method === 'GET') return answer;
    // Cleared before the throw, so that just one change is lost and the repeat gets its answer.
    isShaky = false;
    // `fetch` itself rejects with a TypeError when the network fails; the tests expect the store
    // to turn it into `EXCEPTION_NO_INTERNET`.
    throw new TypeError('offline');
  }) as typeof fetch;
  return createStore();
}

/**
 * Searches the arrays directly inside every slice, so a row needn't say where its records are
 * kept. It doesn't look inside records, and `record?.id` gets past null entries.
 */
const getIsHeld = (state: RootState, id: number | string) =>
  Object.values(state)
    .flatMap((slice) => Object.values(slice))
    .some((list) => Array.isArray(list) && list.some((record) => record?.id === id));

test.each(Object.entries(endings))('%s leaves the list', async (_, [id, read, remove]) => {
  globalThis.fetch = createFetch(createService(), { userRef: 'nora' }) as typeof fetch;
  const store = createStore();
  await store.dispatch(read);
  // Without this check a wrong id would pass the test, as a record that was never loaded is also
  // absent at the end.
  expect(getIsHeld(store.getState(), id)).toBe(true);
  await store.dispatch(remove);
  expect(getIsHeld(store.getState(), id)).toBe(false);
});

test.each(Object.entries(endings))(
  '%s that went with a lost answer can be deleted again, and leaves',
  async (_, [id, read, remove]) => {
    const store = openShaky();
    await store.dispatch(read);
    await expect(store.dispatch(remove)).rejects.toMatchObject({ type: 'EXCEPTION_NO_INTERNET' });
    // A failed deletion must leave the record where it is: from here, a lost answer can't be told
    // from a request that never arrived.
    expect(getIsHeld(store.getState(), id)).toBe(true);
    // The service no longer has the record, yet this must resolve and clear it from the store; a
    // rejection would fail the test here.
    await store.dispatch(remove);
    expect(getIsHeld(store.getState(), id)).toBe(false);
  },
);

test('an invitee who has gone already takes no booking along', async () => {
  const store = openShaky();
  const { roomBooking } = await store.dispatch(fetchBookingGet({ bookingId }));
  // The first invitee is the one removed; the rest are kept as the list expected at the end.
  const [gone, ...others] = roomBooking.attendees ?? [];
  const remove = () =>
    store.dispatch(fetchBookingAttendeeRemove({ attendeeId: gone?.id ?? '', roomBookingId: bookingId }));
  await expect(remove()).rejects.toMatchObject({ type: 'EXCEPTION_NO_INTERNET' });
  // The invitee is already gone from the service, while the booking is still there. The repeat
  // must take out the invitee alone.
  await remove();
  const getBooking = () => store.getState().roomBookingsReducers.roomBookings[0];
  // If the booking had left the store too, this would be undefined and not equal the remaining
  // invitees.
  expect(getBooking()?.attendees).toEqual(others);
});
