/*
 * Plays one bill from both sides of a single running app: nora writes it and makes it payable,
 * then leo opens the same bill in a page of his own. His first payment is declined and his second
 * window is closed, so the third attempt has to finish what the second left open. At the end both
 * pages must call the bill paid.
 */
import type { Page } from 'playwright-core';
import { type App, answerPayment, openApp, tap } from './app';

const location = '/suite/organizations/old-brewery';

let app: App | undefined;
afterEach(() => app?.close());

/** Opens the payment window by a button, and decides there how it ends. */
const payInWindow = (page: Page, button: string, choice: string) =>
  answerPayment(page, () => tap(page, button), choice);

test('a member pays the bill that an administrator wrote, though the first windows fail and close', async () => {
  app = await openApp({ as: 'nora', path: `${location}/community/users/2/bills` });
  const { open, page } = app;
  await tap(page, 'Create Bill');
  await tap(page, 'OK');
  await tap(page, 'Create Item');
  await page.getByRole('textbox', { name: 'Name' }).fill('Key deposit');
  await page.getByRole('textbox', { name: 'Unit Price' }).fill('25');
  await tap(page, 'Create');
  await page.getByRole('button', { name: /^Key deposit/ }).waitFor();
  await tap(page, 'Make Ready for Payment');
  await tap(page, 'OK');
  await page.getByText('Not Selected').waitFor();
  // The bill's address is taken from nora's page, because the test can't know it beforehand. Only
  // the section changes from `/community/` to `/membership/`; the rest stays.
  const path = new URL(page.url()).pathname.replace('/community/', '/membership/');

  const member = await open({ as: 'leo', path });
  await tap(member, 'Money', 'radio');
  await payInWindow(member, 'Pay €25.00', 'Fail');
  await member.getByText('The card was declined.').waitFor();
  await tap(member, 'Go Back');

  await tap(member, 'Money', 'radio');
  await payInWindow(member, 'Pay €25.00', 'Close');
  await member.getByRole('button', { name: 'Go Back' }).waitFor();
  // After the reload the page has lost what it held in memory, so the offer to complete the
  // payment has to come from stored state.
  await member.reload();
  await payInWindow(member, 'Complete Payment', 'Pay');
  await member.getByText('The bill has been paid successfully.').waitFor();
  await tap(member, 'Done');
  // Without `exact` the text would match as a part and in either case, so "has been paid
  // successfully" would do as well.
  await member.getByText('Paid', { exact: true }).waitFor();

  await page.reload();
  await page.getByText('Paid', { exact: true }).waitFor();
});
