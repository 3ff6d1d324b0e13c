import { type App, openApp } from './app';

let app: App | undefined;
afterEach(() => app?.close());

test('an administrator makes a company, fills it, puts somebody in charge and deletes it', async () => {
  app = await openApp({ as: 'nora', path: '/suite/organizations/old-brewery/community' });
  const { open, page } = app;
  await page.getByRole('button', { exact: true, name: 'Create' }).click();
  await page.getByRole('menuitem', { name: 'Create Company' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Loom House');
  await page.getByRole('button', { exact: true, name: 'Create' }).last().click();
  await page.getByText('The company has no members.').waitFor();

  await page.getByRole('button', { exact: true, name: 'Add' }).click();
  await page.getByRole('checkbox', { name: 'Mei Tanaka' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('The company has no managers.').waitFor();
  await page.getByRole('button', { name: 'Edit, Mei Tanaka' }).click();
  await page.getByRole('menuitem', { name: 'Make Manager' }).click();
  await page.getByRole('link', { name: 'Mei Tanaka, Manager' }).waitFor();

  await page.getByRole('button', { exact: true, name: 'Edit' }).click();
  await page.getByRole('textbox', { name: 'Billing Details' }).fill('Loom House, Berlin');
  await page.getByRole('button', { name: 'Save' }).click();
  const manager = await open({ as: 'mei', path: '/suite/organizations/old-brewery/membership/company/settings' });
  await manager.getByText('Loom House, Berlin').waitFor();

  await page.getByRole('button', { exact: true, name: 'Delete' }).click();
  await page.getByRole('button', { exact: true, name: 'OK' }).click();
  await page.getByText('Kiln Studio').waitFor();
  expect(await page.getByText('Loom House').count()).toBe(0);
});
