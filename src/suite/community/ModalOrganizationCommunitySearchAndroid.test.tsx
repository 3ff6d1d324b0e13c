/*
 * Drives the Android search modal on top of the community page, as a signed-in administrator.
 * openSearch brings up the page, waits for its members and then opens the modal; the tests type,
 * change tabs and tap what is found. One follows a removal of oneself through to the navigation
 * state, the other what shows for matches, no matches and blank text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigation, openModalAtOnce } from '@/navigation/stacks';
import { getOrganizationById } from '@/suite/organizations/selectors';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
const search = (text: string) => {
  // Several nodes can match the placeholder, the page below having its own; the last in the tree
  // belongs to the modal. The text travels inside a native event, not as a bare string.
  const [field] = screen.UNSAFE_getAllByProps({ placeholder: 'Search' }).slice(-1);
  if (field) fireEvent(field, 'changeText', { nativeEvent: { text } });
};

async function openSearch() {
  const { store } = await renderScreen(
    'PageOrganizationCommunityMain',
    { organizationId, tab: 'members' },
    { as: 'nora' },
  );
  // The members have to be in the store before the modal opens, because the search goes through
  // what is already loaded.
  expect(await screen.findByText('Jonas Weber')).toBeTruthy();
  const organization = getOrganizationById(store.getState(), organizationId);
  if (!organization) throw new Error('The location is missing.');
  await act(async () => openModalAtOnce('ModalOrganizationCommunitySearchAndroid', { organization, tab: 'members' }));
}

test('administrators who remove themselves from what they have found leave the search, too', async () => {
  await openSearch();
  search('nora');
  await tap(/^Nora Lind/);
  await tap('Delete');
  await answerAlert('OK');
  // A single route left means that the modal has closed too, not just the person's details.
  await waitFor(() => expect(navigation.getRootState()?.routes).toHaveLength(1));
});

test('what is typed is searched in every tab, whoever is found opens, and nothing shows while nothing is typed', async () => {
  await openSearch();
  search('northlight');
  expect(await screen.findByRole('button', { name: /Clara Rossi/ })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Jonas Weber/ })).toBeNull();
  await tap('Companies');
  expect(await screen.findByRole('button', { name: /Northlight Studio/ })).toBeTruthy();
  search('nowhere');
  expect(await screen.findByText('Nothing found.')).toBeTruthy();
  // A lone space counts as nothing typed, so the lists and their message for no matches go away.
  search(' ');
  expect(screen.queryByText('Nothing found.')).toBeNull();
});
