import { type App, openApp, tap } from './app';

const visitors = '/suite/organizations/old-brewery/visitors';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('a guest comes in and leaves with the code from the mail, at the tablet of the reception', async () => {
  app = await openApp({ as: 'leo', path: visitors });
  const { page: phone } = app;
  await phone.getByRole('button', { name: 'Register Visit' }).first().click();
  await phone.getByRole('textbox', { name: 'First Name' }).fill('Ines');
  await phone.getByRole('textbox', { name: 'Email' }).fill('ines.okafor@example.com');
  await phone.getByRole('button', { name: 'Register' }).last().click();
  await phone.getByRole('heading', { name: 'Ines' }).waitFor();

  const tablet = await app.open({ as: 'nora' });
  await tablet.setViewportSize({ height: 768, width: 1024 });
  await tablet.goto(new URL(visitors, tablet.url()).href);
  await tablet.getByRole('button', { name: 'More' }).click();
  await tablet.getByRole('menuitem', { name: 'Visitor Display' }).click();
  await tablet.getByRole('button', { name: 'Check In' }).click();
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
