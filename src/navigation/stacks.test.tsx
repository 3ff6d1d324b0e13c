/*
 * Drives the real navigation state through whole rendered screens and compares the names on each
 * stack, the pages' stack first and the modals' stacks above it. Most tests open screens with the
 * functions that skip the tap guard, so that several can follow each other at once; those that go
 * through a button or `openRoute` meet the guard, whose timer is shared by the whole module.
 * Screens are told apart by the ids of their entries, which must be read while the screen is on
 * top.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScriptMissing } from '@/platform/later';
import { FETCH_FAILURE_UNAUTHORIZED } from '@/store/errors';
import { renderScreen } from '@/test/renderScreen';
import { getEntry, type RouteParams } from './entries';
import { callOnceInInterval, resetOpenGuard } from './open-guard';
import { closeScreen, navigation, openRoute, pushPageAtOnce, showModalAtOnce } from './stacks';
import { type ScreenName, screens } from './table';
import { createScreen } from './useScreen';

/** The open screens, a list for each stack. */
const getStacks = () =>
  (navigation.getRootState()?.routes ?? []).map(({ state }) =>
    (state?.routes ?? []).map(({ params }) => getEntry(params as RouteParams)?.name),
  );

/** The screen that is shown over all others. */
function getTopId() {
  // The last route of the root is the stack in front, and the last route of that stack is the
  // screen in view.
  const stack = navigation.getRootState()?.routes.at(-1)?.state;
  const params = stack?.routes.at(-1)?.params as RouteParams | undefined;
  return params?.id ?? '';
}

async function openModal(name: ScreenName, openers?: string[], props = {}) {
  // Waiting inside `act` lets the code load and the state change before the new id is read.
  await act(() => showModalAtOnce({ name, openers, props }));
  return getTopId();
}

const openPage = (name: ScreenName, openers: string[]) => act(() => pushPageAtOnce({ name, openers, props: {} }));

test('a double tap opens one screen', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  // Both before the first tap: a page whose code is there already covers them at once.
  const buttons = ['Payment Methods', 'Calendar Sync'].map((name) => screen.getByRole('button', { name }));
  for (const button of buttons) fireEvent.press(button);
  // `open` is async, so an empty `act` gives its pending promises time to finish before the stacks
  // are compared.
  await act(async () => undefined);
  expect(getStacks()).toEqual([['PageAccountMain', 'PageAccountPaymentMethods']]);
});

test('what is dropped within half a second doesn’t make the wait longer', () => {
  jest.useFakeTimers();
  resetOpenGuard();
  const opened: number[] = [];
  let now = 0;
  // The call at 0 sets the timer for 500. Those at 300 and 499 return early and leave it alone, so
  // it fires just before the call at 500. Had they restarted it, 500 would be dropped as well.
  for (const time of [0, 300, 499, 500]) {
    jest.advanceTimersByTime(time - now);
    now = time;
    callOnceInInterval(() => opened.push(time));
  }
  jest.useRealTimers();
  expect(opened).toEqual([0, 500]);
});

test('a page that is opened from below a modal lies under it', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  const account = getTopId();
  // The modal's own id isn't among the openers of the page below, so the page goes to the stack
  // that holds `account`.
  await openModal('ModalAccountProfile', [account]);
  await openPage('PageAccountPaymentMethods', [account]);
  expect(getStacks()).toEqual([['PageAccountMain', 'PageAccountPaymentMethods'], ['ModalAccountProfile']]);

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Cancel' })));
  expect(getStacks()).toEqual([['PageAccountMain', 'PageAccountPaymentMethods']]);
});

test('a link opens in front of a modal, but under one that must be answered', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  await openModal('ModalAccountProfile');
  await act(async () => openRoute('/suite/account/cards'));
  expect(getStacks()).toEqual([['PageAccountMain'], ['ModalAccountProfile', 'PageAccountPaymentMethods']]);

  await openModal('ModalApplicationWelcome', [], { step: 'STEP_1_WELCOME', userLoggedIn: {} });
  // The first `openRoute` has started the guard's timer, and without this the second would be
  // dropped.
  resetOpenGuard();
  await act(async () => openRoute('/suite/account/calendar'));
  // The locked modal has a stack of its own at index 2. The search from the top passes over it and
  // takes the one at index 1.
  expect(getStacks()[1]).toEqual(['ModalAccountProfile', 'PageAccountPaymentMethods', 'PageAccountCalendarSync']);
});

test('a picker goes with the session of whoever opened it', async () => {
  const { store } = await renderScreen('PageAccountMain', {}, { as: 'nora' });
  const items = [{ key: 'leo', label: 'Leo Brandt', value: 'leo' }];
  await openModal('ModalSelectItemsAndroid', [], { items, onChange: jest.fn() });
  expect(screen.getByText('Leo Brandt')).toBeTruthy();
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  expect(getStacks()).toEqual([['PageAccountMain']]);
});

test('a modal closes from under another, and what it opens afterwards goes to its opener’s stack', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  const account = getTopId();
  const lower = await openModal('ModalAccountPrivacy', [account]);
  // Openers are listed nearest first, and the first that is still open decides the stack.
  await openModal('ModalAccountProfile', [lower, account]);
  const then = jest.fn();
  await act(async () => closeScreen(lower, then));
  expect(then).toHaveBeenCalledTimes(1);
  expect(getStacks()).toEqual([['PageAccountMain'], ['ModalAccountProfile']]);

  // No stack holds `lower` any more, so `closeScreen` returns before it stores `then`, and the
  // count stays at one.
  await act(async () => closeScreen(lower, then));
  expect(then).toHaveBeenCalledTimes(1);
  await openPage('PageAccountCalendarSync', [lower, account]);
  expect(getStacks()).toEqual([['PageAccountMain', 'PageAccountCalendarSync'], ['ModalAccountProfile']]);
});

test('what was begun on a page that the person has left opens nothing', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  await openPage('PageAccountCalendarSync', [getTopId()]);
  // The id is taken before going back; afterwards the screen on top would be the account page.
  const page = createScreen({ id: getTopId() });
  await act(async () => navigation.goBack());
  await act(async () => page.openPage('PageAccountPaymentMethods'));
  expect(getStacks()).toEqual([['PageAccountMain']]);
});

test('back closes a modal, but not one that must be answered', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  const locked = await openModal('ModalApplicationWelcome', [], { step: 'STEP_1_WELCOME', userLoggedIn: {} });
  await act(async () => navigation.goBack());
  expect(getStacks()).toEqual([['PageAccountMain'], ['ModalApplicationWelcome']]);

  // The app may still close a locked modal: its reset carries `isByApp`, so `isWayBack` doesn't
  // take it for the person going back.
  await act(async () => closeScreen(locked));
  await openModal('ModalAccountProfile');
  await act(async () => navigation.goBack());
  expect(getStacks()).toEqual([['PageAccountMain']]);
});

test('a missing page leads home, whatever lies between', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  const account = getTopId();
  await openPage('PageAccountPaymentMethods', [account]);
  const props = { organizationId: 'old-brewery', roomId: 'gone' };
  // The opener is the account page, yet the new page lands above Payment Methods, as a push goes
  // on top of the opener's stack. Return therefore has two pages to take away.
  await act(() => pushPageAtOnce({ name: 'PageOrganizationRoomDetails', openers: [account], props }));
  fireEvent.press(await screen.findByRole('button', { name: 'Return' }));
  await act(async () => undefined);
  expect(getStacks()).toEqual([['PageAccountMain']]);
});

test('a page is told each time that what covered it has gone', async () => {
  await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  const home = getTopId();
  // Spying starts after the first render, so requests begun by then aren't counted.
  const requests = jest.spyOn(globalThis, 'fetch');
  const getCount = () => requests.mock.calls.filter(([url]) => /organizations\/v1\.0\?/.test(String(url))).length;
  let now = Date.now();
  // The clock stands still but for the two seconds that each close adds, so the counts don't
  // depend on how fast the test runs.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  const closeTop = async () => {
    now += 2000;
    await act(async () => closeScreen(getTopId()));
  };

  await openPage('PageAccountPaymentMethods', [home]);
  await closeTop();
  expect(getCount()).toBe(1);
  await openModal('ModalAccountProfile', [home]);
  // Being covered asks for nothing; only the closing that follows raises the count.
  expect(getCount()).toBe(1);
  await closeTop();
  expect(getCount()).toBe(2);
  clock.mockRestore();
});

test('a screen whose code is slow to come opens in time, and without a connection offers to try again', async () => {
  await renderScreen('PageAccountMain', {}, { as: 'nora' });
  const fetchCode = jest.spyOn(screens.PageAccountPrivacyAndSecurity, 'load');
  let fail: (error: Error) => void = () => undefined;
  // This promise stays pending until `fail` is called, so the page can only open because `open`
  // stops waiting after 300 ms.
  fetchCode.mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  await openPage('PageAccountPrivacyAndSecurity', []);
  expect(getStacks()).toEqual([['PageAccountMain', 'PageAccountPrivacyAndSecurity']]);

  await act(async () => fail(new ScriptMissing('page.js', false)));
  expect(screen.getByText('Something went wrong. Check internet connection.')).toBeOnTheScreen();
  // The row's `load` is looked up when it is called, so the real one must be back before Retry is
  // pressed.
  fetchCode.mockRestore();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Other Sessions')).toBeOnTheScreen();
});
