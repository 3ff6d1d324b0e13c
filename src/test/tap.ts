import { act, fireEvent, screen } from '@testing-library/react-native';
import { resetOpenGuard } from '@/navigation/open-guard';

/** Taps what a person finds by its name, as soon as it is there; screens open whenever the last tap was. */
export async function tap(
  name: string | RegExp,
  role: 'button' | 'checkbox' | 'link' | 'menuitem' | 'radio' | 'switch' | 'tab' = 'button',
) {
  resetOpenGuard();
  const found = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(found));
}
