import type { Page } from 'playwright-core';
import { type App, openApp } from './app';

let app: App;
let page: Page;
const errors: string[] = [];

beforeAll(async () => {
  app = await openApp({ as: 'nora' });
  page = app.page;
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
  await page.keyboard.type('Lind');
  expect(await page.getByLabel('Last Name').inputValue()).toBe('Lind');
});

test('the space bar ticks a box', async () => {
  const box = page.getByRole('checkbox', { name: 'Everybody' });
  const wasChecked = await box.isChecked();
  await box.press(' ');
  expect(await box.isChecked()).toBe(!wasChecked);
});
