/*
 * Follows one plan from its making to its end, with an administrator and the member side by side
 * in pages of the same app. After each change the member's page is reloaded and must show what the
 * administrator has just done.
 */
import { type App, openApp, tap, tapOn } from './app';

const location = '/suite/organizations/old-brewery';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('a plan is made, given to a member, changed and ended, and the member sees each step', async () => {
  app = await openApp({ as: 'nora', path: `${location}/community/plans` });
  const { page } = app;
  await tap(page, 'Create Plan');
  await page.getByRole('textbox', { name: 'Name' }).fill('Early Bird');
  await page.getByRole('textbox', { name: 'Price, €' }).fill('49');
  await tap(page, 'Save');
  await page.getByRole('link', { name: /^Early Bird/ }).waitFor();

  const own = await app.open({ as: 'elif', path: `${location}/membership/member/plan` });
  await own.getByText('No Plan').waitFor();

  const member = await app.open({ as: 'nora', path: `${location}/community/users/5` });
  await tap(member, 'Assign');
  await tap(member, /^Plan, /);
  await tap(member, 'Early Bird', 'radio');
  // The button that opened the form bears the same name, so the last one in the document is taken,
  // which is the form's own.
  await tapOn(member.getByRole('button', { name: 'Assign' }).last());
  const card = member.getByRole('button', { name: /^Early Bird/ });
  await card.waitFor();
  await own.reload();
  await own.getByRole('heading', { name: 'Early Bird' }).waitFor();

  // The locator looks for the card anew at each use, so it still finds it after the price has
  // changed.
  await tapOn(card);
  await member.getByRole('textbox', { name: 'Price, €' }).fill('59');
  await tap(member, 'Save');
  // Waiting for the new price first makes sure that the member's page isn't reloaded before the
  // change is through.
  await member.getByText('€59.00').waitFor();
  await own.reload();
  await own.getByText('The total price is €59.00').waitFor();

  await tapOn(card);
  await tap(member, 'Deactivate');
  await tap(member, 'OK');
  await member.getByText("This member doesn't have a plan.").waitFor();
  await own.reload();
  await own.getByText('No Plan').waitFor();
});
