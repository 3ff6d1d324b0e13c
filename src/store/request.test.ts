import { EXCEPTION_INVALID_PARAMS, EXCEPTION_NETWORK_NOT_FOUND, EXCEPTION_NO_INTERNET } from './error-types';
import { dispatching, download, flag, getQueryText, plain } from './request';
import { fetchAppConfigGet } from './requests';
import { setStoreOfApp } from './session-end';
import { createStore, type Store } from './store';

const answerWith = (status: number, body?: string) => {
  const fetchMock = jest.fn(async (_url: string, _init: RequestInit) => new Response(body, { status }));
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  return fetchMock;
};

const search = plain({
  path: '/rooms/v1.0/:roomId/bookings',
  list: 'rooms',
  query: ({ text }: { searchQueryNext?: string; text?: string }) => ({ text }),
  answer: (body: { rooms: string[] }) => body.rooms,
});

const fetchPdf = download('/bills/v1.0/:billId/pdf');

test('a query holds what was given, encoded', () => {
  expect(
    getQueryText({ date: { gte: 5, lte: undefined }, isDeleteMembers: flag, limit: 0, order: null, text: 'a & b?' }),
  ).toBe('date[gte]=5&isDeleteMembers&limit=0&text=a%20%26%20b%3F');
});

test('ids stay one segment, and the next page is asked for in the service’s own words', async () => {
  const fetchMock = answerWith(200, '{"rooms":["a"]}');
  await expect(search({ roomId: 'a/../b?c', searchQueryNext: 'token=1%2B', text: 'x' })).resolves.toEqual(['a']);
  expect(fetchMock.mock.calls[0]?.[0]).toMatch(/\/rooms\/v1\.0\/a%2F\.\.%2Fb%3Fc\/bookings\?token=1%2B$/);
  await expect(search({ roomId: '..' })).rejects.toMatchObject({ type: EXCEPTION_INVALID_PARAMS });
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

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
  await store.dispatch(fetchAppConfigGet({ networkRef: 'n1' })).catch(() => undefined);
  expect(store.getState().appConfigReducers).toEqual(expected);
});

const fetchDesksGet = dispatching('FETCH_DESKS_GET_SUCCESS', { path: '/desks/v1.0', list: 'desks' });

test.each([
  ['a list', 200, '{"desks":[{"id":"new"}]}'],
  ['a lost session', 401, ''],
])('%s that answers somebody who has signed out changes nothing for the next person', async (_name, status, body) => {
  const store = createStore();
  answerWith(status, body);
  const answer = store.dispatch(fetchDesksGet({ organizationId: 'A' })).catch(() => undefined);
  store.dispatch({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS', meta: undefined, payload: undefined });
  store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef: 'next' } });
  await answer;
  const { desksReducers, settingsReducers } = store.getState();
  expect([desksReducers.desks, settingsReducers.userRef]).toEqual([[], 'next']);
});

test('a record whose list the service left out has nothing in it', async () => {
  const store = createStore();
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
  await expect(store.dispatch(fetchDesksGet({ organizationId: 'A' }))).rejects.toMatchObject({
    type: 'FETCH_FAILURE_UNAUTHORIZED',
  });
  expect(store.getState().desksReducers.desks).toEqual(expected);
});

test.each([
  ['that only answers', () => search({ roomId: 'a' })],
  ['for a document', () => fetchPdf({ billId: 'a' })],
  ['whose answer is stored', (store: Store) => store.dispatch(fetchDesksGet({ organizationId: 'A' }))],
])('a 401 to a request %s signs out whoever sent it', async (_name, request) => {
  const store = createStore();
  const forget = setStoreOfApp(store);
  store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef: 'leo' } });
  answerWith(401, '{"error":{"type":"X"}}');
  await expect(request(store)).rejects.toMatchObject({ type: 'FETCH_FAILURE_UNAUTHORIZED' });
  expect(store.getState().settingsReducers.userRef).toBeUndefined();
  forget();
});

test.each([
  ['a document that broke off halfway', '%PDF-1.7 cont'],
  ['the log-in page of a hotel', '<html>'],
])('%s is no document', async (_name, body) => {
  answerWith(200, body);
  await expect(fetchPdf({ billId: 'a' })).rejects.toMatchObject({ type: EXCEPTION_NO_INTERNET });
});

const confirm = plain({ method: 'POST', path: '/rooms/v1.0/confirm', answer: 'ignored' });

test.each([
  ['done', 'no body', () => new Response(null, { status: 204 })],
  ['done', 'an empty one', () => new Response('')],
  [EXCEPTION_NO_INTERNET, 'a page of somebody else', () => new Response('<html>')],
  [EXCEPTION_NO_INTERNET, 'half an answer', () => new Response(new ReadableStream({ pull: (body) => body.error() }))],
  [EXCEPTION_NO_INTERNET, 'nothing', () => Promise.reject(new TypeError('offline'))],
])('what only has to be done is %s after %s', async (outcome, _name, answer) => {
  globalThis.fetch = (async () => answer()) as unknown as typeof fetch;
  await expect(
    confirm().then(
      () => 'done',
      ({ type }) => type,
    ),
  ).resolves.toBe(outcome);
});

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
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect([onLost.mock.calls, signal?.aborted]).toEqual([[], false]);
  await jest.advanceTimersByTimeAsync(1);
  expect([onLost.mock.calls, signal?.aborted]).toEqual([[[EXCEPTION_NO_INTERNET]], true]);
  jest.useRealTimers();
});
