/*
 * Changes the device's language by a mock and lets `updateLocale` follow it. One test makes two
 * changes overlap, the other makes a change during the welcome.
 */
import { act, screen } from '@testing-library/react-native';
import { languages } from '@/assets/locale-data';
import { getPreferredLanguages } from '@/platform/locales';
import { renderScreen } from '@/test/renderScreen';
import { updateLocale } from './start';

jest.mock('@/platform/locales', () => ({ getPreferredLanguages: jest.fn() }));

test('of two changes of the language the last one counts, whichever texts come first', async () => {
  const { store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  await screen.findByText('Membership');
  const choose = (language: string) => {
    jest.mocked(getPreferredLanguages).mockReturnValue([language]);
    return updateLocale(store);
  };

  // Taken before the spy replaces it, so that the mock can still load the real catalogue.
  const { load } = languages.fr;
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(languages.fr, 'load').mockImplementation(() => isAnswered.then(load));
  // French starts first but waits for `answer`. German is done by then, so the late French texts
  // meet a device that prefers German and must be dropped.
  const isFrenchDone = choose('fr-FR');
  await act(() => choose('de-DE'));
  answer();
  await act(() => isFrenchDone);
  expect(await screen.findByText('Mitgliedschaft')).toBeOnTheScreen();
});

test('whoever changes the language while they are being welcomed is welcomed once', async () => {
  jest.mocked(getPreferredLanguages).mockReturnValue(['de-DE']);
  const { rest, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'ada' });
  await rest();
  await act(() => updateLocale(store));
  await rest();
  // Hidden elements count too, or a second welcome beneath the first would go unnoticed.
  expect(screen.getAllByText(/^Willkommen bei/, { includeHiddenElements: true })).toHaveLength(1);
});
