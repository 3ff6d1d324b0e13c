/*
 * Takes leo through joining a paid event with each ending of the payment window, and nora through
 * checking in a ticket. The outcome is judged by the button that the event shows afterwards. One
 * test makes the browser refuse the first window, so that the app has to offer a tap of its own.
 */
import { type App, answerPayment, openApp, tap } from './app';

const events = '/suite/organizations/old-brewery/events';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

// The last column is the button left on the event: a ticket after paying, a fresh start after a
// declined card, and the open payment after a closed window.
test.each([
  ['Pay', 'Good job!', 'Done', 'View Ticket'],
  ['Fail', 'The card was declined.', 'Go Back', 'Join'],
  ['Close', 'will be deleted in 15 minutes if the payment is not completed.', 'Go Back', 'Complete Payment'],
])('a member who joins an event and taps %s in the payment window', async (choice, outcome, button, next) => {
  app = await openApp({ as: 'leo', path: `${events}/pricing-talk/details` });
  const { page } = app;
  await tap(page, 'Join');
  await tap(page, 'Money', 'radio');
  await answerPayment(page, () => tap(page, 'Join for €7.50'), choice);
  await page.getByText(outcome).waitFor();
  await tap(page, button);
  await page.getByRole('button', { name: next }).waitFor();
});

test('a payment page that the browser has blocked opens by a tap of its own', async () => {
  app = await openApp({ as: 'leo', path: `${events}/pricing-talk/details` });
  const { page } = app;
  await tap(page, 'Join');
  await tap(page, 'Money', 'radio');
  await page.evaluate(() => {
    const { open } = window;
    // Returns null, as browsers do for a blocked window, and puts the real function back in the
    // same call. The tap on "Open" can therefore open a window.
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await tap(page, 'Join for €7.50');
  await answerPayment(page, () => tap(page, 'Open'), 'Pay');
  await page.getByText('Good job!').waitFor();
});

test('whoever scans a ticket at the door checks its holder in, once', async () => {
  app = await openApp({ as: 'nora', path: `${events}/leo-at-soup-evening` });
  const { page } = app;
  await tap(page, 'Check In');
  await page.getByRole('button', { name: 'Checked In' }).waitFor();

  // A page opened afresh has to learn from the service that leo is checked in.
  const second = await app.open({ as: 'nora', path: `${events}/soup-evening/details` });
  await tap(second, 'Leo Brandt, Checked In', 'link');
  await second.getByRole('button', { name: 'Checked In' }).waitFor();
  // A disabled button is what keeps a ticket from being used twice.
  expect(await second.getByRole('button', { name: 'Checked In' }).isDisabled()).toBe(true);
});
