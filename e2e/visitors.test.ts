/*
 * Brings a guest through the reception, with a member's phone and a tablet as two pages of one
 * app. The member is signed in on the phone, while `openReception` signs in an administrator on
 * the tablet and turns it into the display for guests. One test registers the visit on the phone
 * and uses the code on the tablet; the other asks on the tablet and approves on the phone.
 */
import { type App, openApp, tap, tapOn } from './app';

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
  // Opening a visitor and going back leaves a page ahead in the history, so that the way forward,
  // tried below, has somewhere to lead.
  await tap(tablet, /^Solveig/, 'link');
  await tablet.getByRole('heading', { name: 'Solveig' }).waitFor();
  await tablet.goBack();
  await tap(tablet, 'More');
  await tap(tablet, 'Visitor Display', 'menuitem');
  // The ways back and forward would lead a guest into the administrator's account.
  await tablet.getByText('Welcome to').waitFor();
  await tablet.goForward();
  await tablet.goBack();
  await tap(tablet, 'Check In');
  return tablet;
}

test('a guest comes in and leaves with the code from the mail, at the tablet of the reception', async () => {
  app = await openApp({ as: 'leo', path: visitors });
  const { page: phone } = app;
  await tap(phone, 'Register Visit');
  await phone.getByRole('textbox', { name: 'First Name' }).fill('Ines');
  await phone.getByRole('textbox', { name: 'Email' }).fill('ines.okafor@example.com');
  // A name given as text also matches as a part of a longer one, so "Register" finds "Register
  // Visit" too; the last match is taken.
  await tapOn(phone.getByRole('button', { name: 'Register' }).last());
  await phone.getByRole('heading', { name: 'Ines' }).waitFor();

  const tablet = await openReception(app);
  await tap(tablet, 'Yes');
  await tablet.getByRole('textbox', { name: 'Code' }).fill(app.getCode());
  await tablet.getByText("You're good to go, Ines").waitFor();
  await tap(tablet, 'Done');

  await tap(tablet, 'Check Out');
  // Leaving without a code must not check the guest out: the same way is taken again, and the code
  // still has to work.
  await tap(tablet, 'Close');
  await tap(tablet, 'Check Out');
  await tablet.getByRole('textbox', { name: 'Code' }).fill(app.getCode());
  await tablet.getByText('Visit duration').waitFor();
});

test('a guest without a code asks the person they came to see, who lets them in', async () => {
  app = await openApp({ as: 'leo', path: `${visitors}?tab=requests` });
  const tablet = await openReception(app);
  await tap(tablet, 'No');
  await tablet.getByRole('textbox', { name: 'First Name' }).focus();
  // The field that is left empty says so, and mustn't move the row away from under the tap.
  await tap(tablet, /^Host/);
  await tablet.getByRole('searchbox').fill('Leo');
  await tap(tablet, /^Leo Brandt/, 'radio');
  await tablet.getByRole('textbox', { name: 'First Name' }).fill('Ines');
  await tablet.getByRole('textbox', { name: 'Email' }).fill('ines.okafor@example.com');
  await tap(tablet, 'Request');
  await tablet.getByText('Request sent, Ines').waitFor();

  const { page: phone } = app;
  // The phone was opened on the requests before there was one; the reload fetches the list anew.
  await phone.reload();
  await tap(phone, /^Ines/, 'link');
  await tap(phone, 'Approve');
  // Once approved, the request has to turn up among the visits.
  await tap(phone, 'Visits', 'tab');
  await phone.getByRole('link', { name: /^Ines/ }).waitFor();
});
