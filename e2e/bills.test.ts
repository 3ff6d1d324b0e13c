import type { Page } from 'playwright-core';
import { type App, openApp } from './app';

const location = '/suite/organizations/old-brewery';

let app: App | undefined;
afterEach(() => app?.close());

/** Opens the payment window by a button, and decides there how it ends. */
async function payInWindow(page: Page, button: string, choice: string) {
  const [gateway] = await Promise.all([page.waitForEvent('popup'), page.getByRole('button', { name: button }).click()]);
  const closed = gateway.waitForEvent('close');
  // The window may have gone before it can say that the tap has reached it.
  await gateway
    .getByRole('button', { name: choice })
    .click()
    .catch(() => undefined);
  await closed;
}

test('a member pays the bill that an administrator wrote, though the first windows fail and close', async () => {
  app = await openApp({ as: 'nora', path: `${location}/community/users/2/bills` });
  const { open, page } = app;
  await page.getByRole('button', { name: 'Create Bill' }).first().click();
  await page.getByRole('button', { exact: true, name: 'OK' }).click();
  await page.getByRole('button', { name: 'Create Item' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Key deposit');
  await page.getByRole('textbox', { name: 'Unit Price' }).fill('25');
  await page.getByRole('button', { exact: true, name: 'Create' }).click();
  await page.getByText('Key deposit').waitFor();
  await page.getByRole('button', { name: 'Make Ready for Payment' }).click();
  await page.getByRole('button', { exact: true, name: 'OK' }).click();
  await page.getByText('Not Selected').waitFor();
  const billId = page.url().split('/').at(-1);

  const member = await open({ as: 'leo', path: `${location}/membership/bills/${billId}` });
  await member.getByRole('radio', { name: 'Money' }).click();
  await payInWindow(member, 'Pay €25.00', 'Fail');
  await member.getByText('The card was declined.').waitFor();
  await member.getByRole('button', { name: 'Go Back' }).click();

  await member.getByRole('radio', { name: 'Money' }).click();
  await payInWindow(member, 'Pay €25.00', 'Close');
  await member.getByRole('button', { name: 'Go Back' }).waitFor();
  await member.reload();
  await payInWindow(member, 'Complete Payment', 'Pay');
  await member.getByText('The bill has been paid successfully.').waitFor();
  await member.getByRole('button', { name: 'Done' }).click();
  await member.getByText('Paid', { exact: true }).waitFor();

  await page.reload();
  await page.getByText('Paid', { exact: true }).waitFor();
});
