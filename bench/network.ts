/*
 * Builds a network far larger than the sample and measures how long it blocks a slowed-down page
 * after a tap, and how much work a start costs. Part of the size is stored through requests, such
 * as rooms, desks and today's bookings; the rest is made up as answers pass through the wrapping
 * services. `measureNetwork` serves it all for two visits. The first takes traces of single taps,
 * the second compares starts before and after many days of the calendar were opened.
 */
import type { Browser, Locator, Page } from 'playwright-core';
import type { RoomBooking } from '@/suite/rooms/bookings/types';
import type { Service } from '../service';
import { serve } from '../service/node';
import { getInstant, hourMsec } from '../service/time';
import { createLargeService } from './community';
import { fillDesks } from './desks';
import { savingMsec } from './home';
import { getMedian, print } from './report';
import { getTextMsec, visit } from './visit';

const organizationRef = 'old-brewery';
const roomCount = 150;
const runs = 5;
/** How many days of the calendar somebody has looked at. */
const dayCount = 20;
const dayMsec = 24 * hourMsec;
const today = getInstant(new Date(), 0, '00:00', 'Europe/Berlin').getTime();
/**
 * Meetings last an hour, so half an hour stays free between them: 8:00 to 9:00, 9:30 to 10:30, and
 * so on until 19:30.
 */
const hours = [8, 9.5, 11, 12.5, 14, 15.5, 17, 18.5];

/** As many as that, made after those of the sample. */
const multiply = <Item extends object>(samples: Item[], count: number) =>
  Array.from({ length: count }, (_, index) => ({ ...samples[index % samples.length], id: String(index) }));

/** The answer of a day, moved to another one. */
async function answerAnyDay(service: Service, request: Request): Promise<Response> {
  const url = new URL(request.url);
  // Whole days between today and the day asked for, rounded down: yesterday gives -1, and today
  // gives 0.
  const days = Math.floor((Number(url.searchParams.get('startDate')) - today) / dayMsec);
  for (const name of ['startDate', 'endDate']) {
    // Both ends move by the same number of days, so the range keeps its length and falls on today,
    // the day that has bookings. For yesterday, subtracting -1 day adds one.
    url.searchParams.set(name, String(Number(url.searchParams.get(name)) - days * dayMsec));
  }
  // Today holds 150 × 8 = 1,200 bookings besides the sample's, and all of them have to fit into
  // one answer.
  url.searchParams.set('limit', '5000');
  // The second argument carries over the method and the headers, and with them the cookie.
  const { roomBookings } = await (await service.handle(new Request(url, request))).json();
  // Moves a booking back to the day that was asked for. The number of days joins its id, since the
  // same booking is sent for many days and an app that keeps them by id would take them for one.
  const move = ({ dateEnd, dateStart, id, ...booking }: RoomBooking) => ({
    ...booking,
    dateEnd: new Date(Number(dateEnd) + days * dayMsec).toISOString(),
    dateStart: new Date(Number(dateStart) + days * dayMsec).toISOString(),
    id: `${id} ${days}`,
  });
  return Response.json({ roomBookings: roomBookings.map(move) });
}

/** 1,000 people come to an event, 500 say something about a post, and all rooms are booked every day. */
function addPeople(service: Service): Service {
  const handle = async (request: Request) => {
    // Stands before the call to the service, because `answerAnyDay` makes that call itself with
    // other dates. The `service` it gets is the wrapped one, so it doesn't come back here.
    if (request.url.includes(`${organizationRef}/room_bookings?`)) return answerAnyDay(service, request);
    const response = await service.handle(request);
    if (request.url.endsWith('/events/v1.0/soup-evening')) {
      const { eventUsers, ...answer } = await response.json();
      // The first entry stays as it is, and the others are repeated until there are 1,000. At
      // least one is needed to copy from: without any, the copies would have nothing but an id.
      const [host, ...attendees] = eventUsers;
      return Response.json({ ...answer, eventUsers: [host, ...multiply(attendees, 1000)] });
    }
    if (/oranges\/reactions.*comment/.test(request.url)) {
      const { reactions } = await response.json();
      return Response.json({ reactions: multiply(reactions, 500) });
    }
    return response;
  };
  return { ...service, handle };
}

/** 40 locations; at one of them 5,000 members, 300 desks, and 155 rooms that are booked for most of the day. */
export async function createNetwork(): Promise<{ cookie: string; service: Service }> {
  // The wrappers nest: a request meets `addPeople` first, then the one that lengthens the
  // memberships, then the sample's service.
  const service = addPeople(createLargeService());
  const cookie = service.signIn('nora');
  const send = async (path: string, body: object) => {
    const headers = { 'content-type': 'application/json', cookie };
    const request = new Request(`http://localhost${path}`, { body: JSON.stringify(body), headers, method: 'POST' });
    return (await service.handle(request)).json();
  };
  // From 3 to 40, which adds 38 locations to those of the sample.
  for (let index = 3; index <= 40; index += 1) {
    const organization = { currencyCode: 'EUR', timezoneId: 'Europe/Berlin', title: `House ${index}` };
    await send('/organizations/v1.3', { organization });
  }
  const limits = { bookingStepMinutes: 15, maximumTime: 240, minimumTime: 30 };
  for (let index = 1; index <= roomCount; index += 1) {
    const draft = {
      ...limits,
      numberOfSeats: 8,
      organizationRef,
      title: `Board Room ${index}`,
      visibilityType: 'members',
    };
    // The bookings below need the id that this answer brings, so each room is awaited before its
    // meetings are sent.
    const { room } = await send('/rooms/v1.0', { room: draft });
    for (const hour of hours) {
      // Hours may be fractions: 9.5 becomes 34,200,000 ms after midnight, which is 9:30.
      const dateStart = today + hour * hourMsec;
      await send('/room_bookings/v1.0', {
        roomBooking: {
          attendees: [],
          dateEnd: dateStart + hourMsec,
          dateStart,
          id: `${index}-${hour}`,
          memo: '',
          paymentType: 'PAYMENT_TYPE_FREE',
          roomRef: room.id,
          title: `Meeting at ${hour}`,
          userRefOwner: 'leo',
        },
      });
    }
  }
  await fillDesks(service, cookie);
  return { cookie, service };
}

/** A phone's processor. */
async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  // The page runs four times slower. This also holds for the pages that it opens later, so one
  // call per visit is enough.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

interface TraceEvent {
  args: { name?: string };
  name: string;
  /**
   * A thread is known by this together with `tid`; neither is enough when several processes are
   * traced.
   */
  pid: number;
  /** In microseconds, without the time in which other programs had the processor. */
  tdur?: number;
  tid: number;
}

/** For how long at most the page answers nobody after a tap, until it shows the text and rests. */
async function getFreezeMsec(page: Page, target: Locator, text: string): Promise<number> {
  const browser = page.context().browser();
  // Looked up before tracing begins, so the search for the element isn't part of the measurement.
  const button = await target.first().elementHandle();
  await browser?.startTracing(page, { categories: ['toplevel'] });
  // The browser's tools search a large page for so long that they would be measured themselves.
  await button?.evaluate((element) => (element as HTMLElement).click());
  // Looks ten times a second instead of at each frame, which keeps the check's own share of the
  // work small.
  await page.waitForFunction((wanted) => document.body.textContent?.includes(wanted), text, { polling: 100 });
  // Work that goes on after the text appears counts too. Where the text stood there before the
  // tap, the wait above ends at once, and this pause is what takes in the work.
  await page.waitForTimeout(2000);
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(String(await browser?.stopTracing()));
  // A trace names its threads in events of their own. An event belongs to the page if such an
  // event calls its thread the renderer's main one, where scripts and layout run.
  const isOfPage = ({ pid, tid }: TraceEvent) =>
    traceEvents.some((event) => event.args.name === 'CrRendererMain' && event.pid === pid && event.tid === tid);
  // Tasks of up to 10 ms are dropped first. That leaves few for `isOfPage`, which goes through the
  // whole trace for each.
  const longest = traceEvents
    .filter(({ tdur = 0 }) => tdur > 10_000)
    .filter(isOfPage)
    .map(({ tdur = 0 }) => tdur);
  // The 0 stands for a tap without any long task, as the maximum of nothing would be -Infinity. A
  // longest task of 85,000 µs gives 85 ms.
  return Math.max(0, ...longest) / 1000;
}

async function measure(page: Page, url: string) {
  await slowDown(page);
  // A map keeps the order in which names were added, so the results are printed in the order of
  // the taps.
  const freezes = new Map<string, number[]>();
  const tap = async (name: string, target: Locator, text: string) =>
    freezes.set(name, [...(freezes.get(name) ?? []), await getFreezeMsec(page, target, text)]);
  const open = (path: string) => page.goto(`${url}/suite/organizations/${organizationRef}/${path}`);
  // Taps follow one another through the app, each from the page where the one before ended, so
  // their order matters. Events and the stream are opened by address and don't depend on what came
  // before.
  for (let run = 0; run < runs; run += 1) {
    await open('information');
    await page.getByText('Brauhofstraße').first().waitFor();
    await tap('home comes back', page.getByRole('button', { name: 'Back' }), 'Harbour Loft');
    await tap('155 rooms open', page.getByRole('link', { name: 'Rooms' }), 'Board Room 1');
    await tap('the calendar of their day opens', page.getByRole('button', { name: 'All Rooms' }), 'Meeting');
    await tap('it shows the next day', page.getByRole('button', { name: 'Next' }), 'Meeting');
    await open('events');
    await tap('an event with 1,000 attendees opens', page.getByRole('link', { name: /Soup Evening/ }), 'Attendees');
    await open('stream');
    // The post still says 4, since `addPeople` multiplies the comments in their own answer and not
    // the number on the post.
    await tap('a post with 500 comments opens', page.getByText('4 comments'), 'Where are the oranges');
  }
  return freezes;
}

/** How long later starts keep the processor busy until home shows the locations from what was saved. */
async function getStartMsec(page: Page, url: string): Promise<number> {
  const session = await page.context().newCDPSession(page);
  // Counts the time in which the thread had the processor. Waiting for the network or for other
  // programs stays out, which suits a measure of work.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    // The time it returns isn't used. It opens home and waits for the text, so that the reading
    // below comes when the locations stand.
    await getTextMsec(page, url, 'Old Brewery');
    const { metrics } = await session.send('Performance.getMetrics');
    times.push(1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0));
  }
  return getMedian(times);
}

/** Before somebody has looked at many days' bookings, and afterwards. */
async function measureStarts(page: Page, url: string) {
  const calendar = `${url}/suite/organizations/${organizationRef}/rooms/calendar`;
  const meeting = page.getByText('Meeting at 8').first();
  await slowDown(page);
  await page.goto(calendar);
  await meeting.waitFor();
  // The day's bookings have to be saved before the page is left, or the starts below would find
  // nothing of them.
  await page.waitForTimeout(savingMsec);
  // Has to come before the other days are opened, as they add to what each later start reads.
  const first = await getStartMsec(page, url);
  // The starts have left the page at home.
  await page.goto(calendar);
  for (let day = 0; day < dayCount; day += 1) {
    await page.getByRole('button', { name: 'Previous' }).click();
    // Each day's bookings have to arrive before the next tap, or a day passed too quickly might
    // never be kept. Earlier days are as full as today, because `answerAnyDay` moves today's
    // bookings to them.
    await page.waitForLoadState('networkidle');
  }
  await page.waitForTimeout(savingMsec);
  return { first, later: await getStartMsec(page, url) };
}

/** How long a network of this size keeps a slow phone from answering whoever taps, and how long it takes to start. */
export async function measureNetwork(browser: Browser, appFolder: string) {
  const { cookie, service } = await createNetwork();
  const app = await serve(appFolder, { service });
  const freezes = await visit(browser, app.url, (page) => measure(page, app.url), cookie);
  for (const [name, times] of freezes) print(`longest freeze while ${name}`, getMedian(times), 'ms');
  // Comes after the freezes but with the same service, so both visits meet a network of the same
  // size.
  const starts = await visit(browser, app.url, (page) => measureStarts(page, app.url), cookie);
  print('work to start again after a day with its bookings', starts.first, 'ms');
  print(`the same after ${dayCount} days`, starts.later, 'ms');
  app.close();
}
