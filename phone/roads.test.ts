/*
 * Walks through whole journeys in the app and checks what the person then sees or hears. Each test
 * begins with a phone of its own from `takePhone`, whose options set the person, the platform, the
 * path it starts on and what the system will answer. The steps are awaited one by one, because a
 * tap acts on what the step before has left on the screen. Journeys that platforms share run once
 * for each entry of `platforms`; the others stand outside that block, because they check what one
 * system does in its own way.
 */
import { createSend } from '../service/fetch';
import { getInstant } from '../service/time';
import { platforms, takePhone } from './person';

/**
 * 86,400,000 milliseconds. It serves both to move a date and to say how long the app is left
 * alone.
 */
const DAY_MSEC = 24 * 60 * 60_000;

/**
 * The action is JSON within a string, so it is stringified here. The same message serves for an
 * app that was closed and for one that is running.
 */
const bookingPush = {
  action: JSON.stringify({
    organizationId: 'old-brewery',
    roomBookingId: 'sample-booking-13',
    type: 'BOOKING_START_PUSH',
  }),
};

test('Android opens another window in the language of the phone, without the menu of the last one', async () => {
  const me = await takePhone({ as: 'nora', platform: 'android' });
  await me.tap('Community, 2', 'More');
  await me.sees('Plans');
  // The language changes while the first window is still open, so it is the new window that has to
  // pick it up: "Mitgliedschaft" stands where the other tests see "Membership".
  me.speak('de-DE');
  await me.reopen();
  await me.sees('Old Brewery', 'Mitgliedschaft');
});

test("an iPhone's later window doesn't follow the link that started the app again", async () => {
  // Here `path` is the link that starts the app. After reopening, home is expected and not the
  // updates again; the Android test at the end expects the opposite.
  const me = await takePhone({ as: 'leo', path: '/suite/updates', platform: 'ios' });
  await me.sees('Visitors check themselves in');
  await me.reopen();
  await me.sees('Old Brewery', 'Membership');
});

describe.each(platforms)('on %s', (platform) => {
  test("the link in somebody's mail signs them in", async () => {
    const me = await takePhone({ platform });
    await me.tap('Log In');
    await me.type({ Email: 'leo@fernhill.example' });
    await me.tap('Continue');
    // Only the path and the query go on to the app, so the host in the mail plays no part.
    const { pathname, search } = new URL(me.mails[0]?.link ?? '');
    await me.open(pathname + search);
    await me.sees('Old Brewery', 'Membership');
  });

  test('whoever allows messages stays in an app that was built without the keys for them', async () => {
    const me = await takePhone({ answers: { messages: true }, as: 'leo', platform });
    await me.sees('Old Brewery');
  });

  test('doors and Wi-Fi wait until the app may know where the phone is', async () => {
    // No position is among the answers yet, so the first tap on the door brings only a message.
    // Once coordinates are given, the same tap unlocks it.
    const me = await takePhone({ answers: { canAskAgain: true }, as: 'leo', platform });
    await me.tap('Access', 'Courtyard');
    expect(me.heard.at(-1)).toContain('only for people near it');
    me.answer({ position: { latitude: 52.5, longitude: 13.4 } });
    await me.tap('Courtyard');
    await me.sees('Unlocked');
    await me.back();
    await me.tap('Information', 'Connect');
    // On Android the person chooses the network in the system's own panel.
    await me.leave(1000);
    await me.sees('Connected');
  });

  test('a visit is moved to another day with the calendar of the phone', async () => {
    const me = await takePhone({ as: 'leo', platform });
    await me.tap('Visitors', 'Register Visit');
    await me.type({ 'First Name': 'Vera', 'Last Name': 'Guest', Email: 'vera@guest.example' });
    await me.move('Date,', 2 * DAY_MSEC);
    await me.tap('Register');
    const timeZone = 'Europe/Berlin';
    const { format } = new Intl.DateTimeFormat('en-GB', { dateStyle: 'medium', timeZone });
    // The expected day is found apart from the form: noon two days from now in Berlin, formatted
    // in that same zone, so the time zone of the machine doesn't shift it.
    await me.sees('Vera Guest', format(getInstant(new Date(), 2, '12:00', timeZone)));
  });

  test('credits are there when their payment window closes', async () => {
    const me = await takePhone({ as: 'leo', platform });
    // The account begins with 24 credits and buys 10, so 34 must show at the end.
    await me.tap('Membership', 'Credits, ✦ 24', '✦ 10, €16', 'Money', 'Get for');
    await me.sees('successfully purchased');
    await me.tap('Done');
    await me.sees('✦ 34');
  });

  test('the second tap of a double tap pays nothing in the form that the first one has opened', async () => {
    const path = '/suite/organizations/old-brewery/events/pricing-talk/details';
    const me = await takePhone({ as: 'leo', path, platform });
    // The clock stands still before the first tap, so the time that the test itself takes doesn't
    // come between the two taps.
    me.stopClock();
    await me.tap('Join');
    await me.sees('Join for');
    // The button is touched as soon as the form is open. It must still be there afterwards, and
    // the later tap must pay, which shows that only the hasty one was ignored.
    for (const { view } of me.getTargets().filter(({ name }) => name.startsWith('Join for'))) await me.touch(view, 100);
    expect(me.getText()).toContain('Join for');
    await me.tap('Join for');
    await me.sees('Good job!');
  });

  test.each([
    ['post', 'stream', /^L Leo Brandt/, /^https:/],
    ["room's calendar", 'rooms', /^Linden Room/, /^Linden Room, /],
  ])('the second tap of a double tap does nothing in the %s that the first one has opened', async (_, ...road) => {
    // The first column only names the test; the rest of the row is the path, what opens the page
    // and what is tapped on it.
    const [path, opener, target] = road;
    const me = await takePhone({ as: 'leo', path: `/suite/organizations/old-brewery/${path}`, platform });
    me.stopClock();
    await me.tap(opener);
    // What was heard counts too, since a tap may open a link without changing any text on the
    // page.
    const getSigns = () => [me.getText(), ...me.heard];
    const opened = getSigns();
    for (const { view } of me.getTargets()) await me.touch(view, 0);
    expect(getSigns()).toEqual(opened);
    // The same page has to react now. Otherwise the check above would also pass on a page where
    // nothing can be tapped.
    await me.tap(target);
    expect(getSigns()).not.toEqual(opened);
  });

  test('a bill opens in the viewer of the phone', async () => {
    const me = await takePhone({ as: 'leo', platform });
    await me.tap('Membership', /^Bills/, /^[\d-]+, Paid/, 'View PDF');
    expect(me.heard.at(-1)).toMatch(/cache\/[\d-]+\.pdf$/);
  });

  test('a photo is posted', async () => {
    const me = await takePhone({ answers: { photo: {} }, as: 'leo', platform });
    await me.tap('Stream', 'Create Post');
    await me.type({ 'on your mind': 'The view' });
    await me.tap('Choose Photo', 'Post');
    await me.sees('Stream', 'The view');
    await me.tap('Photo');
  });

  test('a photo opens, and closes when it is pulled down', async () => {
    const me = await takePhone({ as: 'nora', path: '/suite/updates', platform });
    await me.tap('Visitors check themselves in');
    await me.lacks('Updates');
    // Nothing sideways and 300 downwards.
    await me.pull(0, 300);
    await me.sees('Updates');
  });

  test('a slip leaves a form open while it holds what was typed', async () => {
    const me = await takePhone({ as: 'leo', platform });
    await me.tap('Visitors', 'Register Visit');
    await me.type({ 'First Name': 'Vera' });
    // On Android there is only the way back, which is no slip.
    if (platform === 'ios') await me.back();
    await me.sees('New Visit');
    // With the field emptied the form holds nothing typed, so the same step back now closes it.
    await me.type({ 'First Name': '' });
    await me.back();
    await me.lacks('New Visit');
  });

  test('a push message opens its booking in an app that was closed, and home lies behind it', async () => {
    const before = await takePhone({ as: 'leo', platform });
    const content = { data: bookingPush };
    // No person is named here: this phone goes on from what `before` was, and the tapped message
    // is what starts it.
    const me = await takePhone({
      lastTap: { notification: { request: { content, trigger: null } } },
      platform,
      was: before,
    });
    await me.sees('Pitch practice', 'Payment');
    await me.back();
    await me.sees('Old Brewery');
  });

  test('whoever looks into another app while a page loads finds it loaded, and home is fresh the next day', async () => {
    const me = await takePhone({ as: 'leo', platform });
    const { service } = me.line;
    const { handle } = service;
    const cuts: (() => void)[] = [];
    // Requests hang from here on, until their entry in `cuts` is called and they fail as on a lost
    // connection.
    service.handle = () => new Promise((_, fail) => cuts.push(() => fail(new TypeError('The connection is cut.'))));
    const opened = me.open('/suite/organizations/old-brewery/rooms');
    // Leaving has to wait until a request hangs, or the app would be left before the page has
    // begun to load.
    while (cuts.length === 0) await new Promise((go) => setTimeout(go, 10));
    const returned = me.leave(60_000);
    // The real handler is back before the cuts, so that a repeated request gets its answer.
    // Opening and leaving are awaited only after them, as the held requests can't end sooner.
    service.handle = handle;
    for (const cut of cuts) cut();
    await Promise.all([opened, returned]);
    await me.sees('Linden Room');
    await me.back();

    // Nora renames the organization directly at the service, so Leo's phone isn't told. It can
    // show the new title only by asking again after the day away.
    const send = createSend(service, 'nora');
    const { organization } = await send('GET', '/organizations/v1.0/old-brewery');
    await send('POST', '/organizations/v1.3/old-brewery', { organization: { ...organization, title: 'New Brewery' } });
    await me.leave(DAY_MSEC);
    await me.sees('New Brewery');
  });

  test('a link, a push message, the next day, a turn and another language leave a form as it is', async () => {
    const me = await takePhone({ as: 'leo', platform });
    await me.tap('Stream', 'Create Post');
    await me.type({ 'on your mind': 'A long text' });
    await me.open('/suite/organizations/old-brewery/rooms/linden-room');
    await me.sees('Linden Room');
    await me.back();
    await me.push(bookingPush, true);
    await me.sees('Pitch practice');
    await me.back();
    me.speak('de-DE');
    await me.leave(DAY_MSEC);
    await me.resize({ height: 390, width: 844 });
    // The button has its German name by now, while the typed text must have outlasted all the
    // steps before.
    await me.tap('Posten');
    await me.sees('A long text');
  });
});

test.each([
  ['android', 'menu', ['Community, 2', 'More'], 'Credit Options'],
  ['ios', 'calendar', ['Visitors', 'Register Visit', 'Date,'], 'OK'],
] as const)('on %s a double tap on what opens a %s leaves it open', async (platform, _, road, text) => {
  const me = await takePhone({ as: 'nora', platform });
  // All but the last tap run with the clock going; only the one that opens the menu or the
  // calendar belongs to the double tap.
  await me.tap(...road.slice(0, -1));
  me.stopClock();
  await me.tap(...road.slice(-1));
  // The last view that handles a release but no grant is taken as the area beside what has opened.
  // A touch there after 100 must leave it open, and a later one must close it.
  const beside = [...me.fabric.walk()].findLast(({ props }) => props.onResponderRelease && !props.onResponderGrant);
  if (beside) await me.touch(beside, 100);
  await me.sees(text);
  if (beside) await me.touch(beside);
  await me.lacks(text);
});

describe('on android', () => {
  /** Looks into another app while the page outside is open, and ends that page later. */
  async function takeDistractedPhone(as: string) {
    let address = '';
    // The page outside gives no result at first, only its address is kept. `endVisit` reads that
    // address when it is called, so it must come after the tap that opens the page.
    const visit = (url: string) => {
      address = url;
      return undefined;
    };
    const me = await takePhone({ answers: { visit }, as, platform: 'android' });
    return { endVisit: async () => me.comeBack(await me.visit(address)), me };
  }

  test("whoever looks into the bank's app while paying learns that it is paid", async () => {
    const { endVisit, me } = await takeDistractedPhone('leo');
    await me.tap('Membership', 'Credits, ✦ 24', '✦ 10, €16', 'Money', 'Get for');
    // Without a result the app may not claim that it is paid; that is seen only after the visit
    // has ended.
    await me.sees('No Answer Yet');
    await endVisit();
    await me.sees('successfully purchased');
  });

  test('a log-in at a vendor connects the account after a look into another app', async () => {
    const { endVisit, me } = await takeDistractedPhone('nora');
    await me.tap('Settings', 'Mailchimp', 'Connect');
    await endVisit();
    await me.sees('Account Name');
  });

  test('a key presses also when the second tap of a double tap has hit nothing', async () => {
    const me = await takePhone({ as: 'leo', platform: 'android' });
    me.stopClock();
    await me.tap('Membership');
    // The heading isn't looked up among the targets, so the second tap lands where nothing is to
    // be pressed.
    const header = [...me.fabric.walk()].find(({ children }) => children[0]?.props.text === 'Personal');
    if (header) await me.touch(header, 100);
    const bills = me.getTargets().find(({ name }) => name.startsWith('Bills'));
    // The click is sent without a touch before it, as a key does it.
    if (bills) me.fabric.send(bills.view, 'topClick');
    await me.sees('Paid');
  });

  test("a link opens its page each time that it opens the app's window", async () => {
    const me = await takePhone({ as: 'leo', path: '/suite/updates', platform: 'android' });
    await me.sees('Visitors check themselves in');
    await me.back();
    await me.lacks('Visitors check themselves in');
    await me.reopen();
    await me.sees('Visitors check themselves in');
  });
});
