/*
 * Checks the page that shows the kit's components, first for errors and then for how fields, boxes
 * and radio buttons answer to keys. One page is opened for the whole file, so the tests run on
 * what the former ones have left behind, and the errors are gathered from before the page loads.
 */
import type { Page } from 'playwright-core';
import { type App, openApp } from './app';

let app: App;
let page: Page;
const errors: string[] = [];

beforeAll(async () => {
  app = await openApp({ as: 'nora' });
  page = app.page;
  // Both listeners have to be in place before the page is opened, or errors from its first drawing
  // would be missed.
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', ({ message }) => errors.push(message));
  await page.goto(new URL('/suite/kit', page.url()).href);
});
afterAll(() => app.close());

test('the page of the kit shows every component without an error', async () => {
  await page.getByRole('heading', { name: 'Bodies and lists' }).scrollIntoViewIfNeeded();
  await page.getByText('Amir 1', { exact: true }).waitFor();
  await page.waitForLoadState('networkidle');
  expect(errors).toEqual([]);
});

test('the return key leads from field to field', async () => {
  await page.getByLabel('First Name').focus();
  await page.keyboard.press('Enter');
  // The text goes to whatever has the focus, so it lands in Last Name only if the return key has
  // moved on.
  await page.keyboard.type('Lind');
  expect(await page.getByLabel('Last Name').inputValue()).toBe('Lind');
});

test('the space bar ticks a box', async () => {
  const box = page.getByRole('checkbox', { name: 'Everybody' });
  // The state is read first, so the test holds whether the box starts ticked or not.
  const wasChecked = await box.isChecked();
  await box.press(' ');
  expect(await box.isChecked()).toBe(!wasChecked);
});

test('a list of radio buttons is one stop of the Tab key, and the arrow keys go through it', async () => {
  const radio = (name: RegExp) => page.getByRole('radio', { name });
  const getStops = () =>
    Promise.all(
      [/^Personal Credits/, /^Company Credits/, /^Company Bill/].map((name) => radio(name).getAttribute('tabindex')),
    );
  // Only the button with 0 can be reached by Tab. That is Company Bill now, and Company Credits
  // once it has been chosen below.
  expect(await getStops()).toEqual(['-1', '-1', '0']);
  await radio(/^Company Bill/).press('ArrowDown');
  await radio(/^Personal Credits/).press('ArrowDown');
  await radio(/^Company Credits/).press(' ');
  expect(await radio(/^Company Credits/).isChecked()).toBe(true);
  expect(await getStops()).toEqual(['-1', '0', '-1']);
});
