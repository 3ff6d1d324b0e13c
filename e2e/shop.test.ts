import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { type App, openApp } from './app';

const shop = '/suite/organizations/old-brewery/shop';

/** Two taps that open something within half a second count as one. */
const pause = (page: Page) => page.waitForTimeout(500);

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('a member finds a benefit by a word of its description and applies for it', async () => {
  app = await openApp({ as: 'leo', path: '/suite/organizations/old-brewery/benefits' });
  const { page } = app;
  await page.getByRole('searchbox', { name: 'Search' }).fill('chalk');
  await page.getByRole('link', { name: /^Climb at Half Price/ }).click();
  await pause(page);
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByRole('textbox', { name: 'Comment' }).fill('I have shoes.');
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('The confirmation email is on its way.').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  expect(await page.getByRole('button', { name: 'Apply' }).isDisabled()).toBe(true);
});

test('a member buys with credits, then in the payment window, and finds both orders', async () => {
  app = await openApp({ as: 'leo', path: `${shop}/product/coffee-pass` });
  const { page } = app;
  await page.getByRole('button', { name: 'Buy' }).click();
  await page.getByRole('radio', { name: /^Personal Credits/ }).click();
  await page.getByRole('button', { name: 'Get for ✦ 8' }).click();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByRole('radio', { name: /^25 cups/ }).click();
  await pause(page);
  await page.getByRole('button', { name: 'Buy' }).click();
  await page.getByRole('radio', { name: 'Money' }).click();
  const [gateway] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Get for €55.00' }).click(),
  ]);
  // The window may have gone before it can say that the tap has reached it.
  await gateway
    .getByRole('button', { name: 'Pay' })
    .click()
    .catch(() => undefined);
  await page.getByText('Good job!').waitFor();

  const orders = await app.open({ as: 'leo', path: '/suite/organizations/old-brewery/membership/member/orders' });
  await orders.getByRole('button', { name: /^Coffee Pass.*✦ 8$/ }).waitFor();
  await orders.getByRole('button', { name: /^Coffee Pass.*€55\.00$/ }).click();
  await orders.getByText('Money (€55.00)').waitFor();
});

test('a product with a cover and two options is made for administrators, then shown to members', async () => {
  app = await openApp({ as: 'nora', path: `${shop}/useful` });
  const { page } = app;
  const more = async (item: string) => {
    await page.getByRole('button', { name: 'More' }).click();
    await page.getByRole('menuitem', { name: item }).click();
  };
  await page.getByRole('button', { name: 'Add Product' }).first().click();
  await page.getByRole('button', { name: 'Choose Photo' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByText('Choose Photo').click();
  await (await chooser).setFiles(join(process.cwd(), 'service', 'pictures', 'booth.png'));
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Phone Booth Hour');
  await page.getByRole('button', { name: 'Create Option' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Two hours');
  await page.getByRole('textbox', { name: 'Price, ✦' }).fill('2');
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('button', { name: /^Visibility/ }).click();
  await page.getByRole('radio', { name: 'Administrators' }).click();
  await page.getByRole('dialog').getByRole('button', { exact: true, name: 'Create' }).click();
  await page.getByRole('heading', { name: 'Phone Booth Hour' }).waitFor();
  expect(await page.getByRole('radio').count()).toBe(2);

  const member = await app.open({ as: 'leo', path: `${shop}/useful` });
  await member.getByRole('link', { name: /^Locker/ }).waitFor();
  expect(await member.getByRole('link', { name: /^Phone Booth Hour/ }).count()).toBe(0);

  await more('Edit');
  await page.getByRole('button', { name: /^Visibility/ }).click();
  await page.getByRole('radio', { name: 'Location Members' }).click();
  await page.getByRole('button', { exact: true, name: 'Save' }).click();
  await page.getByText('Edit Product').waitFor({ state: 'detached' });
  await member.reload();
  const card = member.getByRole('link', { name: /^Phone Booth Hour/ });
  await card.waitFor();
  expect(await card.locator('img').getAttribute('src')).toContain('/storage/');
});
