import { act, fireEvent, screen } from '@testing-library/react-native';
import { getBuildNumber } from '../../platform/device';
import { renderScreen } from '../../test/renderScreen';
import { fetchOrganizationsGet } from '../organizations/requests';

jest.mock('../../platform/device', () => ({
  ...jest.requireActual('../../platform/device'),
  getBuildNumber: jest.fn(() => '1'),
}));

test('a location that somebody has only asked to join shows how that stands, and lets them change it', async () => {
  const { fetchFromService, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'sam' });
  expect(await screen.findByRole('button', { name: 'Request to join' })).toBeTruthy();

  const membershipRequest = { comment: 'Hello', organizationRef: 'old-brewery', userRef: 'sam' };
  await fetchFromService('/membership_requests/v1.1', {
    body: JSON.stringify({ membershipRequest, user: {} }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  });
  await act(() => store.dispatch(fetchOrganizationsGet({ userRef: 'sam' })));
  expect(screen.getByText('Your request is in review.')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  expect(await screen.findByDisplayValue('Hello')).toBeTruthy();
});

test('a version that the service no longer speaks with asks for an update', async () => {
  jest.mocked(getBuildNumber).mockReturnValue('0');
  await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  expect(await screen.findByText('Your app is outdated')).toBeTruthy();
  expect(screen.queryByText('Old Brewery')).toBeNull();
});
