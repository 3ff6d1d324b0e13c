/*
 * Checks that list pages keep working through a lost connection: each shows the error although its
 * data is already in the store, and recovers after a retry. A table gives the page, the part of
 * the address that shall fail and the request that fills the store first. The order matters: fill
 * the store, break the network, open the page, mend the network, tap. The failure is made by
 * swapping the global `fetch` for one that rejects matching addresses only.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import type { ScreenName } from '@/navigation/table';
import type { Thunk } from '@/store/store';
import whiteLabel from '../../config/white-label.json';
import { renderScreen } from '../test/renderScreen';
import { tap } from '../test/tap';
import { fetchBenefitsByNetworkRefGet } from './benefits/requests';
import { fetchCreditOptionsGet } from './credits/requests';
import { fetchDesksGet } from './desks/requests';
import { fetchGuidesGet } from './information/guides/requests';
import { fetchPlansGet } from './plans/requests';
import { fetchRoomsGet } from './rooms/requests';
import { fetchServicesByNetworkRefGet } from './services/requests';
import { fetchTicketsGet } from './support/requests';

const organizationId = 'old-brewery';
const { networkId: networkRef } = whiteLabel.config;

/**
 * `known` is a function so that the thunk is made when its own test runs. The information page
 * stands here twice with the same known guides: once its guides fail, once its '/networks_ssids'
 * request does, and either has to bring up the message.
 */
const lists: [page: ScreenName, path: string, known: () => Thunk<Promise<unknown>>][] = [
  ['PageOrganizationBenefitsMain', '/benefits/v1.0', () => fetchBenefitsByNetworkRefGet({ networkRef })],
  ['PageOrganizationCommunityCreditOptionsMain', '/credit_options/', () => fetchCreditOptionsGet({ organizationId })],
  ['PageOrganizationCommunityPlansMain', '/plans/', () => fetchPlansGet({ organizationId })],
  ['PageOrganizationDesksAll', '/desks', () => fetchDesksGet({ organizationId })],
  ['PageOrganizationDesksMain', '/desks', () => fetchDesksGet({ organizationId })],
  ['PageOrganizationInformationMain', '/guides/', () => fetchGuidesGet({ organizationId })],
  ['PageOrganizationInformationMain', '/networks_ssids', () => fetchGuidesGet({ organizationId })],
  ['PageOrganizationMembershipUserCredits', '/credit_options/', () => fetchCreditOptionsGet({ organizationId })],
  ['PageOrganizationRoomsCalendar', '/rooms', () => fetchRoomsGet({ organizationId })],
  ['PageOrganizationRoomsMain', '/rooms', () => fetchRoomsGet({ organizationId })],
  ['PageOrganizationServicesMain', '/services/', () => fetchServicesByNetworkRefGet({ networkRef })],
  ['PageOrganizationSupportMain', '/tickets/', () => fetchTicketsGet({ organizationId })],
];

test.each(lists)(
  '%s says that it couldn’t be loaded beside what is known, and asks again',
  async (name, path, load) => {
    // Starts on another page, so that the tested one mounts only after the store is filled and the
    // network is broken.
    const { fetchFromService, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
    await act(() => store.dispatch(load()));
    // Only addresses that contain `path` fail; the rest still reach the test service, so the
    // message can't stem from another request. A TypeError is what a real `fetch` rejects with
    // when the network is down.
    globalThis.fetch = (async (url: string, init?: RequestInit) =>
      url.includes(path) ? Promise.reject(new TypeError('offline')) : fetchFromService(url, init)) as typeof fetch;
    await act(async () => pushPage({ name, props: { organizationId } }));
    expect(await screen.findByText('No internet connection.')).toBeTruthy();
    // Has to come before the tap, or the retry would run into the same rejection.
    globalThis.fetch = fetchFromService as typeof fetch;
    await tap('Retry');
    await waitFor(() => expect(screen.queryByText('No internet connection.')).toBeNull());
  },
);
