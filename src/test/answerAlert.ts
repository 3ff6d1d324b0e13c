import { act } from '@testing-library/react-native';
import { Alert } from 'react-native';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();

/** Taps a button of the alert that was shown last, and answers what it said. */
export async function answerAlert(label: string) {
  if (!alert.mock.lastCall) throw new Error('No alert was shown.');
  const [title, text, buttons = [{ text: 'OK' }]] = alert.mock.lastCall;
  const button = buttons.find((each) => each.text === label);
  if (!button) throw new Error(`"${title}" offers ${buttons.map((each) => each.text).join(' and ')}, not ${label}.`);
  await act(async () => button.onPress?.());
  return { text, title };
}
