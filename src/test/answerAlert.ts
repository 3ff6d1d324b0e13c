import { act, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
afterEach(() => alert.mockClear());

/** Taps a button of the last alert as soon as one is there, which is gone then, and answers what it said. */
export async function answerAlert(label: string) {
  // Whoever waits while a test holds the clock stops React's own.
  if (!alert.mock.lastCall) await waitFor(() => expect(alert).toHaveBeenCalled());
  const [title, text, buttons = [{ text: 'OK' }]] = alert.mock.lastCall ?? [];
  const button = buttons.find((each) => each.text === label);
  if (!button) throw new Error(`"${title}" offers ${buttons.map((each) => each.text).join(' and ')}, not ${label}.`);
  alert.mockClear();
  await act(async () => button.onPress?.());
  return { text, title };
}
