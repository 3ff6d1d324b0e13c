/*
 * Takes accounts of other services on an organization's settings pages through connecting,
 * changing and disconnecting: with keys, with a password and through a separate log-in. A further
 * test opens a door as a member and checks that another person is refused the page. The tests
 * share only the variable for the running app, which the hook closes after each of them.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap } from './app';

let app: App | undefined;
// Clearing the variable keeps a test whose openApp fails from closing the former test's app a
// second time.
afterEach(async () => {
  await app?.close();
  app = undefined;
});

const location = '/suite/organizations/old-brewery';
const settings = `${location}/settings/integrations`;

async function disconnect(page: Page) {
  await tap(page, 'Disconnect');
  await tap(page, 'OK');
  // Names match in part and regardless of case, so without exact the Disconnect button would end
  // this wait at once.
  await page.getByRole('button', { exact: true, name: 'Connect' }).waitFor();
}

test('a door opens for a member, and stays shut for a stranger', async () => {
  app = await openApp({ as: 'leo', path: `${location}/access` });
  await tap(app.page, 'Front Door, Locked');
  await app.page.getByRole('button', { name: 'Front Door, Unlocked' }).waitFor();

  const stranger = await app.open({ as: 'ines', path: `${location}/access` });
  await stranger.getByText("You don't have permission to access this page.").waitFor();
});

test('an account is connected by its keys, changed and disconnected', async () => {
  app = await openApp({ as: 'nora', path: `${settings}/wayforpay` });
  const { page } = app;
  await tap(page, 'Connect');
  await page.getByRole('textbox', { name: 'Merchant Login' }).fill('brewery');
  await page.getByRole('textbox', { name: 'Merchant Domain Name' }).fill('fernhill.example');
  await page.getByRole('textbox', { name: 'Merchant Secret Key' }).fill('secret');
  await tap(page, 'Connect');
  await tap(page, 'Bills', 'switch');
  await tap(page, 'Save');
  await page.getByText('On', { exact: true }).waitFor();
  await disconnect(page);
});

test('an account is connected by a password, changed and disconnected', async () => {
  app = await openApp({ as: 'nora', path: `${settings}/ezeep` });
  const { page } = app;
  // The account is connected from the start, so it has to be disconnected before the form for the
  // password can be reached.
  await disconnect(page);
  await tap(page, 'Connect');
  await page.getByRole('textbox', { name: 'Username' }).fill('nora');
  await page.getByLabel('Password').fill('secret');
  await tap(page, 'Connect');
  await tap(page, 'Sync', 'switch');
  await tap(page, /^User Group/);
  await tap(page, 'Guests', 'radio');
  await tap(page, 'Save');
  await page.getByText('Guests').waitFor();
});

test('after a log-in that was given up a link from elsewhere connects nothing, and another log-in its own account', async () => {
  app = await openApp({ as: 'nora', path: `${settings}/mailchimp` });
  const { page } = app;
  const address = page.url();
  await tap(page, 'Connect');
  await page.getByRole('heading', { name: 'mailchimp' }).waitFor();
  await page.goBack();
  await page.getByRole('button', { exact: true, name: 'Connect' }).waitFor();
  // Credentials come in by the address although the log-in begun above was left by going back. The
  // page has to drop them from its address and still offer Connect.
  await page.goto(`${address}?credentials=right`);
  await page.waitForURL(address);
  await page.getByRole('button', { exact: true, name: 'Connect' }).waitFor();
  // A connection made late would show only once the requests have ended, hence another look at the
  // same button.
  await page.waitForLoadState('networkidle');
  await page.getByRole('button', { exact: true, name: 'Connect' }).waitFor();

  await page.goto(address.replace('mailchimp', 'saltoks'));
  await tap(page, 'Connect');
  await tap(page, 'Log In');
  await tap(page, 'Sync', 'switch');
  await tap(page, /^Site/);
  await tap(page, 'Pier', 'radio');
  await tap(page, 'Save');
  await page.getByText('Pier').waitFor();
  expect(page.url()).toBe(address.replace('mailchimp', 'saltoks'));
});
