/*
 * Runs the ticket modal through cancellation with a replaced fetch, answered alerts and, where
 * time matters, a replaced clock. Each test first waits for the holder's name and only then swaps
 * fetch, so that the requests of opening the modal don't reach the replacement. The name
 * disappearing is the sign that the ticket was cancelled and the modal closed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import type { Event, EventUser } from '../types';

/**
 * The start lies far ahead, so by the real clock a refund is still possible. One hour before 10:00
 * puts the limit at 09:00 UTC.
 */
const event: Event = {
  applicationType: 'purchase',
  currencyCode: 'EUR',
  endDate: '2099-10-13T12:00:00Z',
  id: 'breakfast',
  networkRef: 'fernhill',
  refundThreshold: 'REFUND_THRESHOLD_ONE_HOUR',
  startDate: '2099-10-13T10:00:00Z',
  timezoneId: 'Europe/Berlin',
  title: 'Breakfast',
};
/**
 * Credits that were spent are negative here, yet the texts are expected to say 3.
 */
const eventUser: EventUser = {
  eventRef: 'breakfast',
  id: 'ticket',
  paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL',
  role: 'EVENT_ROLE_TYPE_ATTENDEE',
  transactionCreditsAmount: -3,
  userRef: 'leo',
};

// The second answers are functions, so that each Response is created within its own test. An error
// saying that the ticket is missing counts as success, because the first attempt may have deleted
// it before its answer was lost.
test.each([
  ['a failure can be tried again', () => Response.json({ refund: { credits: 3, money: 0 } })],
  [
    'one whose answer got lost is done',
    () => Response.json({ error: { type: 'EXCEPTION_EVENT_USER_IS_MISSING' } }, { status: 400 }),
  ],
])('a ticket is cancelled after a word on its refund; %s', async (_, getSecondAnswer) => {
  await renderScreen('ModalOrganizationEventPass', { event, eventUser }, { as: 'leo' });
  expect(await screen.findByText('Leo Brandt')).toBeTruthy();
  // The first attempt fails with status 500, and the row supplies the answer to the second. A
  // third would get a network error.
  const answers = [Response.json({ error: {} }, { status: 500 }), getSecondAnswer()];
  const send = jest.fn(async () => answers.shift() ?? Response.error());
  globalThis.fetch = send;

  fireEvent.press(screen.getByRole('button', { name: 'Cancel Ticket' }));
  expect((await answerAlert('OK')).text).toBe('Are you sure you want to cancel ticket? 3 will be refunded.');

  // No alert is answered after this press: trying again sends the request without repeating the
  // question.
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.queryByText('Leo Brandt')).toBeNull());
  expect(send).toHaveBeenCalledTimes(2);
});

test('whoever thinks about it past the limit is asked anew', async () => {
  await renderScreen('ModalOrganizationEventPass', { event, eventUser }, { as: 'leo' });
  await screen.findByText('Leo Brandt');
  globalThis.fetch = jest.fn(async () => Response.json({}));
  // Without a mocked value the spy still returns the real time, so the question is first worded
  // before the limit.
  const clock = jest.spyOn(Date, 'now');

  fireEvent.press(screen.getByRole('button', { name: 'Cancel Ticket' }));
  // 09:30 is past the limit of 09:00. Agreeing to the outdated text therefore brings up a second
  // question instead of a request.
  clock.mockReturnValue(Date.parse('2099-10-13T09:30:00Z'));
  expect((await answerAlert('OK')).text).toContain('3 will be refunded.');
  expect((await answerAlert('Back')).text).toContain('No credits will be refunded.');
  expect(fetch).not.toHaveBeenCalled();
  // Gives the real clock back, or the following tests would start in 2099.
  clock.mockRestore();
});

// Both answers are empty objects, so only the time of the answer differs: half an hour past the
// limit, or twelve days before it.
test.each([
  ['the limit passes meanwhile', '2099-10-13T09:30:00Z', 'The ticket was canceled, but it was too late for a refund.'],
  ['there is time enough', '2099-10-01T09:30:00Z', undefined],
])('a refund that the service doesn’t tell of counts as too late only if %s', async (_, answeredAt, lastText) => {
  await renderScreen('ModalOrganizationEventPass', { event, eventUser }, { as: 'leo' });
  await screen.findByText('Leo Brandt');
  const clock = jest.spyOn(Date, 'now');
  globalThis.fetch = jest.fn(async () => {
    // The clock moves while the request is under way, after the question was answered in time.
    clock.mockReturnValue(Date.parse(answeredAt));
    return Response.json({});
  });
  fireEvent.press(screen.getByRole('button', { name: 'Cancel Ticket' }));
  await answerAlert('OK');
  await waitFor(() => expect(screen.queryByText('Leo Brandt')).toBeNull());
  // The second argument of Alert.alert is the message below the title.
  expect(jest.mocked(Alert.alert).mock.lastCall?.[1]).toBe(lastText);
  clock.mockRestore();
});
