/*
 * Tests both ways out of a crashed screen: giving up what was saved, and trying again on a
 * display. `Page` throws for as long as `saved.isDamaged` is true, so a test decides when the
 * crash is over.
 */
import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { displayMode } from '@/platform/display-mode';
import { createStore } from '@/store/store';
import { tap } from '@/test/tap';
import { PageErrorBoundary } from './PageErrorBoundary';
import { startOver } from './start';

// Turns `startOver` into a mock, so nothing is really reset and its calls can be checked.
jest.mock('./start');
jest.mock('@/platform/store-page', () => ({ openStorePage: async () => false }));

const windowMetrics = {
  frame: { height: 844, width: 390, x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

const saved = { isDamaged: true };

function Page() {
  if (saved.isDamaged) throw new Error('damaged');
  return <Text>Home</Text>;
}

function renderPage() {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  saved.isDamaged = true;
  render(
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <Provider store={createStore()}>
        <IntlProvider locale="en">
          <PageErrorBoundary>
            <Page />
          </PageErrorBoundary>
        </IntlProvider>
      </Provider>
    </SafeAreaProvider>,
  );
}

test('what was saved and crashes a page is given up by its button, also where no store can be opened', async () => {
  // Only `startOver` repairs the page here, so Home shows only if the button has called it.
  jest.mocked(startOver).mockImplementationOnce(async () => {
    saved.isDamaged = false;
  });
  renderPage();
  await tap('Update');
  expect(await screen.findByText('Home')).toBeTruthy();
});

test("on a display guests can only try again, and get into nobody's account", async () => {
  displayMode.set(true);
  // Calls from the test before would fail the last check.
  jest.mocked(startOver).mockClear();
  renderPage();
  expect(screen.queryByText('Update')).toBeNull();
  // Retry repairs nothing itself; it only renders the page anew.
  saved.isDamaged = false;
  await tap('Retry');
  expect(await screen.findByText('Home')).toBeTruthy();
  expect(startOver).not.toHaveBeenCalled();
  displayMode.set(false);
});
