/*
 * Sends requests built with `plain`, `dispatching` and `download` through a replaced
 * `globalThis.fetch` and checks what reaches the network, the caller and the store. The
 * replacement stays in place from one test to the next, so a test installs its own answers before
 * it sends anything. Some answer at once, while those of `holdAnswers` wait until the test gives
 * them, which fixes the order in which a reading, a change and a move to the background meet.
 * Requests outside the store's thunks find their session only after `setStoreOfApp`.
 */
import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';
import { EXCEPTION_INVALID_PARAMS, EXCEPTION_NETWORK_NOT_FOUND, EXCEPTION_NO_INTERNET } from './error-types';
import { dispatching, download, flag, getQueryText, plain } from './request';
import { fetchAppConfigGet } from './requests';
import { setStoreOfApp } from './session-end';
import { createStore, type Store } from './store';

/**
 * Makes a new Response for each call, because a body can be read only once. The mock is returned
 * so that a test can look at the URL and the number of calls.
 */
const answerWith = (status: number, body?: string) => {
  const fetchMock = jest.fn(async (_url: string, _init: RequestInit) => new Response(body, { status }));
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  return fetchMock;
};

const search = plain({
  path: '/rooms/v1.0/:roomId/bookings',
  list: 'rooms',
  // Only `text` becomes a parameter here. `searchQueryNext` and `signal` are taken straight from
  // the arguments, by `getUrl` and `receive`.
  query: ({ text }: { searchQueryNext?: string; signal?: AbortSignal; text?: string }) => ({ text }),
  answer: (body: { rooms: string[] }) => body.rooms,
});

const fetchPdf = download('/bills/v1.0/:billId/pdf');

test('a query holds what was given, encoded', () => {
  // Only null and undefined count as not given, so `limit: 0` stays while `order` and `date[lte]`
  // drop out. The flag gives its bare name without an equals sign.
  expect(
    getQueryText({ date: { gte: 5, lte: undefined }, isDeleteMembers: flag, limit: 0, order: null, text: 'a & b?' }),
  ).toBe('date[gte]=5&isDeleteMembers&limit=0&text=a%20%26%20b%3F');
});

test('ids stay one segment, and the next page is asked for in the service’s own words', async () => {
  const fetchMock = answerWith(200, '{"rooms":["a"]}');
  // `searchQueryNext` replaces the whole query: `text` is left out, and `%2B` isn't encoded a
  // second time to `%252B`.
  await expect(search({ roomId: 'a/../b?c', searchQueryNext: 'token=1%2B', text: 'x' })).resolves.toEqual(['a']);
  expect(fetchMock.mock.calls[0]?.[0]).toMatch(/\/rooms\/v1\.0\/a%2F\.\.%2Fb%3Fc\/bookings\?token=1%2B$/);
  // Encoding wouldn't help with `..`, so building the path throws before anything is sent, and the
  // count below stays at 1.
  await expect(search({ roomId: '..' })).rejects.toMatchObject({ type: EXCEPTION_INVALID_PARAMS });
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

// Statuses from 300 up get their error from the body's `error` field and the status; with 200 it
// is the content that fails. A web page therefore means a lost connection only in the row with
// 200, since `refusePage` sees the text of successes alone.
test.each([
  [
    'the service’s error with its fields',
    403,
    '{"error":{"type":"X","message":"No","limit":3}}',
    { type: 'X', message: 'No' },
  ],
  ['a body that isn’t JSON', 502, '<html>', { type: undefined }],
  ['a success that isn’t JSON', 200, '', { type: undefined }],
  ['an answer that broke off halfway', 200, '{"rooms":["a', { type: EXCEPTION_NO_INTERNET }],
  ['a success without the list that was asked for', 200, '{"rooms":null}', { type: undefined }],
  ['the log-in page of a hotel', 200, '\n<!DOCTYPE html>', { type: EXCEPTION_NO_INTERNET }],
])('a failure carries %s', async (_name, status, body, expected) => {
  answerWith(status, body);
  await expect(search({ roomId: 'a' })).rejects.toMatchObject(expected);
});

// Only the 404 that names the missing network drops the old configuration. The other failures keep
// it, and `fetchIsFailure` tells that it wasn't renewed.
test.each([
  [200, '{"id":"n1","title":"T"}', { appConfig: { id: 'n1', title: 'T' }, fetchIsFailure: false }],
  [200, '<html>', { appConfig: { id: 'old' }, fetchIsFailure: true }],
  [200, '[]', { appConfig: { id: 'old' }, fetchIsFailure: true }],
  [401, '{"error":{}}', { appConfig: { id: 'old' }, fetchIsFailure: true }],
  [500, '', { appConfig: { id: 'old' }, fetchIsFailure: true }],
  [404, `{"error":{"type":"${EXCEPTION_NETWORK_NOT_FOUND}"}}`, { fetchIsFailure: true }],
])('the configuration request leaves the loading state after %s %s', async (status, body, expected) => {
  const store = createStore();
  store.dispatch({ type: 'STORE_RESTORE', payload: { appConfigReducers: { appConfig: { id: 'old' } } } });
  answerWith(status, body);
  // Whether the request rejects doesn't matter here: the state afterwards is what counts.
  await store.dispatch(fetchAppConfigGet({ networkRef: 'n1' })).catch(() => undefined);
  expect(store.getState().appConfigReducers).toEqual(expected);
});

/**
 * Without `answer` the parsed body is the payload, and without `meta` the action carries the
 * arguments minus their signal.
 */
const fetchDesksGet = dispatching('FETCH_DESKS_GET_SUCCESS', { path: '/desks/v1.0', list: 'desks' });

test.each([
  ['a list', 200, '{"desks":[{"id":"new"}]}'],
  ['a lost session', 401, ''],
])('%s that answers somebody who has signed out changes nothing for the next person', async (_name, status, body) => {
  const store = createStore();
  answerWith(status, body);
  // Not awaited yet: the thunk notes the session's count as soon as it is dispatched, so the
  // sign-out and the next sign-in below fall between the request and its answer. The catch keeps
  // the row with 401 from ending the test at `await answer`.
  const answer = store.dispatch(fetchDesksGet({ organizationId: 'A' })).catch(() => undefined);
  store.dispatch({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS', meta: undefined, payload: undefined });
  store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef: 'next' } });
  await answer;
  const { desksReducers, settingsReducers } = store.getState();
  expect([desksReducers.desks, settingsReducers.userRef]).toEqual([[], 'next']);
});

test('a record whose list the service left out has nothing in it', async () => {
  const store = createStore();
  // One desk lacks `seats` and the other has null there; the store must hold an empty list for
  // both, so that its readers needn't tell them apart.
  answerWith(200, '{"desks":[{"id":"a"},{"id":"b","seats":null}]}');
  await store.dispatch(fetchDesksGet({ organizationId: 'A' }));
  expect(store.getState().desksReducers.desks).toEqual([
    { id: 'a', seats: [] },
    { id: 'b', seats: [] },
  ]);
});

test.each([
  ['takes away what a signed-in person sees', 'leo', []],
  ['leaves what a visitor sees', undefined, [{ id: 'public', seats: [] }]],
])('a refused request %s', async (_name, userRef, expected) => {
  const store = createStore();
  store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef } });
  answerWith(200, '{"desks":[{"id":"public","seats":[]}]}');
  await store.dispatch(fetchDesksGet({ organizationId: 'A' }));
  answerWith(401);
  // The caller gets the refusal in both rows; only what stays in the store differs.
  await expect(store.dispatch(fetchDesksGet({ organizationId: 'A' }))).rejects.toMatchObject({
    type: 'FETCH_FAILURE_UNAUTHORIZED',
  });
  expect(store.getState().desksReducers.desks).toEqual(expected);
});

/** Answers each path with a status, and what isn't named with a refusal. */
const answerByPath = (statuses: Record<string, number>) => {
  globalThis.fetch = (async (url: string) => {
    const status = Object.entries(statuses).find(([path]) => url.includes(path))?.[1];
    // Status 0 stands for no answer at all: `fetch` rejects, which `send` turns into
    // `EXCEPTION_NO_INTERNET`.
    if (status === 0) throw new TypeError('offline');
    return new Response('{}', { status: status ?? 401 });
  }) as unknown as typeof fetch;
};

const removeLike = dispatching('FETCH_ACTIVITY_REACTION_REMOVE_SUCCESS', {
  answer: 'ignored',
  isAside: true,
  method: 'DELETE',
  path: '/reactions/v1.0/:reactionId',
});

/**
 * The document and the page's request take no store, as `sendAside` finds the session through the
 * store of the app.
 */
const requests = {
  'a document': () => fetchPdf({ billId: 'a' }),
  'a like': (store: Store) => store.dispatch(removeLike({ activityId: 'a', reactionId: 'a', reactionKind: 'like' })),
  'a list of the store': (store: Store) => store.dispatch(fetchDesksGet({ organizationId: 'A' })),
  'an answer to the page': () => search({ roomId: 'a' }),
};

// A list of the store ends the session without asking for the settings, so their 200 changes
// nothing. The others ask first, and only a 401 there ends it: with status 0 the error is of
// another type, and the session goes on.
test.each([
  ['a list of the store', 'ends, whatever the settings say', 200],
  ['an answer to the page', 'goes on when the settings are answered', 200],
  ['an answer to the page', 'goes on when nobody knows', 0],
  ['an answer to the page', 'ends when the settings are refused, too', 401],
  ['a like', 'goes on when the settings are answered', 200],
  ['a document', 'goes on when the settings are answered', 200],
] as const)('after a refusal of %s the session %s', async (name, expected, settingsStatus) => {
  const store = createStore();
  const forget = setStoreOfApp(store);
  store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef: 'leo' } });
  answerByPath({ '/settings/v1.0': settingsStatus });
  await expect(requests[name](store)).rejects.toMatchObject({ type: 'FETCH_FAILURE_UNAUTHORIZED' });
  // The expectation is read from the row's wording, so a text that no longer starts with "ends"
  // turns the check around.
  expect(store.getState().settingsReducers.userRef).toBe(expected.startsWith('ends') ? undefined : 'leo');
  forget();
});

test.each([
  ['a document that broke off halfway', '%PDF-1.7 cont'],
  ['the log-in page of a hotel', '<html>'],
])('%s is no document', async (_name, body) => {
  answerWith(200, body);
  await expect(fetchPdf({ billId: 'a' })).rejects.toMatchObject({ type: EXCEPTION_NO_INTERNET });
});

/**
 * As a POST that isn't incidental it counts as a change once it has settled, and it isn't repeated
 * when the connection breaks.
 */
const confirm = plain({ method: 'POST', path: '/rooms/v1.0/confirm', answer: 'ignored' });

test.each([
  ['done', 'no body', () => new Response(null, { status: 204 })],
  ['done', 'an empty one', () => new Response('')],
  [EXCEPTION_NO_INTERNET, 'a page of somebody else', () => new Response('<html>')],
  [EXCEPTION_NO_INTERNET, 'half an answer', () => new Response(new ReadableStream({ pull: (body) => body.error() }))],
  [EXCEPTION_NO_INTERNET, 'nothing', () => Promise.reject(new TypeError('offline'))],
])('what only has to be done is %s after %s', async (outcome, _name, answer) => {
  // The rows hold functions, so that a rejected promise or a body comes into being only when the
  // request asks for it.
  globalThis.fetch = (async () => answer()) as unknown as typeof fetch;
  await expect(
    confirm().then(
      () => 'done',
      ({ type }) => type,
    ),
  ).resolves.toBe(outcome);
});

// A stream without a source never yields or closes: the headers arrive, but reading the body
// hangs. The limit has to cover that part as well.
test.each([
  ['nothing comes', () => new Promise<Response>(() => undefined), 30, () => search({ roomId: 'a' })],
  ['the answer stops halfway', async () => new Response(new ReadableStream()), 30, () => search({ roomId: 'a' })],
  ['the service may still be doing it', () => new Promise<Response>(() => undefined), 60, () => confirm()],
  ['a document takes its time', async () => new Response(new ReadableStream()), 600, () => fetchPdf({ billId: 'a' })],
])('on a line that went silent a request is lost when %s', async (_name, answer, seconds, request) => {
  jest.useFakeTimers();
  let signal: AbortSignal | undefined;
  globalThis.fetch = ((_url: string, init: RequestInit) => {
    signal = init.signal ?? undefined;
    return answer();
  }) as unknown as typeof fetch;
  const onLost = jest.fn();
  request().catch(({ type }) => onLost(type));
  // For 30 seconds this stops at 29,999 ms, where the request must still be running. The next
  // millisecond loses it and aborts the signal that `fetch` was given.
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect([onLost.mock.calls, signal?.aborted]).toEqual([[], false]);
  await jest.advanceTimersByTimeAsync(1);
  expect([onLost.mock.calls, signal?.aborted]).toEqual([[[EXCEPTION_NO_INTERNET]], true]);
  // Otherwise `settled`, which waits for a real timer, would hang in the tests below.
  jest.useRealTimers();
});

/** Holds each answer back until it is given. */
function holdAnswers() {
  const held: { give: (text?: string) => void }[] = [];
  globalThis.fetch = ((_url: string, { signal }: RequestInit) =>
    new Promise((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new TypeError('aborted')));
      // Without a text the connection fails. An empty text is an answer, hence the comparison with
      // undefined.
      const give = (text?: string) =>
        text === undefined ? reject(new TypeError('offline')) : resolve(new Response(text));
      held.push({ give });
    })) as unknown as typeof fetch;
  return held;
}

/**
 * A timer fires after the promise steps already queued, so what follows from an answer has
 * happened by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

const notice = plain({ method: 'POST', path: '/rooms/v1.0/seen', answer: 'ignored', isIncidental: true });

test.each([
  ['what somebody has changed meanwhile is read once more', confirm, 3, ['new']],
  ['what the app tells by itself changes nothing', notice, 2, ['old']],
])('%s', async (_name, write, count, expected) => {
  const held = holdAnswers();
  const answer = search({ roomId: 'a' });
  // Sent second, so its answer is `held[1]`. It is awaited before the reading gets its old answer,
  // because the change is counted only when the writing settles.
  const written = write();
  held[1]?.give('');
  await written;
  held[0]?.give('{"rooms":["old"]}');
  await settled();
  // Only the row with a real change has a third request; the incidental one stops at two.
  held[2]?.give('{"rooms":["new"]}');
  await expect(answer).resolves.toEqual(expected);
  expect(held).toHaveLength(count);
});

describe('while somebody looks into another app', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  const changeState = async (state: AppStateStatus) => {
    // Goes through a copy, because a listener can lead to others being added or removed.
    for (const listener of [...listeners]) listener(state);
    await settled();
  };
  beforeEach(() => {
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) } as unknown as NativeEventSubscription;
    });
  });
  // `askUntilBack` must remove its subscription however the reading ends, or listeners would pile
  // up with each request.
  afterEach(() => expect(listeners.size).toBe(0));

  test.each([
    ['breaks off', true],
    ['goes silent', false],
  ])('a reading that %s is sent again on the return', async (_name, isNoticed) => {
    const held = holdAnswers();
    const answer = search({ roomId: 'a' });
    await changeState('background');
    // In the other row the first request stays unanswered, and the return itself aborts it. Either
    // way nothing is sent again while the app is in the background.
    if (isNoticed) held[0]?.give();
    await settled();
    expect(held).toHaveLength(1);
    await changeState('active');
    expect(held).toHaveLength(2);
    held[1]?.give('{"rooms":["here"]}');
    await expect(answer).resolves.toEqual(['here']);
  });

  test('what changes something is lost, and isn’t sent again', async () => {
    const held = holdAnswers();
    // A request with a method skips `readLatest`, so it doesn't listen for the return and its
    // failure is thrown at once.
    const answer = confirm();
    await changeState('background');
    held[0]?.give();
    await expect(answer).rejects.toMatchObject({ type: EXCEPTION_NO_INTERNET });
    await changeState('active');
    expect(held).toHaveLength(1);
  });

  test('whoever doesn’t wait for a reading any more hears at once that it ended', async () => {
    holdAnswers();
    const controller = new AbortController();
    const answer = search({ roomId: 'a', signal: controller.signal });
    await changeState('background');
    // The app never becomes active here: with the signal aborted `isAwaited` is false, so the
    // error is thrown instead of waiting for the return.
    controller.abort();
    await expect(answer).rejects.toMatchObject({ type: EXCEPTION_NO_INTERNET });
  });
});
