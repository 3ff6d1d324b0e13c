import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { openPaymentWindow, type PaymentOutcome } from '../../platform/payment-window';
import { usePaymentWindow } from './usePaymentWindow';

jest.mock('../../platform/payment-window');

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>;
const url = 'https://pay.example/page?paymentsRequestId=r1';

function renderPayment(outcome: PaymentOutcome) {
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
    'This transaction is already processing.',
  ],
  ['closed too early', { isPaid: false }, [false, true], 'failed', 'Something went wrong. Try again.'],
  ['closed after the payment', { isPaid: false }, [true], 'paid', undefined],
  ['declined', { errorMessage: 'No funds.', isPaid: false }, [], 'failed', 'No funds.'],
])('%s', async (_, outcome, answers, state, errorText) => {
  const { result } = renderPayment(outcome);
  const remaining = [...answers];
  const fetchIsPaid = async () => remaining.shift() ?? false;
  await act(async () => {
    const payment = result.current.pay(() => ({ fetchIsPaid, url }));
    await jest.advanceTimersByTimeAsync(20_000);
    expect((await payment)?.isPaid).toBe(state === 'paid');
  });
  expect(result.current.state).toBe(state);
  if (errorText) expect(result.current.errorText).toBe(errorText);
});

test('a refused request closes the window and brings the form back', async () => {
  const { page, result } = renderPayment({ isPaid: true });
  await act(() => result.current.pay(() => Promise.reject(new Error('conflict'))));
  expect(page.close).toHaveBeenCalled();
  expect(page.pay).not.toHaveBeenCalled();
  expect(result.current.state).toBe('idle');
});
