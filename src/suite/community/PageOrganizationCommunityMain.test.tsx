/*
 * Tests the community page as the administrator nora sees it: member counts, offline behaviour,
 * the currency of unpaid bills and the table on wide screens. Each test renders a screen against
 * the test service and then steers it through one of three means: a replaced fetch, changed window
 * dimensions or actions dispatched straight to the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { pushPage } from '@/navigation/stacks';
import { getSavedOrganization } from '@/test/organizationElsewhere';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { getCompanyById } from './companies/selectors';
import type { Company } from './companies/types';

const organizationId = 'old-brewery';
/**
 * Wide enough for the page to leave its mobile layout, which it decides by comparing the window's
 * width with a maximum.
 */
const wide = { fontScale: 1, height: 768, scale: 1, width: 1024 };

test('nobody counts a company’s members before they are loaded', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId },
    { as: 'nora' },
  );
  // Dimensions are shared by the tests of this file, so the original ones are kept here and set
  // again at the end.
  const { screen: device, window } = { screen: Dimensions.get('screen'), window: Dimensions.get('window') };
  await act(async () => Dimensions.set({ screen: wide, window: wide }));
  // Only the memberships fail. A path such as /membership_requests/v1.0 doesn't contain this text
  // and still gets through, so the companies load without their members.
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    if (input.includes('/memberships')) throw new TypeError('offline');
    return fetchFromService(input, init);
  }) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationCommunityMain', props: { organizationId } }));
  expect(await screen.findByText('Northlight Studio')).toBeTruthy();
  // The company is on screen by now, so a count worked out from missing data would show up as "No
  // Members" or "1 Member".
  expect(screen.queryByText(/^(No|1) Member/)).toBeNull();

  // With the service back, the members are loaded again from their own tab; the companies tab must
  // then show the real count.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Members');
  await tap('Retry');
  await tap('Companies');
  expect(await screen.findByText('2 Members')).toBeTruthy();
  await act(async () => Dimensions.set({ screen: device, window }));
});

test('on iPhones a company can be created also while the list couldn’t be loaded', async () => {
  await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'nora' });
  // Replaced after the first screen has rendered, so that only what the community page asks for
  // fails.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await act(async () => pushPage({ name: 'PageOrganizationCommunityMain', props: { organizationId } }));
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  await tap('Create Company');
  expect(await screen.findByLabelText('Name')).toBeTruthy();
});

test('what a company owes is in the currency of its bills, though the location has changed its own', async () => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId },
    { as: 'nora' },
  );
  // Only the store's copy of the location changes to USD, while the bills of its companies stay in
  // euros.
  const organization = { ...(await getSavedOrganization(fetchFromService, organizationId)), currencyCode: 'USD' };
  await act(async () => {
    store.dispatch({ type: 'FETCH_ORGANIZATION_GET_SUCCESS', meta: { organizationId }, payload: { organization } });
    pushPage({ name: 'PageOrganizationCommunityMain', props: { organizationId } });
  });
  await waitFor(() => expect(screen.getAllByText(/Unpaid Bills €180\.00$/)).toHaveLength(2));
});

// A company's balance has the opposite sign of its unpaid bills. With billBalanceTotal at 20 the
// company has paid 20 too much, which the column shows as -€20.00.
test('administrators see in a table who has paid too much, and its header also when a search finds nothing', async () => {
  const device = { screen: Dimensions.get('screen'), window: Dimensions.get('window') };
  await act(async () => Dimensions.set({ screen: wide, window: wide }));
  const { store } = await renderScreen('PageOrganizationCommunityMain', { organizationId }, { as: 'nora' });
  const company = getCompanyById(store.getState(), 'northlight-studio');
  expect(await screen.findAllByText('€180.00')).toHaveLength(2);
  await act(async () => {
    const payload = { company: { ...company, billBalanceTotal: 20 } as Company };
    store.dispatch({ type: 'FETCH_COMPANY_GET_SUCCESS', meta: { companyId: 'northlight-studio' }, payload });
  });
  expect(await screen.findByText('-€20.00')).toBeTruthy();
  // Several elements carry this placeholder, and the last match is the one that receives the text.
  const [search] = screen.UNSAFE_getAllByProps({ placeholder: 'Search' }).slice(-1);
  if (search) fireEvent(search, 'changeText', { nativeEvent: { text: 'nowhere' } });
  expect(await screen.findByText('Nothing found.')).toBeTruthy();
  // The column title must still be there although no row matches.
  expect(screen.getByText('Unpaid Bills')).toBeTruthy();
  await act(async () => Dimensions.set(device));
});
