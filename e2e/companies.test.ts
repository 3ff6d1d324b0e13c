/*
 * Follows a company from its creation to its deletion, with nora as administrator and mei as the
 * manager she appoints. The empty states serve as checkpoints: first there are no members, then
 * there is a member but no manager. Mei's own page, opened in the same app, shows whether the
 * saved details reach her.
 */
import { type App, openApp, tap } from './app';

const location = '/suite/organizations/old-brewery';

let app: App | undefined;
afterEach(() => app?.close());

test('an administrator makes a company, fills it, puts somebody in charge and deletes it', async () => {
  app = await openApp({ as: 'nora', path: `${location}/community` });
  const { open, page } = app;
  await tap(page, 'More');
  await tap(page, 'Create Company', 'menuitem');
  await page.getByRole('textbox', { name: 'Name' }).fill('Loom House');
  await tap(page, 'Create');
  await page.getByText('The company has no members.').waitFor();

  await tap(page, 'Add');
  await tap(page, 'Mei Tanaka', 'checkbox');
  await tap(page, 'Save');
  await page.getByText('The company has no managers.').waitFor();
  await tap(page, 'Edit, Mei Tanaka');
  await tap(page, 'Make Manager', 'menuitem');
  await page.getByRole('link', { name: 'Mei Tanaka, Manager' }).waitFor();

  await tap(page, 'Edit');
  await page.getByRole('textbox', { name: 'Billing Details' }).fill('Loom House, Berlin');
  await tap(page, 'Save');
  // The form has to be gone before mei's page opens, because that page loads once and could
  // otherwise show the details from before.
  await page.getByRole('textbox', { name: 'Billing Details' }).waitFor({ state: 'detached' });
  const manager = await open({ as: 'mei', path: `${location}/membership/company/settings` });
  await manager.getByText('Loom House, Berlin').waitFor();

  await tap(page, 'Delete');
  await tap(page, 'OK');
  // Another company's name shows that the list has loaded, so that zero matches below mean a
  // deletion and not an empty page.
  await page.getByText('Kiln Studio').waitFor();
  expect(await page.getByText('Loom House').count()).toBe(0);
});
