/*
 * Walks through the app by links, by the browser's history and by keys, and checks after each step
 * which page is shown. Most tests go on in one shared page, whose history grows from test to test,
 * so each of those begins by going to an address of its own or, like the first, relies on the one
 * the app was opened with. The helper for pages compares heading, title and path together.
 */
import type { Page } from 'playwright-core';
import { type App, appName, openApp, tap } from './app';

let app: App;
beforeAll(async () => {
  app = await openApp({ as: 'nora', path: '/suite/profile/leo' });
});
afterAll(() => app.close());

async function expectPage(page: Page, heading: string, path: string, title = '') {
  // Several headings can match at once when a covered page stays in the document, so only those
  // that can be seen count.
  await page.getByRole('heading', { name: heading }).filter({ visible: true }).waitFor();
  // Every title contains the empty text, so a caller that passes no title skips this check.
  await page.waitForFunction((text) => document.title.includes(text), title);
  expect(new URL(page.url()).pathname).toBe(path);
}

test('the browser’s back and forward walk through linked pages, modals and reloads', async () => {
  const { page } = app;
  const home = () => expectPage(page, 'Old Brewery', '/', appName);
  const leo = () => expectPage(page, 'Leo Brandt', '/suite/profile/leo');
  const account = () => expectPage(page, 'Nora Lind', '/suite/account');
  const modal = () => expectPage(page, 'Name, Phone Number, About', '/suite/account', 'Name, Phone Number, About');
  await leo();
  // The app was opened right at the profile, yet a step back must lead to home and not out of the
  // app.
  await page.goBack();
  await home();
  await page.goForward();
  await leo();
  await page.reload();
  await leo();
  await page.goBack();
  await home();

  await tap(page, 'Account');
  await account();
  await tap(page, 'Name, Phone Number, About');
  await modal();
  await page.goBack();
  await account();
  await page.goForward();
  await modal();
  // The second click of a double click doesn't reach the page below.
  await page.getByRole('button', { name: 'Close' }).dblclick();
  await account();
  // What was closed for good doesn't come back.
  await page.goForward();
  // Nothing is expected to happen, so there is no event to wait for; the pause gives a modal that
  // wrongly returns the time to show up.
  await page.waitForTimeout(500);
  await account();
  // Closing the modal was a step back, so one more leads home.
  await page.goBack();
  await home();
});

test('a profile that opens in place of an order leads back to the orders, also the second time', async () => {
  const page = await app.open({ as: 'nora', path: '/suite/organizations/old-brewery/shop/orders' });
  // The second round finds a history that the first has already walked through, which must not
  // change where back leads.
  for (const _ of ['first', 'second']) {
    await tap(page, /^Lunch Box, Clara Rossi/);
    await tap(page, 'Clara Rossi', 'link');
    await expectPage(page, 'Clara Rossi', '/suite/profile/clara');
    await page.goBack();
    await expectPage(page, 'Orders', '/suite/organizations/old-brewery/shop/orders');
  }
});

test('after a reload a page’s own arrow leads where the person came from, as the browser’s does', async () => {
  const { page } = app;
  await page.goto(new URL('/suite/account', page.url()).href);
  await tap(page, /^Privacy and Security/, 'link');
  await expectPage(page, 'Privacy and Security', '/suite/account/security');
  await page.reload();
  // Two quick clicks must count as one step. A second step would pass the account page and end at
  // home.
  await page.getByRole('button', { name: 'Back' }).dblclick();
  await expectPage(page, 'Nora Lind', '/suite/account');
  await tap(page, 'Back');
  await expectPage(page, 'Old Brewery', '/');
});

test.each([
  ['', false],
  [', also after a reload', true],
])('the browser’s back closes an open menu before it leaves the page%s', async (_name, isReloaded) => {
  const { page } = app;
  await page.goto(new URL('/', page.url()).href);
  await tap(page, 'Account');
  await expectPage(page, 'Nora Lind', '/suite/account');
  // A reload drops what the app holds in memory, so the menu afterwards has to work with nothing
  // but the history that the browser kept.
  if (isReloaded) await page.reload();
  await tap(page, 'More');
  await page.getByRole('menu').waitFor();
  await page.goBack();
  await page.getByRole('menu').waitFor({ state: 'detached' });
  // Closing the menu must use up the step back and leave the address alone; only the next step
  // back may lead to home.
  await page.waitForURL('**/suite/account');
  await expectPage(page, 'Nora Lind', '/suite/account');
  await page.goBack();
  await expectPage(page, 'Old Brewery', '/');
});

test('Escape closes one modal at a time, but belongs to a field while somebody types', async () => {
  const { page } = app;
  const isOpen = (heading: string) => page.getByRole('heading', { name: heading }).waitFor();
  await page.goto(new URL('/suite/account/security', page.url()).href);
  await tap(page, 'Privacy');
  await isOpen('Privacy');
  await tap(page, /^Email Visibility/);
  await isOpen('Email Visibility');
  await page.keyboard.press('Escape');
  // The Save button shows that the first Escape has closed just the upper modal and left the form
  // below it open.
  await page.getByRole('button', { name: 'Save' }).waitFor();
  await page.keyboard.press('Escape');
  await expectPage(page, 'Privacy and Security', '/suite/account/security');

  await tap(page, /^Email/);
  await page.getByRole('textbox', { name: 'Email' }).press('Escape');
  // The field must still be there, as this Escape was pressed inside it.
  await page.getByRole('textbox', { name: 'Email' }).waitFor();
});

test('the keyboard stays in the card that has opened, and goes on where it was once that has gone', async () => {
  const { page } = app;
  await page.setViewportSize({ height: 768, width: 1024 });
  await page.goto(new URL('/suite/account', page.url()).href);
  const opener = page.getByRole('button', { name: 'Name, Phone Number, About' });
  await opener.press('Enter');
  const card = page.getByRole('dialog', { name: 'Name, Phone Number, About' });
  // Asked anew at each call, because the focus moves between the checks.
  const hasFocus = () => card.evaluate((element) => element.contains(document.activeElement));
  await card.waitFor();
  expect(await hasFocus()).toBe(true);
  await page.keyboard.press('Tab');
  // Out into the browser's own controls, and from there to the last of the card.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  expect(await hasFocus()).toBe(true);

  await card.getByRole('button', { name: 'Close' }).press('Escape');
  await card.waitFor({ state: 'detached' });
  // Without the focus back on the opener, the next Tab would start somewhere else than where the
  // person left off.
  expect(await opener.evaluate((element) => element.matches(':focus'))).toBe(true);
});

test('whoever loads the window anew over a half-filled form is asked first, but not once it is closed', async () => {
  const { page } = app;
  await page.goto(new URL('/suite/account', page.url()).href);
  await tap(page, 'Name, Phone Number, About');
  const surname = page.getByRole('textbox', { name: 'Last Name' });
  await surname.fill('Brand');
  // The wait has to begin before the reload does, or the question could come unheard. Dismissing
  // it means staying on the page.
  const stay = page.waitForEvent('dialog').then((question) => question.dismiss());
  // The page reloads itself here, since page.reload would wait for a load that the dismissed
  // question prevents.
  await page.evaluate(() => window.location.reload());
  await stay;
  expect(await surname.inputValue()).toBe('Brand');
  await tap(page, 'Close');
  await surname.waitFor({ state: 'detached' });
  // Should a question still come, dismissing it would stop the reload and the next line would
  // fail.
  page.once('dialog', (dialog) => dialog.dismiss());
  await page.reload();
});
