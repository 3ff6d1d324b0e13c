/*
 * Checks how a form closes when a survey may follow. `useCloseWithSurvey` runs with a screen of
 * mocks, a `fetch` that each case supplies, and fake timers that decide whether the answer comes
 * before or after the wait is over. In every case the form closes exactly once; only the number of
 * questions opened differs.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { type Screen, ScreenContext } from '@/navigation/useScreen';
import { useCloseWithSurvey } from './useSurvey';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. `getRoot` reads it at each call, so a test can change the page midway.
 */
let mockOpened = 'the page';
jest.mock('@/navigation/stacks', () => ({ ...jest.requireActual('@/navigation/stacks'), getRoot: () => mockOpened }));

/**
 * Runs the callback at once, as if the form were already gone.
 */
const screen = { close: jest.fn(async (then?: () => void) => then?.()), openModal: jest.fn() };

function Wrapper({ children }: { children: ReactNode }) {
  return (
    <IntlProvider locale="en">
      <ScreenContext value={screen as unknown as Screen}>{children}</ScreenContext>
    </IntlProvider>
  );
}

const due = { answerId: 'answer', survey: { data: { question: 'How was it?' }, id: '1', type: 'SURVEY_TYPE_RATING' } };

// `clearAllMocks` forgets the calls but keeps the implementation of `close`, which the next case
// needs.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a question', async () => Response.json(due), 1],
  ['nothing to ask', async () => Response.json({}), 0],
  ['nothing that can be read', async () => Response.json(null), 0],
  ['an error', async () => new Response('', { status: 500 }), 0],
  ['a second without an answer', () => new Promise(() => undefined), 0],
])('a form that has done its work closes after %s', async (_, answer, questions) => {
  globalThis.fetch = answer as typeof fetch;
  const { result } = renderHook(() => useCloseWithSurvey('SURVEY_ANSWER_TRIGGER_TYPE_BOOKING_SUCCESS'), {
    wrapper: Wrapper,
  });
  await act(async () => {
    void result.current.run();
    // Exactly the longest wait of the hook, so even the request that never ends lets the form
    // close.
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(screen.close).toHaveBeenCalledTimes(1);
  expect(screen.openModal).toHaveBeenCalledTimes(questions);
});

test.each([
  ['over the page below', undefined, 1],
  ['not over what they have gone on to', 'another page', 0],
])('a question that comes late is asked %s', async (_, next, questions) => {
  // Replaced by the real `resolve` once the hook calls `fetch`, so the test chooses when the
  // answer comes.
  let answer: (response: Response) => void = () => undefined;
  globalThis.fetch = () => new Promise((resolve) => (answer = resolve));
  const { result } = renderHook(() => useCloseWithSurvey('SURVEY_ANSWER_TRIGGER_TYPE_BOOKING_SUCCESS'), {
    wrapper: Wrapper,
  });
  await act(async () => {
    void result.current.run();
    // By now the form has closed and its callback has noted the page below; changing `mockOpened`
    // afterwards stands for a person who moved on.
    await jest.advanceTimersByTimeAsync(5000);
    mockOpened = next ?? mockOpened;
    answer(Response.json(due));
    await jest.advanceTimersByTimeAsync(0);
  });
  expect(screen.close).toHaveBeenCalledTimes(1);
  expect(screen.openModal).toHaveBeenCalledTimes(questions);
});
