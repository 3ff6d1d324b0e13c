/*
 * Books one room in many ways: with credits, through the payment window, for somebody else,
 * against a rival and over a broken connection. `openForm` brings a person to the form for a fixed
 * room and day, `book` sends it, and `getOwnBooking` shows what became of it in the calendar.
 * People opened within one test share an app, and therefore compete for the same time. Counts are
 * taken after a wait for something visible, since `count` itself doesn't wait.
 */
import type { Page } from 'playwright-core';
import { type App, answerPayment, openApp, tap } from './app';

// The sample's bookings lie around today, so that two weeks later the room is free.
const date = new Date(Date.now() + 14 * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
const path = `/suite/organizations/old-brewery/rooms/linden-room?date=${date}`;

let app: App | undefined;
// `openForm` starts an app only while the variable is empty, so without the reset the next test
// would get the closed one.
afterEach(async () => {
  await app?.close();
  app = undefined;
});

/** For the same time, whoever asks. */
async function openForm(as: string): Promise<Page> {
  // The first call starts the app and later ones join it: leo and amir meet in one service instead
  // of having a room each.
  app ??= await openApp();
  const page = await app.open({ as, path });
  await tap(page, /^Linden Room, Wednesday/);
  return page;
}

/**
 * Matches the button once it names a price, not while it reads just "Book".
 */
const book = (page: Page) => tap(page, /^Book for/);
const getOwnBooking = (page: Page) => page.getByRole('button', { name: /My booking/ });

test('a member books with credits', async () => {
  const page = await openForm('leo');
  await tap(page, /^Personal Credits/, 'radio');
  await tap(page, /^Ends/);
  await tap(page, /\(2 hours\)/, 'radio');
  await tap(page, 'Book for ✦ 4');
  await page.getByText('Booking is made successfully.').waitFor();
  await getOwnBooking(page).waitFor();
});

test('a price that comes under an impatient finger can be read before the next tap books', async () => {
  app = await openApp({ as: 'leo', path });
  const { page } = app;
  // The executor below runs at once, so the real function is in place before anything calls it.
  // The empty one satisfies the compiler, which can't see that.
  let showPrice = () => {};
  const isTapped = new Promise<void>((resolve) => {
    showPrice = resolve;
  });
  // Holds back the answer with the payment methods until `showPrice` is called. It has to be in
  // place before the form opens and asks for them.
  await page.route(/payments\/.*\/methods/, async (route) => {
    await isTapped;
    await route.continue();
  });
  await tap(page, /^Linden Room, Wednesday/);
  await page.getByRole('button', { exact: true, name: 'Book' }).waitFor();
  const now = Date.now() + 1000;
  // The page's clock stands still from here, so the early click, the arrival of the price and the
  // next click all fall into the same moment for the page.
  await page.clock.setFixedTime(now);
  // `force` skips the checks for whether the button can be clicked, as a finger does.
  await page.getByRole('button', { exact: true, name: 'Book' }).click({ force: true });
  showPrice();
  await page.getByRole('button', { name: /^Book for/ }).click();
  // One second later by the page's clock. The count below shows that neither earlier click has
  // booked, and the tap after it does.
  await page.clock.setFixedTime(now + 1000);
  expect(await getOwnBooking(page).count()).toBe(0);
  await book(page);
  await getOwnBooking(page).waitFor();
  expect(await getOwnBooking(page).count()).toBe(1);
});

// The columns are the tap in the payment window, the text that follows, the button that leads
// back, and the bookings left in the calendar. A declined card leaves 0, but a closed window
// leaves 1, because that booking waits for its payment.
test.each([
  ['Pay', 'Booking Success', 'Done', 1],
  ['Fail', 'The card was declined.', 'Go Back', 0],
  ['Close', 'will be deleted in 15 minutes if the payment is not completed.', 'Go Back', 1],
])('in the payment window a member taps %s', async (choice, outcome, button, bookingCount) => {
  const page = await openForm('leo');
  await tap(page, 'Money', 'radio');
  await answerPayment(page, () => book(page), choice);
  await page.getByText(outcome).waitFor();
  await tap(page, button);
  await page.getByText('New Booking').waitFor({ state: 'detached' });
  expect(await getOwnBooking(page).count()).toBe(bookingCount);
});

test('whoever is second keeps their form and reads why', async () => {
  const first = await openForm('leo');
  // Both forms are open before either person books, so the second can't yet know that the time
  // will be taken.
  const second = await openForm('amir');
  await second.getByRole('textbox', { name: 'Title' }).fill('Interviews');
  await book(first);
  await getOwnBooking(first).waitFor();
  await book(second);
  await second.getByText('Another booking already exists at the same time.').waitFor();
  await tap(second, 'OK');
  expect(await second.getByRole('textbox', { name: 'Title' }).inputValue()).toBe('Interviews');
});

test('an administrator books for somebody else, at a price of their own', async () => {
  const page = await openForm('nora');
  await tap(page, /^Booker/);
  await tap(page, /^Mei Tanaka/, 'radio');
  await tap(page, /^Personal Bill/, 'radio');
  // The comma is meant as a decimal sign: "5,5" has to come out as €5.50 on the button.
  await page.getByRole('textbox', { name: 'Price, EUR' }).fill('5,5');
  await tap(page, 'Book for €5.50');
  await page.getByRole('button', { name: /Mei Tanaka/ }).waitFor();
});

test('whoever taps again in another window, after the answer got lost in the first, books once', async () => {
  const page = await openForm('leo');
  const opening = page.waitForEvent('popup');
  await page.evaluate((url) => void window.open(url), path);
  const other = await opening;
  await tap(other, /^Linden Room, Wednesday/);
  let isSent = false;
  await page.route(/room_bookings\/v1\.0/, async (route) => {
    // The first request does reach the service, which can store the booking, but the page sees a
    // failed connection. Later requests from this page are dropped without being sent; the other
    // window isn't affected.
    if (!isSent) await route.fetch();
    isSent = true;
    return route.abort();
  });
  await book(page);
  await page.getByText('No internet connection.').waitFor();
  await book(other);
  await other.getByText('Booking is made successfully.').waitFor();
  // Waiting on a locator with two matches throws, so `first` leaves it to the count below to
  // report a double booking.
  await getOwnBooking(other).first().waitFor();
  expect(await getOwnBooking(other).count()).toBe(1);
});
