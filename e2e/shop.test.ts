/*
 * Drives the benefits and the shop of one organization in a browser, from what a person taps to
 * what the pages show afterwards. Each test opens the app as a person at a path and keeps it in
 * `app`, from where the hook closes it. Where an outcome must be seen from elsewhere, the test
 * opens a further page with `app.open`: for Leo's orders, or for what Leo sees of a product that
 * Nora makes.
 */
import { join } from 'node:path';
import { type App, answerPayment, openApp, tap, tapOn } from './app';

const shop = '/suite/organizations/old-brewery/shop';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  // If `openApp` fails in the next test, the hook finds nothing here, rather than an app that is
  // already closed.
  app = undefined;
});

test('a member finds a benefit by a word of its description and applies for it', async () => {
  app = await openApp({ as: 'leo', path: '/suite/organizations/old-brewery/benefits' });
  const { page } = app;
  await page.getByRole('searchbox', { name: 'Search' }).fill('chalk');
  await tap(page, /^Climb at Half Price/, 'link');
  await tap(page, 'Apply');
  await page.getByRole('textbox', { name: 'Comment' }).fill('I have shoes.');
  await tap(page, 'Submit');
  await page.getByText('The confirmation email is on its way.').waitFor();
  await tap(page, 'Done');
  expect(await page.getByRole('button', { name: 'Apply' }).isDisabled()).toBe(true);
});

test('a member buys with credits, then in the payment window, and finds both orders', async () => {
  app = await openApp({ as: 'leo', path: `${shop}/product/coffee-pass` });
  const { page } = app;
  await tap(page, 'Buy');
  await tap(page, /^Personal Credits/, 'radio');
  await tap(page, 'Get for ✦ 8');
  await tap(page, 'Done');

  await tap(page, /^25 cups/, 'radio');
  await tap(page, 'Buy');
  await tap(page, 'Money', 'radio');
  // The tap is handed over as a function, so `answerPayment` decides when it happens.
  await answerPayment(page, () => tap(page, 'Get for €55.00'), 'Pay');
  await page.getByText('Good job!').waitFor();

  const orders = await app.open({ as: 'leo', path: '/suite/organizations/old-brewery/membership/member/orders' });
  // Both orders begin with "Coffee Pass"; the price at the end of the name tells them apart.
  await orders.getByRole('button', { name: /^Coffee Pass.*✦ 8$/ }).waitFor();
  await tap(orders, /^Coffee Pass.*€55\.00$/);
  await orders.getByText('Money (€55.00)').waitFor();
});

test('a product with a cover and two options is made for administrators, then shown to members', async () => {
  app = await openApp({ as: 'nora', path: `${shop}/useful` });
  const { page } = app;
  await tap(page, 'Add Product');
  await tap(page, 'Choose Photo');
  // Listening starts before the tap that opens the chooser, and is awaited after it: awaited here,
  // it would hold up that very tap.
  const chooser = page.waitForEvent('filechooser');
  await tapOn(page.getByRole('dialog').getByText('Choose Photo'));
  await (await chooser).setFiles(join(process.cwd(), 'service', 'pictures', 'booth.png'));
  await tap(page, 'Done');
  await page.getByRole('textbox', { name: 'Title' }).fill('Phone Booth Hour');
  await tap(page, 'Create Option');
  await page.getByRole('textbox', { name: 'Name' }).fill('Two hours');
  await page.getByRole('textbox', { name: 'Price, ✦' }).fill('2');
  await tap(page, 'Done');
  await tap(page, /^Visibility/);
  await tap(page, 'Administrators', 'radio');
  await tap(page, 'Create');
  await page.getByRole('heading', { name: 'Phone Booth Hour' }).waitFor();
  expect(await page.getByRole('radio').count()).toBe(2);

  const member = await app.open({ as: 'leo', path: `${shop}/useful` });
  // `count()` doesn't wait, so a zero means something only once another product of the list is
  // there.
  await member.getByRole('link', { name: /^Locker/ }).waitFor();
  expect(await member.getByRole('link', { name: /^Phone Booth Hour/ }).count()).toBe(0);

  await tap(page, 'More');
  await tap(page, 'Edit', 'menuitem');
  await tap(page, /^Visibility/);
  await tap(page, 'Location Members', 'radio');
  await tap(page, 'Save');
  // Reloading the member's page while the form is still saving could bring back the old list.
  await page.getByText('Edit Product').waitFor({ state: 'detached' });
  await member.reload();
  const card = member.getByRole('link', { name: /^Phone Booth Hour/ });
  await card.waitFor();
  expect(await card.locator('img').getAttribute('src')).toContain('/storage/');
});
