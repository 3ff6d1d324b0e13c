import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/renderScreen';

const now = new Date('2026-10-13T10:24:00+02:00');

beforeEach(() => jest.useFakeTimers({ advanceTimers: true, now }));
afterEach(() => jest.useRealTimers());

test('shows all rooms on the day that the link names, and the days beside it', async () => {
  const props = { date: '2026-10-14', organizationId: 'old-brewery' };
  await renderScreen('PageOrganizationRoomsCalendar', props, { as: 'leo', now });
  expect(await screen.findByRole('button', { name: 'Coaching, Mei Tanaka, 9:30 AM – 10:00 AM' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Focus, My Booking, 2:00 PM – 3:00 PM' })).toBeOnTheScreen();
  expect(
    screen.getByRole('button', { name: /^Phone Booth, Wednesday, October 14, 8:00 AM – 8:00 PM/ }),
  ).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Previous' }));
  expect(await screen.findByRole('button', { name: /^Rehearsal, Clara Rossi/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Coaching/ })).toBeNull();
});
