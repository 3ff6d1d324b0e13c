/*
 * Checks that a record is made once even if the answer to its request gets lost, comes late or
 * comes twice. The table `creations` holds one way to make a record per kind of request, and most
 * tests run through the whole table or pick names from it. A test takes a train, which stands for
 * the connection and counts in `made` what the service has created, then opens a store and sends.
 * Some tests also put their own fetch over the train's, so takeTrain has to run first.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { waitFor } from '@testing-library/react-native';
import { settleLost } from '@/store/creations/lost-answers';
import type { Store } from '@/store/store';
import { lookAround, newEmail, openStore, takeTrain } from '@/test/train';
import { convertFromDaysToMsec, convertFromMinToMsec, convertFromSecToMsec } from '@/utils/units';
import { fetchSettingsEmailCreate } from './account/requests';
import { fetchBenefitApply, fetchBenefitCategoryCreate, fetchBenefitCreate } from './benefits/requests';
import { fetchBillCreate, fetchBillItemCreate, fetchBillPay } from './bills/requests';
import { fetchCompanyCreate, fetchCompanyPlanAssign } from './community/companies/requests';
import { fetchMembershipInvite, fetchMembershipPlanAssign, fetchMembershipRequestCreate } from './community/requests';
import { fetchCreditOptionCreate, fetchTransactionCreditsCreate } from './credits/requests';
import { fetchDeskBookingCreate } from './desks/bookings/requests';
import { fetchDeskCreate, fetchDesksGet } from './desks/requests';
import { fetchEventCreate, fetchEventUserCheckIn, fetchEventUserCreate } from './events/requests';
import { fetchGuideCreate } from './information/guides/requests';
import { fetchOrganizationCreate } from './organizations/requests';
import { fetchAltCurrencyCreate } from './payments/alt-currencies/requests';
import { fetchPlanCreate } from './plans/requests';
import type { PlanAssignment } from './plans/types';
import { fetchBookingCreate } from './rooms/bookings/requests';
import { fetchRoomCreate } from './rooms/requests';
import { fetchServiceApplicationCreate, fetchServiceCategoryCreate, fetchServiceCreate } from './services/requests';
import { fetchActivityCreate, fetchActivityReactionAdd, fetchStreamReactionAdd } from './stream/requests';
import { fetchTicketCommentCreate, fetchTicketCreate } from './support/requests';
import { fetchVisitRequestCreate } from './visitors/reception/requests';
import { fetchVisitCreate } from './visitors/requests';

/** All stores are windows of one browser. */
jest.mock('@/platform/other-windows', () => {
  // The list stands inside the factory because Jest lifts jest.mock above the imports, where the
  // file's own constants aren't set yet. Nothing takes an entry out again, so windows of earlier
  // tests go on being told.
  const windows: ((message: string) => void)[] = [];
  const joinOtherWindows = (onTold: (message: string) => void) => {
    windows.push(onTold);
    return (message: string) => {
      // A window doesn't hear its own message, just those of the others.
      for (const tell of windows) if (tell !== onTold) tell(message);
    };
  };
  return { joinOtherWindows };
});

const organizationRef = 'old-brewery';
const networkRef = '6f1d3a52-8f0b-4a4e-9c58-2d6a1b7e4c10';
/** A day on which nobody has booked anything. */
const date = new Date(Date.now() + convertFromDaysToMsec(60)).toISOString().slice(0, 10);
/**
 * Milliseconds in UTC. The hour goes in without padding, so it needs two digits: at(9) would give
 * T9:00:00Z, which isn't the ISO form.
 */
const at = (hour: number) => Date.parse(`${date}T${hour}:00:00Z`);
const visitor = { visitorEmail: 'ida@guest.example', visitorName: 'Ida' };
const membershipId = '1';
const byCredits = { paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL' } as const;
const credits = { amount: 5, description: 'Thanks', organizationRef };
const offer = { title: 'Lamp Repair' };
/**
 * Shared by companyPlan and membershipPlan. The start date is read once, when the file loads, so a
 * second try sends the same one as the first.
 */
const plan: PlanAssignment = {
  planAddons: [{ amount: 5, id: 'locker', title: 'Locker' }],
  planCredits: 10,
  planDateStart: new Date().toISOString(),
  planPeriod: 'MONTH',
  planPrice: 9,
  planRef: null,
  planRepeat: 'PLAN_REPEAT_FOREVER',
  planTitle: 'Two Desks',
};

/** Each makes another record, as somebody who types the same once more does. */
const creations: Record<string, (store: Store) => Promise<unknown>> = {
  activity: ({ dispatch }) => dispatch(fetchActivityCreate({ activity: { organizationRef, text: 'Cake!' } })),
  altCurrency: ({ dispatch }) =>
    dispatch(fetchAltCurrencyCreate({ altCurrency: { currencyCode: 'SEK', exchangeRate: 11, organizationRef } })),
  benefit: ({ dispatch }) =>
    dispatch(
      fetchBenefitCreate({
        benefit: { ...offer, applicationType: 'APPLICATION_TYPE_NONE', benefitCategoryRef: 'neighbours' },
      }),
    ),
  benefitApplication: ({ dispatch }) =>
    dispatch(fetchBenefitApply({ benefitId: 'climbing', userBenefitApplication: { comment: '', organizationRef } })),
  benefitCategory: ({ dispatch }) =>
    dispatch(fetchBenefitCategoryCreate({ benefitCategory: { networkRef, title: 'Repairs' } })),
  bill: ({ dispatch }) => dispatch(fetchBillCreate({ bill: { companyRef: 'kiln-studio' } })),
  billItem: ({ dispatch }) =>
    dispatch(
      fetchBillItemCreate({
        billItem: {
          amount: 4,
          billRef: 'kiln-studio-0',
          currencyCode: 'EUR',
          description: 'Keys',
          quantity: 1,
          type: 'BILL_ITEM_TYPE_CUSTOM',
        },
      }),
    ),
  billPayment: ({ dispatch }) =>
    dispatch(
      fetchBillPay({
        billId: 'kiln-studio-1',
        paymentMethodId: 'amex-of-kiln-studio',
        paymentType: 'PAYMENT_TYPE_STRIPE_CARD',
      }),
    ),
  checkIn: ({ dispatch }) => dispatch(fetchEventUserCheckIn({ eventUserId: 'mei-at-pricing-talk' })),
  comment: ({ dispatch }) =>
    dispatch(
      fetchActivityReactionAdd({
        activityId: 'oranges',
        reaction: { activityRef: 'oranges', data: { text: 'Lovely' }, type: 'comment' },
      }),
    ),
  // Called without dispatch, as visitRequest is too, so the store that the tests pass in plays no
  // part in it.
  commentLike: () =>
    fetchStreamReactionAdd({
      reaction: { activityRef: 'oranges', data: {}, parentReactionRef: 'oranges-comment-1', type: 'like' },
    }),
  company: ({ dispatch }) => dispatch(fetchCompanyCreate({ company: { organizationRef, title: 'Fern & Sons' } })),
  companyCredits: ({ dispatch }) =>
    dispatch(
      fetchTransactionCreditsCreate({
        transactionCredits: {
          ...credits,
          companyRef: 'kiln-studio',
          type: 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT',
        },
      }),
    ),
  companyPlan: ({ dispatch }) => dispatch(fetchCompanyPlanAssign({ ...plan, companyId: 'kiln-studio' })),
  creditOption: ({ dispatch }) =>
    dispatch(fetchCreditOptionCreate({ creditOption: { amount: 7, organizationRef, price: 70 } })),
  desk: ({ dispatch }) =>
    dispatch(fetchDeskCreate({ desk: { organizationRef, seats: [{ id: 'seat' }], title: 'By the Door' } })),
  // The desks are fetched anew with each try, so without a connection a try can end before the
  // booking is even sent.
  deskBooking: async ({ dispatch }) => {
    await dispatch(fetchDesksGet({ organizationId: organizationRef }));
    const deskBooking = { date, deskRef: 'corner-desk', seats: [{ id: 'corner-desk-1', number: 1 }] };
    return dispatch(
      fetchDeskBookingCreate({
        deskBooking: { ...deskBooking, paymentType: 'PAYMENT_TYPE_FREE', userRefOwner: 'nora' },
      }),
    );
  },
  email: async ({ dispatch }) =>
    dispatch(fetchSettingsEmailCreate({ code: await newEmail.code, email: newEmail.address })),
  event: ({ dispatch }) =>
    dispatch(
      fetchEventCreate({
        event: {
          applicationType: 'none',
          currencyCode: 'EUR',
          endDate: new Date(at(12)).toISOString(),
          networkRef,
          startDate: new Date(at(11)).toISOString(),
          timezoneId: 'Europe/Berlin',
          title: 'Long Breakfast',
        },
      }),
    ),
  eventUser: ({ dispatch }) =>
    dispatch(
      fetchEventUserCreate({
        eventUser: { eventRef: 'breakfast', paymentType: 'PAYMENT_TYPE_FREE', role: 'EVENT_ROLE_TYPE_ATTENDEE' },
        organizationId: organizationRef,
      }),
    ),
  guide: ({ dispatch }) =>
    dispatch(fetchGuideCreate({ guide: { description: 'Twice left.', media: [], organizationRef, title: 'Locks' } })),
  // The address has capitals here and none in membershipRequest, so the tests below run with both
  // spellings.
  invitation: ({ dispatch }) =>
    dispatch(
      fetchMembershipInvite({
        membership: { organizationRef, roleType: 'MEMBER_ROLE_TYPE' },
        user: { email: 'Ida@Guest.example', name: 'Ida' },
      }),
    ),
  like: ({ dispatch }) =>
    dispatch(
      fetchActivityReactionAdd({
        activityId: 'oranges',
        reaction: { activityRef: 'oranges', data: {}, type: 'like' },
      }),
    ),
  memberCredits: ({ dispatch }) =>
    dispatch(
      fetchTransactionCreditsCreate({
        transactionCredits: {
          ...credits,
          membershipRefOwner: 2,
          type: 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT',
        },
      }),
    ),
  membershipPlan: ({ dispatch }) => dispatch(fetchMembershipPlanAssign({ ...plan, membershipId: 2 })),
  membershipRequest: ({ dispatch }) =>
    dispatch(
      fetchMembershipRequestCreate({
        membershipRequest: { companyRef: 'kiln-studio', organizationRef },
        user: { email: 'ida@guest.example', name: 'Ida' },
      }),
    ),
  // The cast lets an organization through with just these two fields, which the type check would
  // otherwise refuse.
  organization: ({ dispatch }) =>
    dispatch(fetchOrganizationCreate({ organization: { networkRef, title: 'Mill' } as never })),
  plan: ({ dispatch }) =>
    dispatch(fetchPlanCreate({ plan: { credits: 0, organizationRef, period: 'MONTH', price: 50, title: 'Mornings' } })),
  room: ({ dispatch }) =>
    dispatch(fetchRoomCreate({ room: { bookingStepMinutes: 15, organizationRef, title: 'Attic' } as never })),
  // The id is drawn anew at each call, so a second try for the same room and hour can't be
  // recognized by its id.
  roomBooking: ({ dispatch }) =>
    dispatch(
      fetchBookingCreate({
        booking: {
          ...byCredits,
          attendees: [],
          dateEnd: at(11),
          dateStart: at(10),
          id: `booking-${Math.random()}`,
          memo: '',
          roomRef: 'linden-room',
          title: '',
          userRefOwner: 'nora',
        },
        membershipId,
      }),
    ),
  service: ({ dispatch }) =>
    dispatch(
      fetchServiceCreate({
        service: {
          ...offer,
          applicationType: 'SERVICE_APPLICATION_TYPE_NONE',
          currencyCode: 'EUR',
          options: [],
          serviceCategoryRef: 'food',
        },
      }),
    ),
  serviceApplication: ({ dispatch }) =>
    dispatch(
      fetchServiceApplicationCreate({
        serviceApplication: {
          comment: '',
          organizationRef,
          paymentType: 'PAYMENT_TYPE_FREE',
          quantity: 1,
          serviceOptionRef: null,
          serviceRef: 'coffee-pass',
        },
      }),
    ),
  serviceCategory: ({ dispatch }) =>
    dispatch(fetchServiceCategoryCreate({ serviceCategory: { networkRef, title: 'Repairs' } })),
  ticket: ({ dispatch }) =>
    dispatch(fetchTicketCreate({ ticket: { description: 'It drips.', organizationRef, type: 'other' } })),
  ticketComment: ({ dispatch }) =>
    dispatch(fetchTicketCommentCreate({ ticketActivity: { text: 'Still there', ticketRef: 'ticket-130' } })),
  visit: ({ dispatch }) =>
    dispatch(
      fetchVisitCreate({ visit: { ...visitor, comment: '', date: new Date(at(10)).toISOString(), organizationRef } }),
    ),
  visitRequest: () => fetchVisitRequestCreate({ visitRequest: { ...visitor, organizationRef, userRefHost: 'leo' } }),
};

/**
 * Paths count from this folder, as those that readdirSync returns below do.
 */
const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');
/** The requests that make something, with the files that they stand in. */
const made = readdirSync(__dirname, { encoding: 'utf8', recursive: true })
  .filter((file) => file.endsWith('requests.ts'))
  .flatMap((file) =>
    Array.from(read(file).matchAll(/creates: \{\s*(?:\.\.\.creates, )?name: '(\w+)'/g), ([, name]) => ({ file, name })),
  );

// A new request with `creates` needs an entry of the same name in `creations`. The names are read
// from the source text, so they have to stand right after `creates: {`, or after `...creates, `,
// in single quotes. Sorting makes the order irrelevant, but a name that stands in two places
// counts twice and fails.
test('every request that makes something is tried here', () => {
  expect(made.map(({ name }) => name).sort()).toEqual(Object.keys(creations).sort());
});

// For community/companies/requests.ts the area is `community`, and its area.ts has to contain
// import('./companies/requests'). Splitting by `sep` and joining with a slash gives the same text
// on Windows.
test('each area names the files of such requests, for what is settled before any of its pages opens', () => {
  const unnamed = made.filter(({ file }) => {
    const [area = '', ...path] = file.split(sep);
    return !read(join(area, 'area.ts')).includes(`import('./${path.join('/').replace(/\.ts$/, '')}')`);
  });
  expect(unnamed).toEqual([]);
});

/**
 * What a try is rejected with when there is no connection. toMatchObject compares the type alone,
 * so the error may carry more fields.
 */
const offline = { type: 'EXCEPTION_NO_INTERNET' };

test.each(Object.entries(creations))('%s is made once when its answer gets lost', async (_name, create) => {
  const train = takeTrain();
  const store = openStore();
  // The next creation still reaches the service, but its answer is lost. After that the train is
  // in the tunnel, and requests fail until isInTunnel is set to false.
  train.isNearTunnel = true;
  await expect(create(store)).rejects.toMatchObject(offline);
  // The second try fails as well, and must not make the store forget the first one.
  await expect(create(store)).rejects.toMatchObject(offline);
  train.isInTunnel = false;
  await create(store);
  // The third try ends well although nothing new is made, and no attempt is left open. Both values
  // stand in one array, so a failure shows them together.
  expect([train.made, store.getState().attemptsReducers.attempts]).toEqual([1, []]);
});

test.each(Object.entries(creations))('%s is found after a relaunch', async (name, create) => {
  const train = takeTrain();
  train.isNearTunnel = true;
  const store = openStore();
  await expect(create(store)).rejects.toMatchObject(offline);
  train.isInTunnel = false;
  // The relaunch is a second store that starts from the first one's state as JSON, so whatever is
  // needed to find the record has to survive being written as text.
  const next = openStore({ saved: JSON.stringify(store.getState()) });
  const labels = await lookAround(next);
  // The pattern ignores case, so `like` covers commentLike too. Those five kinds yield no label;
  // the others yield one. Nothing is sent again in either case, so `made` stays at 1.
  expect([labels.length, train.made]).toEqual([/checkIn|email|like|visitRequest/i.test(name) ? 0 : 1, 1]);
  // What has been found once isn't reported a second time.
  expect(await lookAround(next)).toEqual([]);
});

test('what was made is told while the service is silent on something else, but not after a sign-out', async () => {
  const train = takeTrain();
  const store = openStore();
  // Leaves two open attempts in one store. isNearTunnel is set again for the second, because it
  // has to get through before its answer is lost.
  for (const name of ['memberCredits', 'ticket']) {
    train.isNearTunnel = true;
    await expect(creations[name]?.(store)).rejects.toMatchObject(offline);
    train.isInTunnel = false;
  }
  const reach = globalThis.fetch;
  // A placeholder for the type checker. The promise's function runs at once, so `answer` is the
  // real resolve before anything calls it.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    // Holds back just the requests about tickets. Those about the credits pass, so one attempt can
    // be settled while the other still waits.
    if (url.includes('tickets')) await isAnswered;
    return reach(url, init);
  }) as typeof fetch;
  const tell = jest.fn();
  // Kept without await: it can't finish before answer() is called further down.
  const isSettled = store.dispatch(settleLost(tell));
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  // The sign-out has to come before answer(), so that the ticket's result arrives when nobody is
  // signed in. The count then stays at 1.
  store.dispatch({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS', meta: undefined, payload: undefined });
  answer();
  await isSettled;
  expect(tell).toHaveBeenCalledTimes(1);
});

test('what goes well asks the service for nothing else', async () => {
  // Date.now stands still a minute ahead of the real time, so a single request has to do even with
  // a clock that is off.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + convertFromMinToMsec(1));
  takeTrain();
  // The spy passes calls on to the train's fetch and counts them. One call means that there was no
  // look-up before or after the creation.
  const send = jest.spyOn(globalThis, 'fetch');
  await creations.comment?.(openStore());
  expect(send).toHaveBeenCalledTimes(1);
  clock.mockRestore();
});

test.each(['comment', 'companyCredits', 'serviceApplication', 'ticketComment'])(
  '%s that is sent again right after the first, and on purpose, isn’t taken for it',
  async (name) => {
    jest.useFakeTimers({ now: Date.now() });
    const train = takeTrain();
    const reach = globalThis.fetch;
    const store = openStore();
    const create = () => creations[name]?.(store);
    await create();
    // A POST fails here before it reaches the service, while look-ups still work. TypeError is
    // what fetch throws when the network fails.
    globalThis.fetch = (async (url: string, init: RequestInit) => {
      if (init.method !== 'POST') return reach(url, init);
      throw new TypeError('offline');
    }) as typeof fetch;
    await expect(create()).rejects.toMatchObject(offline);
    globalThis.fetch = reach;
    // Not awaited yet: under fake timers the waits inside the retry end when the clock is moved,
    // so awaiting it first would hang.
    const again = create();
    await jest.advanceTimersByTimeAsync(convertFromSecToMsec(12));
    await again;
    // The first and the third try count; the second never arrived. Had the first record been taken
    // for the second try's, this would be 1.
    expect(train.made).toBe(2);
    jest.useRealTimers();
  },
);

test('of two photos that are sent at once, one that never arrives isn’t taken for the other', async () => {
  const train = takeTrain();
  const reach = globalThis.fetch;
  const { dispatch } = openStore();
  const sent: unknown[] = [];
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    // push returns the new length: the first POST gives 1 and passes, the second gives 2 and
    // fails. Requests of other kinds aren't counted, because the method is checked first.
    if (init.method === 'POST' && sent.push(init.body) === 2) throw new TypeError('offline');
    return reach(url, init);
  }) as typeof fetch;
  // Both are dispatched before either is awaited, so they are under way together.
  const photos = ['cup', 'tap'].map((mediaKey) =>
    dispatch(fetchTicketCommentCreate({ ticketActivity: { mediaKey, text: null, ticketRef: 'ticket-130' } })),
  );
  // allSettled keeps the order of `photos` and waits for both, where Promise.all would reject at
  // the first failure.
  const [first, second] = await Promise.allSettled(photos);
  expect([first?.status, second?.status, train.made]).toEqual(['fulfilled', 'rejected', 1]);
});

test.each(Object.entries(creations))('%s that the network has sent twice isn’t refused', async (_name, create) => {
  takeTrain();
  const reach = globalThis.fetch;
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    // The same POST goes out twice, and the caller sees the answer to the second, when the record
    // exists already.
    if (init.method === 'POST') await reach(url, init);
    return reach(url, init);
  }) as typeof fetch;
  // Needs no expect: if the second answer is treated as a refusal, the promise rejects and the
  // test fails.
  await create(openStore());
});

test('a member who was there before can’t be invited, and their company can’t ask for it', async () => {
  takeTrain();
  const { dispatch } = openStore();
  const user = { email: 'Leo@fernhill.example', name: 'Leo' };
  const membership = { organizationRef, roleType: 'MEMBER_ROLE_TYPE' } as const;
  const membershipRequest = { companyRef: 'kiln-studio', organizationRef };
  // Nothing was lost before these two requests, so the refusal has to reach the caller and not
  // pass for an own earlier success.
  const refusal = { type: 'EXCEPTION_MEMBERSHIP_ALREADY_EXISTS' };
  await expect(dispatch(fetchMembershipInvite({ membership, user }))).rejects.toMatchObject(refusal);
  await expect(dispatch(fetchMembershipRequestCreate({ membershipRequest, user }))).rejects.toMatchObject(refusal);
});

test('an invitation that never arrived isn’t taken for somebody else’s in another role', async () => {
  const train = takeTrain();
  const store = openStore();
  const user = { email: 'ida@guest.example', name: 'Ida' };
  const invite = (roleType: 'ADMIN_ROLE_TYPE' | 'MEMBER_ROLE_TYPE') => ({
    membership: { organizationRef, roleType },
    user,
  });
  // Straight into the tunnel, so unlike with isNearTunnel the request doesn't arrive and nothing
  // is made.
  train.isInTunnel = true;
  await expect(store.dispatch(fetchMembershipInvite(invite('ADMIN_ROLE_TYPE')))).rejects.toMatchObject(offline);
  train.isInTunnel = false;
  const headers = { 'content-type': 'application/json' };
  // Sent past the store, as if by somebody else, so the store knows of no attempt with this role.
  await fetch('/memberships/v1.3', { body: JSON.stringify(invite('MEMBER_ROLE_TYPE')), headers, method: 'POST' });
  // The address matches the open attempt, but the role is MEMBER_ROLE_TYPE and not
  // ADMIN_ROLE_TYPE. Taking it for the lost one would report an administrator who is just a
  // member.
  await expect(store.dispatch(fetchMembershipInvite(invite('ADMIN_ROLE_TYPE')))).rejects.toMatchObject({
    type: 'EXCEPTION_MEMBERSHIP_ALREADY_EXISTS',
  });
});

test.each(['comment', 'memberCredits', 'roomBooking'])(
  '%s is made once when the answer gets lost in one window and the next tap follows in another',
  async (name) => {
    const train = takeTrain();
    // Both stores hear each other through the mock at the top, as two windows do.
    const here = openStore();
    const there = openStore();
    train.isNearTunnel = true;
    await expect(creations[name]?.(here)).rejects.toMatchObject(offline);
    train.isInTunnel = false;
    await creations[name]?.(there);
    // Checks the first window's attempts, not the second's: it has to learn that the other one has
    // settled the matter.
    expect([train.made, here.getState().attemptsReducers.attempts]).toEqual([1, []]);
  },
);

test('nothing is made twice when the device’s clock is set between two taps', async () => {
  const train = takeTrain();
  const reach = globalThis.fetch;
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    const answer = await reach(url, init);
    // `new Date()` doesn't go through the mocked Date.now, so the service's header tells the real
    // time while the device's clock is wrong.
    answer.headers.set('date', new Date().toUTCString());
    return answer;
  }) as typeof fetch;
  const store = openStore();
  // Taken before the spy is set; calling Date.now inside the mock would make it call itself.
  const getTime = Date.now;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => getTime() + convertFromMinToMsec(10));
  // Gives the store an answer with the service's time before anything is created under the wrong
  // clock.
  await store.dispatch(fetchDesksGet({ organizationId: organizationRef }));
  train.isNearTunnel = true;
  await expect(creations.comment?.(store)).rejects.toMatchObject(offline);
  // The clock falls back ten minutes, so by the device's time the next tap comes before the lost
  // one. The fetch below brings an answer under the corrected clock.
  clock.mockRestore();
  train.isInTunnel = false;
  await store.dispatch(fetchDesksGet({ organizationId: organizationRef }));
  await creations.comment?.(store);
  expect(train.made).toBe(1);
});

test('whoever sends something else after a lost answer is told first that there is one already', async () => {
  const train = takeTrain();
  const store = openStore();
  const create = (title: string) => store.dispatch(fetchCompanyCreate({ company: { organizationRef, title } }));
  train.isNearTunnel = true;
  await expect(create('Fern')).rejects.toMatchObject(offline);
  train.isInTunnel = false;
  // `Fern` was made although its answer was lost. The new title differs, so the request is held
  // back once with this error instead of being sent.
  await expect(create('Fern & Sons')).rejects.toMatchObject({ type: 'EXCEPTION_CREATED_ALREADY' });
  await create('Fern & Sons');
  // `Fern` and `Fern & Sons`: the same form sent once more after the notice goes through.
  expect(train.made).toBe(2);
});

test('a form goes on when the service can’t say what became of the last try', async () => {
  const train = takeTrain();
  const reach = globalThis.fetch;
  const store = openStore();
  const create = () => creations.company?.(store);
  train.isNearTunnel = true;
  await expect(create()).rejects.toMatchObject(offline);
  train.isInTunnel = false;
  // Creations pass, but whatever isn't a POST is refused with 403, so looking for the lost company
  // gives no result.
  globalThis.fetch = (async (url: string, init: RequestInit) =>
    init.method === 'POST'
      ? reach(url, init)
      : Response.json({ error: { type: 'X' } }, { status: 403 })) as typeof fetch;
  // The first retry stops with this error, so the person learns that the outcome is unknown. The
  // next one is sent although the look-up still fails.
  await expect(create()).rejects.toMatchObject({ type: 'EXCEPTION_CREATION_UNKNOWN' });
  await create();
  // The lost company and the new one: here a possible double is accepted so that the form doesn't
  // stay blocked.
  expect(train.made).toBe(2);
});

test.each(Object.entries(creations))(
  '%s is made once when it is sent again before its answer comes',
  async (_name, create) => {
    const train = takeTrain();
    const reach = globalThis.fetch;
    const store = openStore();
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // The promise's function runs at once, so the new fetch is in place before the first create.
    // isMade resolves when the service has handled a POST, while the caller still waits for its
    // answer.
    const isMade = new Promise<void>((resolve) => {
      globalThis.fetch = (async (url: string, init: RequestInit) => {
        const response = await reach(url, init);
        if (init.method !== 'POST') return response;
        resolve();
        await isAnswered;
        return response;
      }) as typeof fetch;
    });
    const first = create(store);
    await isMade;
    // Has to finish while the first try still waits. An answer to a second POST would be held back
    // as well, until answer() below, so a retry that depended on one would hang here.
    await create(store);
    // Taken before the first answer is let through, to compare with the state after it. A bill
    // item or membership added twice would show as a longer list.
    const { billItemsReducers, membershipsReducers } = store.getState();
    answer();
    await first;
    expect(train.made).toBe(1);
    // What came twice counts once.
    expect(store.getState()).toMatchObject({ billItemsReducers, membershipsReducers });
  },
);

test('what the service is still making when the connection is lost isn’t made again', async () => {
  jest.useFakeTimers({ now: Date.now() });
  const train = takeTrain();
  const reach = globalThis.fetch;
  const store = openStore();
  const create = () => creations.memberCredits?.(store);
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    if (init.method !== 'POST') return reach(url, init);
    // The caller sees a failure at once, but the request reaches the service three seconds later.
    // `void` marks that nobody waits for it.
    setTimeout(() => void reach(url, init), convertFromSecToMsec(3));
    throw new TypeError('offline');
  }) as typeof fetch;
  await expect(create()).rejects.toMatchObject(offline);
  const again = create();
  // Five seconds go past the three after which the record is made. A retry that looked just once,
  // at the start, would find nothing and make a second one.
  await jest.advanceTimersByTimeAsync(convertFromSecToMsec(5));
  await again;
  expect(train.made).toBe(1);
  // Puts the real clock back, so that code which runs after this test doesn't wait on timers that
  // stand still.
  jest.useRealTimers();
});
