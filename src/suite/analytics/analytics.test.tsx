import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';
import { tap } from '../../test/tap';

const organizationId = 'old-brewery';
// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
});

test.skip('debug', async () => {
  await renderScreen('PageOrganizationAnalyticsMain', { organizationId }, { as: 'nora', now });
  await tap(/^Rooms/);
  await screen.findByText('Bookings by Room');
  screen.debug();
});
