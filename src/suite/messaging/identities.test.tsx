/*
 * Mounts the two identity components with a real store and checks what reaches the support chat
 * and the messenger. Crisp is replaced at module level, because `CrispIdentity` imports its
 * functions; the Intercom messenger is a plain object of mocks passed as a prop. Both tests
 * unmount at the end to check the cleanup.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { resetCrispSession, updateCrispSession } from '@/platform/crisp';
import { createStore, type Store } from '@/store/store';
import type { Network } from '@/suite/organizations/types';
import { CrispIdentity } from './CrispIdentity';
import { IntercomIdentity } from './IntercomIdentity';

jest.mock('@/platform/crisp', () => ({ resetCrispSession: jest.fn(), updateCrispSession: jest.fn() }));

/**
 * Has no `userRef`, photo or phone number, which exercises the fallbacks. The 900 milliseconds in
 * `createDate` show that the sign-up time is rounded down.
 */
const user = { createDate: '2024-03-04T09:00:00.900Z', email: 'nora@fernhill.example', id: 'nora', name: 'Nora' };
const network: Network = { id: 'fernhill', title: 'Fernhill' };

/**
 * Supplies the store and the locale that the components read through hooks; without these
 * providers they would throw.
 */
const show = (store: Store, content: ReactNode) =>
  render(
    <Provider store={store}>
      <IntlProvider locale="en">{content}</IntlProvider>
    </Provider>,
  );

test('the support hears once who asks, then only of changes, and forgets them in the end', () => {
  const store = createStore();
  // Fills the configuration before mounting, so that the first sending already holds company and
  // website.
  store.dispatch({
    type: 'FETCH_APP_CONFIG_GET_SUCCESS',
    meta: {},
    payload: { ...network, domain: 'fernhill.example' },
  });
  const { unmount } = show(store, <CrispIdentity user={user} />);
  // Avatar and phone are sent as empty strings, while the missing `tokenId` is left out.
  expect(updateCrispSession).toHaveBeenLastCalledWith({
    avatar: '',
    company: 'Fernhill',
    email: 'nora@fernhill.example',
    nickname: 'Nora',
    phone: '',
    segment: 'customer',
    website: 'fernhill.example',
  });

  // `act` lets the new title reach the component and its effect run before the next check.
  act(() => {
    const payload = { network: { ...network, title: 'Fernhill & Friends' } };
    store.dispatch({ type: 'FETCH_NETWORK_UPDATE_SUCCESS', meta: { networkId: 'fernhill' }, payload });
  });
  // Name, email and the rest are unchanged, so they must not be sent again.
  expect(updateCrispSession).toHaveBeenLastCalledWith({ company: 'Fernhill & Friends' });
  // One call for the mount and one for the title: a further call would mean that unchanged data
  // was sent.
  expect(updateCrispSession).toHaveBeenCalledTimes(2);

  unmount();
  expect(resetCrispSession).toHaveBeenCalledTimes(1);
});

test('the messenger hears who writes, since when and for which companies', () => {
  const messenger = { logIn: jest.fn(), logOut: jest.fn(), show: jest.fn(), update: jest.fn() };
  const { unmount } = show(createStore(), <IntercomIdentity messenger={messenger} user={user} />);
  expect(messenger.logIn).toHaveBeenCalledWith('nora');
  // The fresh store has no memberships, hence no companies. The email is undefined although the
  // user has one, because it is read from the settings and not from the user. 09:00:00.900 UTC on
  // 4 March 2024 becomes 1709542800 seconds.
  expect(messenger.update.mock.calls).toEqual([
    [{ companies: [], email: undefined, languageOverride: 'en', name: 'Nora', signedUpAt: 1_709_542_800 }],
  ]);
  unmount();
  expect(messenger.logOut).toHaveBeenCalledTimes(1);
});
