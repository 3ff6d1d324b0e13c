import { act } from '@testing-library/react-native';
import { Alert } from 'react-native';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();

/** Taps a button of the alert that was shown last, and answers what it said. */
export async function answerAlert(label: string) {
  const [title, text, buttons] = alert.mock.lastCall ?? [];
  await act(async () => buttons?.find((button) => button.text === label)?.onPress?.());
  return { text, title };
}
