/*
 * Drives the payment hook with a mocked window, whose outcome is fixed beforehand, and a scripted
 * `fetchIsPaid`, then checks the state that the form would show. `pay` opens the window, takes the
 * payment from the request, waits for the window's outcome and asks the service, whose answer
 * decides. The clock is faked, so tests with several questions start `pay` and then move the time
 * on. An unpaid answer is followed up after `pay` has ended, which is why one test moves the clock
 * again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Alert } from 'react-native';
import { openPaymentWindow, type PaymentOutcome } from '@/platform/payment-window';
import { EXCEPTION_NO_INTERNET } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { usePaymentWindow } from './usePaymentWindow';

jest.mock('@/platform/payment-window');

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>;
const url = 'https://pay.example/page?paymentsRequestId=r1';

function renderPayment(outcome: PaymentOutcome) {
  // Without `isBlocked` the page counts as open, so `show` goes straight to `pay` and no dialog
  // comes up.
  const page = { close: jest.fn(), pay: jest.fn(async () => outcome) };
  jest.mocked(openPaymentWindow).mockReturnValue(page);
  return { page, ...renderHook(usePaymentWindow, { wrapper }) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['paid, and the service has it', { isPaid: true }, [true], 'paid', undefined],
  ['paid, and the service hears of it later', { isPaid: true }, [false, false, true], 'paid', undefined],
  [
    'paid, but the service never hears of it',
    { isPaid: true },
    [],
    'failed',
    'No Answer Yet: This transaction is already processing.',
  ],
  ['closed too early', { isPaid: false }, [], 'failed', 'Something went wrong. Try again.'],
  ['closed after the payment', { isPaid: false }, [true], 'paid', undefined],
  ['declined', { errorMessage: 'No funds.', isPaid: false }, [], 'failed', 'No funds.'],
])('%s', async (_, outcome, answers, state, failure) => {
  const { result } = renderPayment(outcome);
  const remaining = [...answers];
  // Once the listed answers are used up, the service keeps saying no. With [false, false, true]
  // the third question finds the money; with [] none does, however many are asked.
  const fetchIsPaid = async () => remaining.shift() ?? false;
  await act(async () => {
    // Not awaited yet: the pauses between questions pass only when the clock below is moved, so
    // waiting here first would hang.
    const payment = result.current.pay(() => ({ fetchIsPaid, url }));
    await jest.advanceTimersByTimeAsync(20_000);
    expect((await payment)?.isPaid).toBe(state === 'paid');
  });
  expect(result.current.state).toBe(state);
  const { errorText, errorTitle } = result.current;
  if (failure) expect([errorTitle, errorText].filter(Boolean).join(': ')).toBe(failure);
});

test.each([
  ['paid', { isPaid: false }, true],
  ['failed', { isPaid: false }, false],
  ['paid', { isPaid: true }, true],
])(
  'without an answer the payment is still running; it is %s once the service says so',
  async (state, outcome, answer) => {
    // A spy left by an earlier row may still hold its calls, and exactly one alert is expected
    // below.
    const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation();
    const { result } = renderPayment(outcome);
    const fetchIsPaid = jest.fn(async () => Promise.reject(getErrorWithType(EXCEPTION_NO_INTERNET)));
    await act(async () => {
      // This promise stays open while every question fails, so it can't be awaited here.
      void result.current.pay(() => ({ fetchIsPaid, url }));
      await jest.advanceTimersByTimeAsync(60_000);
    });
    expect(result.current.state).toBe('paying');
    expect(alert).toHaveBeenCalledTimes(1);
    // From now on the service answers. The window's outcome doesn't matter for a yes: `isPaid:
    // false` with true still ends as paid.
    fetchIsPaid.mockImplementation(async () => answer as never);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(result.current.state).toBe(state);
  },
);

test.each([
  ['that was left open for the bank', { isPaid: false, isUnknown: true }, "No Answer Yet: We don't know yet"],
  ['that was closed', { isPaid: false }, 'undefined: Something went wrong.'],
])('money that comes after a payment window %s is told while the failure shows', async (_, outcome, failure) => {
  const { result } = renderPayment(outcome);
  const fetchIsPaid = jest.fn(async () => false);
  // The window reports no payment, so one question is enough and `pay` ends without the clock. The
  // later questions go on in the background.
  await act(() => result.current.pay(() => ({ fetchIsPaid, url })));
  expect(`${result.current.errorTitle}: ${result.current.errorText}`).toContain(failure);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // A whole minute may cost fewer than 15 questions, so the follow-up has to pause between them.
  expect(fetchIsPaid.mock.calls.length).toBeLessThan(15);
  fetchIsPaid.mockResolvedValue(true);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current.state).toBe('paid');
});

test('the service is asked once for whoever left the page before the window had ended', async () => {
  const { result, unmount } = renderPayment({ isPaid: true });
  const fetchIsPaid = jest.fn(async () => false);
  // Left unawaited so that the unmount comes while the payment is still under way. A paid outcome
  // would otherwise be asked about several times.
  act(() => void result.current.pay(() => ({ fetchIsPaid, url })));
  unmount();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(fetchIsPaid).toHaveBeenCalledTimes(1);
});

test('a refused request closes the window and brings the form back', async () => {
  const { page, result } = renderPayment({ isPaid: true });
  await act(() => result.current.pay(() => Promise.reject(new Error('conflict'))));
  expect(page.close).toHaveBeenCalled();
  expect(page.pay).not.toHaveBeenCalled();
  expect(result.current.state).toBe('idle');
});

test.each([
  ['paid', true],
  ['idle', false],
])('without a page to pay on it is %s, as the service says', async (state, isPaid) => {
  jest.spyOn(Alert, 'alert').mockImplementation();
  const { page, result } = renderPayment({ isPaid: false });
  // With no url the service is asked before anything else: a yes counts as paid, a no is thrown as
  // an error and leads back to the form.
  await act(() => result.current.pay(() => ({ fetchIsPaid: async () => isPaid, url: undefined })));
  expect(page.close).toHaveBeenCalled();
  expect(result.current.state).toBe(state);
});
