import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';

const organizationId = 'old-brewery';
// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
});

const tap = (name: RegExp | string, role: 'button' | 'checkbox' = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

test('a member books two seats together, and they are taken', async () => {
  await renderScreen('PageOrganizationDesksMain', { organizationId }, { as: 'leo', now });
  await screen.findByText('4 / 6 available');
  await tap(/Long Table/);
  await tap('Seat 2', 'checkbox');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Book for ✦ 2' })).toBeEnabled());
  await tap('Book for ✦ 2');
  expect(await screen.findByText('2 / 6 available')).toBeTruthy();
});
