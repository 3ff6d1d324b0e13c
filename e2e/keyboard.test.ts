/*
 * Steers the app by keys alone and checks where the focus is after each stretch. Each test opens
 * its own app, brings a button into focus by pressing a key on it, and from then on mostly sends
 * keys to whatever has the focus. The helpers read that element's name, wait until a dialog has
 * taken the focus, and send keys in order.
 */
import type { Page } from 'playwright-core';
import { type App, openApp } from './app';

let app: App;
afterEach(() => app.close());

const location = '/suite/organizations/old-brewery';

/** What a screen reader says of where the keyboard is: its name, and whether it is chosen. */
const getFocused = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement;
    // A label wins over the text, as it does for a screen reader; the text counts only where the
    // attribute is absent.
    const name = element?.getAttribute('aria-label') ?? element?.textContent;
    return `${name}${element?.getAttribute('aria-pressed') === 'true' ? ', chosen' : ''}`;
  });

/** Dialogs have the keyboard as soon as they stand still. */
const waitForKeyboard = (page: Page) =>
  page.waitForFunction(() => document.activeElement?.closest('[role="dialog"][aria-modal]:not(section)'));

async function press(page: Page, ...keys: string[]) {
  // One key is awaited before the next, since an arrow key acts on the focus that the key before
  // it has moved.
  for (const key of keys) await page.keyboard.press(key);
}

test('a day is chosen by keys alone, and says that it is chosen', async () => {
  app = await openApp({ as: 'nora', path: `${location}/rooms/calendar` });
  const { page } = app;
  const day = page.getByRole('main', { name: 'All Rooms' }).getByRole('button', { name: /^\w{3}, \w{3} \d/ });
  // The button shows the chosen day as its text, so the text from before is kept to prove the
  // change at the end.
  const former = await day.textContent();
  await day.press('Enter');
  await waitForKeyboard(page);
  await press(page, 'Tab', 'Tab');
  const chosen = await getFocused(page);
  expect(chosen).toContain(', chosen');
  await press(page, 'ArrowDown', 'ArrowLeft', 'Enter');
  const next = await getFocused(page);
  expect(next).toContain(', chosen');
  // Both days read as chosen, so only their names tell that the choice has moved.
  expect(next).not.toBe(chosen);
  await press(page, 'Tab', 'Tab', 'Enter');
  await page.getByRole('button', { exact: true, name: 'OK' }).waitFor({ state: 'detached' });
  expect(await day.textContent()).not.toBe(former);
});

test('a choice is made by keys alone, which then are where they were', async () => {
  app = await openApp({ as: 'nora', path: `${location}/support/ticket-130` });
  const { page } = app;
  await page.getByRole('button', { name: /^Status/ }).press('Enter');
  await waitForKeyboard(page);
  await press(page, 'ArrowDown', 'ArrowDown', 'ArrowUp', 'Space');
  await page.getByRole('menu').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Status, In Progress' }).waitFor();
  // The menu is gone by now, so the focus must be back on the button that opened it, which already
  // bears the new status in its name.
  expect(await getFocused(page)).toBe('Status, In Progress');
});

test('whoever saves by keys is still at the button after a failure', async () => {
  app = await openApp({ as: 'leo', path: '/suite/account' });
  const { page } = app;
  await page.getByRole('button', { name: 'Name, Phone Number, About' }).press('Enter');
  await page.getByRole('textbox', { name: 'Last Name' }).fill('Brand');
  // Blocking starts only after the form is open, so that what fails is the saving and not the
  // loading of the page.
  await page.route('**/users/**', (route) => route.abort());
  await page.getByRole('button', { exact: true, name: 'Save' }).press('Enter');
  const answer = page.getByRole('button', { exact: true, name: 'OK' });
  await answer.press('Enter');
  await answer.waitFor({ state: 'detached' });
  expect(await getFocused(page)).toBe('Save');
});
