/*
 * Checks the app in languages other than English: that missing texts are fetched once the
 * connection returns, and that a room can be booked from home with the words of each language.
 * Every test opens its own app with a locale.
 */
import { type App, openApp, tap } from './app';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
});

test('texts that the line has lost at the start come as soon as it is back', async () => {
  app = await openApp({ locale: 'de' });
  const { page } = app;
  await page.route('**/de-*', (route) => route.abort());
  await page.reload();
  // The English label shows that the page has started without its German texts.
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
  await page.context().setOffline(true);
  // The block is lifted while the browser is offline, so the texts can arrive only after the
  // connection is back, without a reload.
  await page.unroute('**/de-*');
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Anmelden' }).first().waitFor();
});

test.each([
  ['de', 'Räume', 'Weiter', /^Für ✦ \d+ buchen$/, 'Buchung erstellt.', /^Meine Buchung, /],
  ['ko', '회의실', '다음', /^✦ \d+로 예약하기$/, '예약이 완료되었습니다.', /^내 예약, /],
])('from home to a booked room in %s', async (locale, rooms, next, book, success, ownBooking) => {
  app = await openApp({ as: 'leo', locale, path: '/suite' });
  const { page } = app;
  await page.locator(`html[lang=${locale}]`).waitFor();
  await tap(page, rooms, 'link');
  await tap(page, /^Linden Room/, 'link');
  // The sample's bookings lie around today, so that two weeks later the room is free.
  await tap(page, next);
  await tap(page, next);
  await tap(page, /^Linden Room, /);
  await tap(page, book);
  await page.getByText(success).waitFor();
  await page.getByRole('button', { name: ownBooking }).waitFor();
});
