/*
 * Drives the event screens as a user would, by tapping and reading what is shown, with a test
 * service behind them. Most of the cases open a screen as the administrator nora and one as the
 * guest leo. Where something must happen behind the app's back, a test calls the service directly,
 * replaces fetch or sets the clock. Alerts are answered one at a time, in the order in which they
 * appear.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { loseAnswer } from '@/test/loseAnswer';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

/**
 * The items exist only once "More" has been tapped, and findByRole waits for them to appear.
 */
async function tapInMenu(name: string) {
  await tap('More');
  await act(async () => fireEvent.press(await screen.findByRole('menuitem', { name })));
}

/**
 * Names the event and the organization for the cases that start from this event. The list screen
 * gets it too, where the event id serves the test's own path.
 */
const link = { eventId: 'soup-evening', organizationId: 'old-brewery' };

test('an administrator checks a guest in, gives up the ticket, and makes a host a guest', async () => {
  await renderScreen('PageOrganizationEventDetails', link, { as: 'nora' });
  await tap('Amir Haddad');
  await tap('Check In');
  expect(await screen.findByRole('button', { name: 'Checked In' })).toBeDisabled();
  await tap('Cancel Ticket');
  expect((await answerAlert('OK')).text).toBe('Are you sure you want to cancel ticket? This action is irreversible.');
  // The numbers hang together: six attendees remain after the ticket is given up, and moving the
  // host Elif Kaya over makes seven and leaves the event without hosts.
  expect(await screen.findByText('Attendees (6)')).toBeTruthy();

  await tap('Elif Kaya');
  await tapInMenu('Move to attendees');
  expect(await screen.findByText('Attendees (7)')).toBeTruthy();
  expect(screen.getByText("This event doesn't have hosts.")).toBeTruthy();
});

test('a guest whose check-in lost its answer is in, and no cheat', async () => {
  await renderScreen('PageOrganizationEventDetails', link, { as: 'nora' });
  await tap('Amir Haddad');
  // Waits for the page to finish loading, so that the answer lost next is the one to the check-in
  // and not one to a request made on opening.
  await screen.findByRole('button', { name: 'Check In' });
  loseAnswer();
  await tap('Check In');
  expect(await screen.findByRole('button', { name: 'Checked In' })).toBeDisabled();
});

test('a ticket that somebody has used before says so', async () => {
  const { service } = await renderScreen('PageOrganizationEventDetails', link, { as: 'nora' });
  await tap('Amir Haddad');
  await screen.findByRole('button', { name: 'Check In' });
  // Goes to the service past the app, so the screen knows nothing of this check-in and still
  // offers the button.
  await createSend(service, 'nora')('POST', '/event_users/v1.0/amir-at-soup-evening/checkin');
  // The spy still passes calls through while its argument is worked out, so this is the real time
  // plus 2,000 ms, and from then on the clock stands still.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  await tap('Check In');
  expect((await answerAlert('OK')).text).toBe('The user has already checked in.');
  // Without this the frozen clock would carry over into the tests that follow.
  clock.mockRestore();
});

test('an event that couldn’t be called off is still on, and the administrator hears of it', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationEventDetails', link, { as: 'nora' });
  // The page has to be filled before fetch starts to fail, or there would be no event to call off.
  await screen.findByText('Elif Kaya');
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed');
  };
  await tapInMenu('Cancel Event');
  await answerAlert('OK');
  // The first alert was the confirmation, this second one is the failure.
  expect((await answerAlert('OK')).text).toBe('No internet connection.');
  expect(screen.queryByText('Event is canceled.')).toBeNull();

  // With the connection back, the same steps must now succeed, which shows that the failed try
  // left nothing in the way.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tapInMenu('Cancel Event');
  await answerAlert('OK');
  expect(await screen.findByText('Event is canceled.')).toBeTruthy();
});

test('an administrator makes an event, changes it and finds hosts for it', async () => {
  await renderScreen('PageOrganizationEventsMain', { organizationId: 'old-brewery' }, { as: 'nora' });
  await tap('Create Event');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Chess Club');
  await tap('Create');
  expect(await screen.findByRole('heading', { name: 'Chess Club' })).toBeTruthy();

  await tapInMenu('Edit');
  fireEvent.changeText(await screen.findByLabelText('Location'), 'Quiet Corner');
  await tap('Save');
  expect(await screen.findByText('Quiet Corner')).toBeTruthy();

  await tap('Add Hosts');
  await tap('Leo Brandt', 'checkbox');
  await tap('Mei Tanaka', 'checkbox');
  await tap('Save');
  expect(await screen.findByText('Leo Brandt')).toBeTruthy();
  expect(screen.getByText('Mei Tanaka')).toBeTruthy();
});

test('whoever cancels the last ticket of a full event can have it again', async () => {
  const { service } = await renderScreen('PageOrganizationEventsMain', link, { as: 'leo' });
  // Sends as the administrator while the screen belongs to leo, as changing the event isn't a
  // guest's business.
  const send = createSend(service, 'nora');
  const path = `/events/v1.0/${link.eventId}`;
  const { event } = await send('GET', path);
  // Sets the limit to the present count, so no place is free. "Join" can be enabled at the end
  // only if the cancelled ticket's place is counted as free again.
  await send('PUT', path, { event: { ...event, maxAttendees: event.attendeesCount } });
  await tap(/^Soup Evening/);
  await tap('View Ticket');
  await tap('Cancel Ticket');
  await answerAlert('OK');
  expect(await screen.findByRole('button', { name: 'Join' })).toBeEnabled();
});

test('an event whose dates nobody chose begins when it is sent, and another try is still the first one', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationEventsMain', link, { as: 'nora' });
  await tap('Create Event');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Chess Club');
  // A day after the form was opened. Dates taken on opening would be off by 24 hours and fail the
  // comparison.
  const sent = Date.now() + 24 * 60 * 60 * 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(sent);
  const dates: string[][] = [];
  globalThis.fetch = async (input, init) => {
    // Lets other requests through, so that just the creation is recorded and then fails.
    if (init?.method !== 'POST') return fetchFromService(String(input), init) as Promise<Response>;
    const { endDate, startDate } = JSON.parse(String(init.body)).event;
    dates.push([startDate, endDate]);
    throw new TypeError('offline');
  };
  await tap('Create');
  await answerAlert('OK');
  // The second try is made a minute later; a start taken afresh would differ from the first by 60
  // seconds.
  clock.mockReturnValue(sent + 60_000);
  await tap('Create');
  await answerAlert('OK');
  clock.mockRestore();
  // The default event starts at the moment of sending and lasts one hour. Both tries must carry
  // this same pair, and a third request would fail the comparison too.
  const expected = [sent, sent + 60 * 60 * 1000].map((time) => new Date(time).toISOString());
  expect(dates).toEqual([expected, expected]);
});
