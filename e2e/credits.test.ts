/*
 * Follows money and credits through the gateway's window, which opens as a popup: buying credits,
 * surviving a reload in the middle of a payment, and keeping a card. `openGateway` taps and hands
 * over the window, and `pay` answers in it. As `pay` swallows its errors, the tests rely on what
 * the app shows afterwards, or on the gateway's response.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap } from './app';

const place = '/suite/organizations/old-brewery';
// The sample's bookings lie around today, so that two weeks later the room is free.
const date = new Date(Date.now() + 14 * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);

let app: App | undefined;
// With the variable emptied, an app that fails to start doesn't lead to a second closing of the
// previous one.
afterEach(async () => {
  await app?.close();
  app = undefined;
});

/** The gateway's window, opened by a tap. */
async function openGateway(page: Page, name: string): Promise<Page> {
  // The wait begins together with the tap, or a window that opens at once could be missed.
  const [gateway] = await Promise.all([page.waitForEvent('popup'), tap(page, name)]);
  return gateway;
}

/** The window may have gone before it can say that the tap has reached it. */
const pay = (gateway: Page) => tap(gateway, 'Pay').catch(() => undefined);

test('credits are bought, spent on a room, and both stand in the history', async () => {
  app = await openApp({ as: 'leo', path: `${place}/membership/member/credits` });
  const { page } = app;
  await tap(page, /^✦ 50/);
  await tap(page, 'Money', 'radio');
  await pay(await openGateway(page, 'Get for €72.90'));
  await page.getByText("You've successfully purchased credits.").waitFor();
  await tap(page, 'Done');
  // Leo starts with 24, as the next test shows, so 24 + 50 = 74. The booking for 4 then leaves the
  // 70 expected further down.
  await page.getByText('✦ 74').waitFor();

  await page.goto(new URL(`${place}/rooms/linden-room?date=${date}`, page.url()).href);
  await tap(page, /^Linden Room, Wednesday/);
  await tap(page, /^Personal Credits/, 'radio');
  await tap(page, /^Ends/);
  await tap(page, /\(2 hours\)/, 'radio');
  await tap(page, 'Book for ✦ 4');
  await page.getByText('Booking is made successfully.').waitFor();

  const later = await app.open({ as: 'leo', path: `${place}/membership/member/credits` });
  await later.getByText('✦ 70').waitFor();
  await tap(later, 'Transactions', 'link');
  await later.getByText('+✦ 50').waitFor();
  await tap(later, /Booking Linden Room ∙ Leo Brandt/);
  await later.getByText('Booking Details').waitFor();
});

test('whoever reloads the page while they pay gets the credits once', async () => {
  app = await openApp({ as: 'leo', path: `${place}/membership/member/credits` });
  const { page } = app;
  await tap(page, /^✦ 50/);
  await tap(page, 'Money', 'radio');
  const gateway = await openGateway(page, 'Get for €72.90');
  // The gateway must have loaded before the page that opened it is reloaded, so that the payment
  // is truly under way.
  await gateway.getByRole('button', { name: 'Pay' }).waitFor();
  await page.reload();
  // Nothing is credited before the payment: the balance is still the one from the start.
  await page.getByText('✦ 24').waitFor();
  // An error from the tap would go unnoticed, so the response is what proves the payment. The
  // reload after it must show 74; credits given twice would make 124.
  await Promise.all([gateway.waitForResponse(/\/success$/), pay(gateway)]);
  await page.reload();
  await page.getByText('✦ 74').waitFor();
});

test('a card is added, made the default and deleted', async () => {
  app = await openApp({ as: 'elif', path: `${place}/membership/member/payments` });
  const { page } = app;
  await pay(await openGateway(page, 'Add'));
  await page.getByText('Set Payment Method as Default').waitFor();
  await tap(page, 'OK');
  // The question just answered contains "Default" too, so only the exact text stands for the mark
  // on the card.
  await page.getByText('Default', { exact: true }).waitFor();

  await tap(page, /^Edit, Visa/);
  await tap(page, 'Delete', 'menuitem');
  await tap(page, 'OK');
  await page.getByText(/^Visa/).waitFor({ state: 'detached' });
});
