/*
 * Changes an organization's settings and checks that nothing typed or switched gets lost: on
 * leaving a page at once, with two administrators at work, on a reload and when the window loses
 * the focus. Each test opens its own app, and where others are involved they get further pages of
 * that app.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap } from './app';

const settings = '/suite/organizations/old-brewery/settings';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('a feature that is switched off disappears from the home of a member', async () => {
  app = await openApp({ as: 'nora', path: settings });
  const { open, page } = app;
  await tap(page, 'Events, On', 'link');
  await tap(page, 'Events', 'switch');
  // Left at once: what was changed last is saved all the same.
  await tap(page, 'Back');
  await page.getByRole('link', { name: 'Events, Off' }).waitFor();

  const member = await open({ as: 'leo' });
  const getTile = (name: string) => member.locator(`[href="/suite/organizations/old-brewery/${name}"]`);
  // Another tile has to be there first, since a home that is still loading would have no tile for
  // events either.
  await getTile('desks').waitFor();
  expect(await getTile('events').count()).toBe(0);
});

async function switchOff(page: Page, name: string, field: string) {
  // The wait is set up before the tap, or a quick answer could be missed. For Taxes it looks for a
  // request whose body holds "taxEnabled":false.
  const saved = page.waitForResponse((answer) => Boolean(answer.request().postData()?.includes(`"${field}":false`)));
  await tap(page, name, 'switch');
  await saved;
}

test('two administrators change one page at the same time, and both changes hold', async () => {
  app = await openApp({ as: 'nora', path: `${settings}/general` });
  const { open, page: first } = app;
  const second = await open({ as: 'mei' });
  const membership = { roleType: 'ADMIN_ROLE_TYPE' };
  // The second person needs the role of an administrator before opening the settings, so it is
  // given by a direct request.
  await first.request.put(new URL('/memberships/v1.2/7', first.url()).href, { data: { membership } });
  await second.goto(first.url());
  await second.getByLabel('Bank Account').fill('DE99 0000');

  await switchOff(first, 'Taxes', 'taxEnabled');
  // The second page was loaded before Taxes was switched off, so its own saving must not bring the
  // old value back.
  await switchOff(second, 'Credits', 'creditsEnabled');

  await first.reload();
  // Only the first page was reloaded; the second has to show the other's change by itself.
  for (const page of [first, second]) {
    await page.getByRole('switch', { checked: false, name: 'Taxes' }).waitFor();
    await page.getByRole('switch', { checked: false, name: 'Credits' }).waitFor();
    expect(await page.getByLabel('Bank Account').inputValue()).toBe('DE99 0000');
  }
});

test('whoever leaves the window in the middle of a number is asked first, and finds it saved if they stay', async () => {
  app = await openApp({ as: 'nora', path: `${settings}/general` });
  const { page } = app;
  const taxRate = page.getByLabel('Tax Rate');
  // Browsers ask only those who have touched the page.
  await taxRate.click();
  await taxRate.fill('7.5');
  // Listening starts before the reload is tried, because the number is saved while the question is
  // being asked.
  const saved = page.waitForRequest((request) => /"taxRate":7.5/.test(request.postData() ?? ''));
  page.once('dialog', (dialog) => dialog.dismiss());
  await page.evaluate(() => window.location.reload());
  await saved;
  expect(await taxRate.inputValue()).toBe('7.5');
});

test('half a number stays as it was typed while somebody looks into another window', async () => {
  app = await openApp({ as: 'nora', path: `${settings}/general` });
  const taxRate = app.page.getByLabel('Tax Rate');
  await taxRate.fill('7.');
  // The browser takes the focus away, but the field stays the active one.
  await taxRate.dispatchEvent('focusout');
  await app.page.keyboard.type('5');
  // Had the field tidied 7. into 7 when the focus went, the next digit would make it 75.
  expect(await taxRate.inputValue()).toBe('7.5');
});
