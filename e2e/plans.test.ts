import { type App, openApp } from './app';

const location = '/suite/organizations/old-brewery';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('a plan is made, given to a member, changed and ended, and the member sees each step', async () => {
  app = await openApp({ as: 'nora', path: `${location}/community/plans` });
  const { page } = app;
  await page.getByRole('button', { name: 'Create Plan' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Early Bird');
  await page.getByRole('textbox', { name: 'Price, €' }).fill('49');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('link', { name: /^Early Bird/ }).waitFor();

  const own = await app.open({ as: 'elif', path: `${location}/membership/member/plan` });
  await own.getByText('No Plan').waitFor();

  const member = await app.open({ as: 'nora', path: `${location}/community/users/5` });
  await member.getByRole('button', { name: 'Assign' }).click();
  await member.getByRole('button', { name: /^Plan, / }).click();
  await member.getByRole('radio', { name: 'Early Bird' }).click();
  await member.getByRole('button', { name: 'Assign' }).last().click();
  const card = member.getByRole('button', { name: /^Early Bird/ });
  await card.waitFor();
  await own.reload();
  await own.getByRole('heading', { name: 'Early Bird' }).waitFor();

  await card.click();
  await member.getByRole('textbox', { name: 'Price, €' }).fill('59');
  await member.getByRole('button', { name: 'Save' }).click();
  await member.getByText('€59.00').waitFor();
  await own.reload();
  await own.getByText('The total price is €59.00').waitFor();

  await card.click();
  await member.getByRole('button', { name: 'Deactivate' }).click();
  await member.getByRole('button', { name: 'OK' }).click();
  await member.getByText("This member doesn't have a plan.").waitFor();
  await own.reload();
  await own.getByText('No Plan').waitFor();
});
