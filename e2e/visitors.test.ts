import { type App, openApp, tap } from './app';

const visitors = '/suite/organizations/old-brewery/visitors';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

/** The tablet at the reception, which an administrator has made the place where guests announce themselves. */
async function openReception(opened: App) {
  const tablet = await opened.open({ as: 'nora' });
  await tablet.setViewportSize({ height: 768, width: 1024 });
  await tablet.goto(new URL(visitors, tablet.url()).href);
  await tablet.getByRole('button', { name: 'More' }).click();
  await tablet.getByRole('menuitem', { name: 'Visitor Display' }).click();
  await tablet.getByRole('button', { name: 'Check In' }).click();
  return tablet;
}

test('a guest comes in and leaves with the code from the mail, at the tablet of the reception', async () => {
  app = await openApp({ as: 'leo', path: visitors });
  const { page: phone } = app;
  await phone.getByRole('button', { name: 'Register Visit' }).first().click();
  await phone.getByRole('textbox', { name: 'First Name' }).fill('Ines');
  await phone.getByRole('textbox', { name: 'Email' }).fill('ines.okafor@example.com');
  await phone.getByRole('button', { name: 'Register' }).last().click();
  await phone.getByRole('heading', { name: 'Ines' }).waitFor();

  const tablet = await openReception(app);
  await tablet.getByRole('button', { name: 'Yes' }).click();
  await tablet.getByRole('textbox', { name: 'Code' }).fill(app.getCode());
  await tablet.getByText("You're good to go, Ines").waitFor();
  await tablet.getByRole('button', { name: 'Done' }).click();

  await tap(tablet, 'Check Out');
  await tap(tablet, 'Close');
  await tap(tablet, 'Check Out');
  await tablet.getByRole('textbox', { name: 'Code' }).fill(app.getCode());
  await tablet.getByText('Visit duration').waitFor();
});

test('a guest without a code asks the person they came to see, who lets them in', async () => {
  app = await openApp({ as: 'leo', path: `${visitors}?tab=requests` });
  const tablet = await openReception(app);
  await tablet.getByRole('button', { name: 'No' }).click();
  await tablet.getByRole('textbox', { name: 'First Name' }).focus();
  // The field that is left empty says so, and mustn't move the row away from under the tap.
  await tap(tablet, /^Host/);
  await tablet.getByRole('searchbox').fill('Leo');
  await tablet.getByRole('radio', { name: /^Leo Brandt/ }).click();
  await tablet.getByRole('textbox', { name: 'First Name' }).fill('Ines');
  await tablet.getByRole('textbox', { name: 'Email' }).fill('ines.okafor@example.com');
  await tablet.getByRole('button', { name: 'Request' }).click();
  await tablet.getByText('Request sent, Ines').waitFor();

  const { page: phone } = app;
  await phone.reload();
  await phone.getByRole('link', { name: /^Ines/ }).click();
  await phone.getByRole('button', { name: 'Approve' }).click();
  await phone.getByRole('tab', { name: 'Visits' }).click();
  await phone.getByRole('link', { name: /^Ines/ }).waitFor();
});
