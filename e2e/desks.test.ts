/*
 * Books desks on a day well ahead, moves and deletes such a booking, and lets two people go for
 * the same last seat. The days are worked out once on loading, so the tests and their expectations
 * agree on them. `openDesks` opens the list for that Tuesday, and a second person joins the app
 * that the first one started.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap, tapOn } from './app';

const dayMsec = 24 * 60 * 60 * 1000;

/** A Tuesday next week or the week after: far from the sample's bookings, and never closed. */
function getTuesday() {
  const start = new Date(Date.now() + 7 * dayMsec);
  // Adds the days missing until a Tuesday, which is day 2. The 9 is 2 + 7 and keeps the difference
  // positive: a Wednesday gives (9 - 3) % 7 = 6, a Tuesday 0. The result lies 7 to 13 days ahead,
  // counted in UTC.
  return new Date(start.getTime() + ((9 - start.getUTCDay()) % 7) * dayMsec);
}
const tuesday = getTuesday();
const wednesday = new Date(tuesday.getTime() + dayMsec);

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

async function openDesks(as: string): Promise<Page> {
  app ??= await openApp();
  return app.open({ as, path: `/suite/organizations/old-brewery/desks?date=${tuesday.toISOString().slice(0, 10)}` });
}

const openDesk = (page: Page, title: string) => tap(page, new RegExp(`^${title}`));
test('two seats booked together move to another day, and are free again once they are deleted', async () => {
  const page = await openDesks('leo');
  await openDesk(page, 'Long Table');
  // Seat 1 is already chosen when the form opens, so one more tick makes two seats and a price of
  // 2.
  await tap(page, 'Seat 2', 'checkbox');
  await tap(page, 'Book for ✦ 2');
  await page.getByText('4 / 6 available').waitFor();

  await tap(page, 'Desk Bookings');
  await tapOn(page.getByText('Seats: 1 and 2'));
  await tap(page, 'Edit');
  await tap(page, /^Date/);
  // Written in UTC like the date in the address; in a local zone the name could fall on the day
  // before or after.
  const label = new Intl.DateTimeFormat('en-US', { dateStyle: 'full', timeZone: 'UTC' }).format(wednesday);
  await tap(page, label);
  await tap(page, 'OK');
  await tap(page, 'Save');
  await page.getByText('Booking changed.').waitFor();
  await page.getByText(label.replace('Wednesday, ', '')).waitFor();
  await tap(page, 'Back');
  // Tuesday has to be empty now, and the next day holds the booking: it was moved, not copied.
  await page.getByText('No Bookings').waitFor();

  await tap(page, 'Next');
  await tapOn(page.getByText('Seats: 1 and 2'));
  await tap(page, 'Delete');
  await tap(page, 'OK');
  await page.getByText('✦ 2 successfully refunded.').waitFor();
  await tap(page, 'Desks');
  await page.getByText('6 / 6 available').waitFor();
});

test('whoever finds the last seat taken reads why, and pays nothing', async () => {
  const first = await openDesks('leo');
  const second = await openDesks('mei');
  await openDesk(first, 'Corner Desk');
  await openDesk(second, 'Corner Desk');
  await tap(first, 'Book for ✦ 1');
  // The first form closes once its booking is through. Without this wait the two could overtake
  // each other, and either might win.
  await first.getByText('New Desk Booking').waitFor({ state: 'detached' });
  await tap(second, 'Book for ✦ 1');
  await second.getByText('Another booking already exists at the same time.').waitFor();
  await tap(second, 'OK');
  await second.getByText('Fully booked').waitFor();
  await tap(second, 'Close');
  await second.getByText('Garden Desk').waitFor();
  expect(await second.getByText('Corner Desk').count()).toBe(0);
});
