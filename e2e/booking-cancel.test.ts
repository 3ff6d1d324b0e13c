/*
 * Covers what can happen to a booking once it exists: deletion with or without a refund, and a
 * payment made up for later. Deletions go through `deleteBooking`, which reads the announced
 * consequence before it confirms; the test then looks for the matching result. The unpaid booking
 * is posted straight to the service, so no form or first payment window is needed.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap, tapOn } from './app';

const hourMsec = 60 * 60 * 1000;

let app: App | undefined;
afterEach(() => app?.close());

/**
 * The title becomes a regular expression as it is: it may match anywhere in the link's name, and
 * characters such as parentheses would act as syntax.
 */
async function deleteBooking(page: Page, title: string, consequence: string) {
  await tap(page, new RegExp(title), 'link');
  await tap(page, 'Delete');
  await page.getByText(`Are you sure you want to delete this booking? ${consequence}`).waitFor();
  await tap(page, 'OK');
}

test('a member gets credits back for a booking that lies ahead, and none for one that is over', async () => {
  app = await openApp({ as: 'leo', path: '/suite/organizations/old-brewery/membership/member/bookings' });
  const { page } = app;
  await deleteBooking(page, 'Pitch practice', '✦ 4 will be refunded.');
  await page.getByText('✦ 4 successfully refunded.').waitFor();
  await page.getByRole('link', { name: 'Pitch practice' }).waitFor({ state: 'detached' });

  await tap(page, 'Past', 'tab');
  const latest = page.getByRole('link', { name: 'Stand-up' }).filter({ visible: true }).first();
  // A locator is looked up anew at each use, so after the deletion `latest` would point at the
  // next "Stand-up". The label pins down the one that is meant to go.
  const label = (await latest.getAttribute('aria-label')) ?? '';
  await deleteBooking(page, label, 'No credits will be refunded.');
  await page.getByRole('link', { name: label }).waitFor({ state: 'detached' });
  // `count` doesn't wait, so it has a meaning only after the link is gone.
  expect(await page.getByText('✦ 2 successfully refunded.').count()).toBe(0);
});

test('a booking whose payment window was closed is paid later, on its own page', async () => {
  app = await openApp({ as: 'leo' });
  const { page } = app;
  const dateStart = Date.now() + 14 * 24 * hourMsec;
  const roomBooking = {
    attendees: [],
    dateEnd: dateStart + hourMsec,
    dateStart,
    id: 'unpaid',
    memo: '',
    paymentType: 'PAYMENT_TYPE_STRIPE',
    roomRef: 'brew-hall',
    title: 'Summer party',
    userRefOwner: 'leo',
  };
  // Requests made through the page carry its cookies, so the service takes this one as coming from
  // the person signed in there.
  await page.request.post(new URL('/room_bookings/v1.0', page.url()).href, { data: { roomBooking } });
  await page.goto(new URL('/suite/organizations/old-brewery/rooms/booking/unpaid', page.url()).href);

  const complete = page.getByRole('button', { name: 'Complete Payment' });
  // The wait for the window starts together with the tap; started afterwards, it could miss a
  // window that opens at once.
  const [gateway] = await Promise.all([page.waitForEvent('popup'), tapOn(complete)]);
  await tap(gateway, 'Pay');
  await page.getByText('Booking paid successfully.').waitFor();
  await complete.waitFor({ state: 'detached' });
});
