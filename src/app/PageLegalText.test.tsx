/*
 * Checks both legal pages, privacy and terms, by their heading and the opening words of their
 * text. The start page is rendered first for its store alone.
 */
import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { renderScreen, windowMetrics } from '@/test/renderScreen';
import { StoreProvider } from './App';
import PageLegalText from './PageLegalText';

test.each([
  ['privacy', 'Privacy Policy', /^We keep what we need/],
  ['terms', 'Terms of Use', /^Leave every place/],
] as const)('the address of the %s shows those of the network', async (name, title, text) => {
  // PageLegalText then stands around this same store, so its text must come from the app config in
  // there.
  const { store } = await renderScreen('PageOrganizationsMyMain', {});
  render(
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <StoreProvider store={store}>
        <PageLegalText name={name} />
      </StoreProvider>
    </SafeAreaProvider>,
  );
  // These queries don't wait: the text must be there at the first render.
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});
