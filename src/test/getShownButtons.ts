import { Platform } from 'react-native';
import type { BarButtonIf } from '../components/nav-bars/ScreenFrame';

/** What a bar shows to whom these facts are true of: the buttons' ids, "(...)" for those in the menu. */
export function getShownButtons<Input>(
  getButtons: (bar: Input) => readonly BarButtonIf[] | false,
  facts: (keyof Input)[],
  platform: typeof Platform.OS = 'ios',
) {
  jest.replaceProperty(Platform, 'OS', platform);
  const buttons = getButtons(Object.fromEntries(facts.map((fact) => [fact, true])) as Input) || [];
  return buttons.flatMap((button) => (button ? [button.showInContextMenu ? `(${button.id})` : button.id] : []));
}
