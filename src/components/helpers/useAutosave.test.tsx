/*
 * Drives `useAutosave` against a small store in memory, with a fake clock and a mocked alert. Each
 * test changes values through the hook, lets time pass with `wait`, and then compares what was
 * sent, what the hook shows and how often an alert came up. The pauses are measured against the
 * hook's 200 ms: 150 is too short for a save, 200 is just enough, and 0 only lets promises that
 * are already under way finish.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Alert, AppState } from 'react-native';
import { EXCEPTION_NO_INTERNET, EXCEPTION_USER_HAS_NO_PERMISSION } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { useAutosave } from './useAutosave';

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>;
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

interface Values {
  bank?: string;
  isOn: boolean;
  rate?: number;
  role: string;
}

/** The hook beside a service that keeps what is saved; `answer` decides how each save ends. */
function start(answer: () => Promise<void> = async () => undefined) {
  // Replaced, never altered in place. The hook's callback reads this variable at every render, so
  // a new object reaches it with the next one.
  let stored: Values = { isOn: false, role: 'members' };
  const sent: Partial<Values>[] = [];
  // Notes the attempt before the answer, so `sent` counts refused saves too; `stored` changes only
  // after a good answer.
  const save = async (changes: Partial<Values>) => {
    sent.push(changes);
    await answer();
    stored = { ...stored, ...changes };
  };
  const { rerender, result, unmount } = renderHook(() => useAutosave<Values>(stored, save), { wrapper });
  return {
    // Hands over the result of the latest render, so each step sees the values that the one before
    // it left.
    do: (step: (autosave: typeof result.current) => void) => act(() => step(result.current)),
    leave: unmount,
    result,
    sent,
    /** Somebody else saves something. */
    store: (changes: Partial<Values>) => {
      stored = { ...stored, ...changes };
      // Assigning the variable draws nothing by itself; this makes the hook read it.
      rerender({});
    },
    // The async form also runs promise callbacks between timers, which the chain of saves needs to
    // move on.
    wait: (msec: number) => act(() => jest.advanceTimersByTimeAsync(msec)),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The mock is shared by the whole file, so its calls would add up from test to test.
  alert.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a burst of changes is saved once; what was not touched follows the store', async () => {
  const page = start();
  page.do(({ toggle }) => toggle('isOn').onChange(true));
  await page.wait(150);
  // Starts the 200 ms anew at 150, so the save is due at 350: nothing is sent at 300, and one save
  // goes out after 50 more.
  page.do(({ toggle }) => toggle('isOn').onChange(false));
  await page.wait(150);
  expect(page.sent).toEqual([]);
  page.store({ role: 'public' });
  await page.wait(50);
  expect(page.sent).toEqual([{ isOn: false }]);
  expect(page.result.current.values).toEqual({ isOn: false, role: 'public' });

  // The saved change has been forgotten, so nothing here covers the store's new value any longer.
  page.store({ isOn: true });
  expect(page.result.current.toggle('isOn').isChecked).toBe(true);
});

test('a change made during a save waits for it, and goes alone', async () => {
  // Holds the `resolve` of each save, so that the test decides when a save ends.
  const answers: (() => void)[] = [];
  const page = start(() => new Promise((resolve) => answers.push(resolve)));
  page.do(({ change }) => change({ isOn: true, role: 'admins' }));
  await page.wait(200);
  page.do(({ change }) => change({ role: 'public' }));
  await page.wait(200);
  // The second pause is over too, but its save is chained behind the first, which has no answer
  // yet.
  expect(page.sent).toHaveLength(1);
  answers[0]?.();
  await page.wait(0);
  expect(page.sent).toEqual([{ isOn: true, role: 'admins' }, { role: 'public' }]);
  // The second save is never answered: the store still has "admins", and "public" comes from the
  // change that waits.
  expect(page.result.current.values).toEqual({ isOn: true, role: 'public' });
});

test('after a refused save a choice goes back, and typed text stays for the next one', async () => {
  // Refuses once; after that the mock returns undefined, which counts as a good answer.
  const answer = jest.fn().mockRejectedValueOnce(getErrorWithType(EXCEPTION_USER_HAS_NO_PERMISSION));
  const page = start(answer);
  page.do(({ input, toggle }) => {
    input('bank', '').onChange('DE02');
    toggle('isOn').onChange(true);
  });
  await page.wait(200);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(page.result.current.values).toEqual({ bank: 'DE02', isOn: false, role: 'members' });
  page.do(({ select }) => select('role').onChange('public'));
  await page.wait(200);
  // `isOn` was dropped with the refusal and isn't tried again, while the typed bank goes along
  // with the new choice.
  expect(page.sent[1]).toEqual({ bank: 'DE02', role: 'public' });
});

test('a choice whose answer gets lost stays, and goes with the next save', async () => {
  const answer = jest.fn().mockRejectedValue(getErrorWithType(EXCEPTION_NO_INTERNET));
  const page = start(answer);
  page.do(({ toggle }) => toggle('isOn').onChange(true));
  await page.wait(200);
  page.do(({ input }) => input('bank', '').onChange('D'));
  await page.wait(200);
  // The second failure brings no news: the switch has been reported already, the reason is the
  // same, and typed text alone doesn't call for another alert.
  expect(alert).toHaveBeenCalledTimes(1);
  page.do(({ select }) => select('role').onChange('public'));
  await page.wait(200);
  // The role is a choice that nobody has been told about yet, so the same reason is reported
  // again.
  expect(alert).toHaveBeenCalledTimes(2);
  answer.mockResolvedValue(undefined);
  page.do(({ input }) => input('bank', '').onChange('DE02'));
  await page.wait(200);
  expect(page.sent.at(-1)).toEqual({ bank: 'DE02', isOn: true, role: 'public' });
});

test('a text is saved when typing pauses, or with the app or the page', async () => {
  const appState = jest.spyOn(AppState, 'addEventListener');
  const page = start();
  page.do(({ input }) => input('bank', '').onChange('D'));
  await page.wait(150);
  page.do(({ input }) => input('bank', '').onChange('DE02'));
  await page.wait(200);
  expect(page.sent).toEqual([{ bank: 'DE02' }]);

  page.do(({ input }) => input('bank', '').onChange('DE03'));
  // Calls the listener that was registered last, as the system would when the app goes to the
  // background. The save then starts without the 200 ms.
  act(() => appState.mock.lastCall?.[1]('background'));
  await page.wait(0);
  expect(page.sent[1]).toEqual({ bank: 'DE03' });

  page.do(({ input }) => input('bank', '').onChange('DE04'));
  page.do(({ change }) => change({ role: 'public' }));
  page.leave();
  await page.wait(0);
  // Leaving gathers both changes into one save.
  expect(page.sent.slice(2)).toEqual([{ bank: 'DE04', role: 'public' }]);
  await page.wait(200);
  // The timer that the role had started was cleared on leaving; otherwise it could fire after the
  // page is gone.
  expect(page.sent).toHaveLength(3);
});

test('whoever types on without a line is told so once, and again when the text is lost with the page', async () => {
  const page = start(() => Promise.reject(getErrorWithType(EXCEPTION_NO_INTERNET)));
  for (const text of ['D', 'DE02']) {
    page.do(({ input }) => input('bank', '').onChange(text));
    await page.wait(200);
  }
  expect([page.sent.length, alert.mock.calls.length]).toEqual([2, 1]);
  // Leaving forgets the reason that was told, so the last failed attempt is reported even though
  // it is the same.
  page.leave();
  await page.wait(0);
  expect(alert).toHaveBeenCalledTimes(2);
});

test('a number is saved when its field or the page is left, but not while somebody looks into another app', async () => {
  const appState = jest.spyOn(AppState, 'addEventListener');
  const page = start();
  page.do(({ input }) => input('rate', 0).onChange(1));
  // The number is still held, so the save that this sets off finds nothing ready and sends
  // nothing.
  act(() => appState.mock.lastCall?.[1]('background'));
  page.do(({ change }) => change({ isOn: true }));
  await page.wait(1000);
  // The switch goes alone, and the unfinished 1 stays behind even after a full second.
  expect(page.sent).toEqual([{ isOn: true }]);
  page.do(({ input }) => input('rate', 0).onChange(19));
  // Leaving the field releases the number, and the usual pause begins only now.
  page.do(({ input }) => input('rate', 0).onBlur());
  await page.wait(200);
  expect(page.sent[1]).toEqual({ rate: 19 });
  page.do(({ input }) => input('rate', 0).onChange(7));
  // No blur came before this: leaving the page releases the number itself.
  page.leave();
  await page.wait(0);
  expect(page.sent[2]).toEqual({ rate: 7 });
});
