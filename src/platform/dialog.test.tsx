/*
 * Checks how dialogs end without an answer: by the screen reader's escape gesture, and by a crash
 * while drawing. Dialogs are opened by plain calls and kept in a list outside React, so a mounted
 * `DialogHost` is what makes them visible here.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { openChoice } from './choice';
import { DialogHost, leaveDialog, openDialog } from './dialog';
import { showToast } from './toast';

jest.mock('./toast');

const noInsets = { bottom: 0, left: 0, right: 0, top: 0 };
const metrics = { frame: { height: 844, width: 390, x: 0, y: 0 }, insets: noInsets };

/**
 * Throws while rendering, since an error boundary doesn't catch what event handlers throw.
 */
function Broken(): never {
  throw new Error('no picture');
}

beforeEach(() => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <IntlProvider locale="en">
        <Text>Home</Text>
        <DialogHost />
      </IntlProvider>
    </SafeAreaProvider>,
  );
});

test("who can't see where a menu ends leaves it by VoiceOver's gesture", async () => {
  const onChoice = jest.fn();
  // Without a source nothing is measured, so the menu is on the screen as soon as `act` returns.
  act(() => void openChoice({ labelCancel: 'Cancel', labels: ['Edit'] }).then(onChoice));
  fireEvent(screen.getByRole('menuitem', { name: 'Edit' }), 'accessibilityEscape');
  expect(screen.queryByText('Edit')).not.toBeOnTheScreen();
  await waitFor(() => expect(onChoice).toHaveBeenCalledWith(undefined));
});

test('a dialog that crashes closes by itself, and the app stays', () => {
  // React logs errors even when a boundary catches them; this keeps the test's output quiet.
  const error = jest.spyOn(console, 'error').mockImplementation();
  const onDismiss = jest.fn();
  act(() => openDialog(() => <Broken />, { onDismiss }));
  expect(screen.getByText('Home')).toBeOnTheScreen();
  // Android takes nothing but a text.
  expect(showToast).toHaveBeenCalledWith('Something went wrong. Try again.');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  // False shows that the broken dialog has left the list, and that the way back is free again.
  expect(leaveDialog()).toBe(false);
  error.mockRestore();
});
