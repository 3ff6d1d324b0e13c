import type { Browser, Page } from 'playwright-core';
import type { Service } from '../service';
import { serve } from '../service/node';
import { getInstant, hourMsec } from '../service/time';
import { createLargeService } from './community';
import { fillDesks } from './desks';
import { getMedian, print } from './report';
import { visit } from './visit';

const organizationRef = 'old-brewery';
const roomCount = 150;
const bookingsPerDay = 8;
const runs = 5;

/** 40 locations; at one of them 5,000 members, 300 desks, and 155 rooms that are booked for most of the day. */
async function createNetwork(): Promise<{ cookie: string; service: Service }> {
  const service = createLargeService();
  const cookie = service.signIn('nora');
  const send = async (path: string, body: object) => {
    const headers = { 'content-type': 'application/json', cookie };
    const request = new Request(`http://localhost${path}`, { body: JSON.stringify(body), headers, method: 'POST' });
    return (await service.handle(request)).json();
  };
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
    const { room } = await send('/rooms/v1.0', { room: draft });
    for (let booking = 0; booking < 3 * bookingsPerDay; booking += 1) {
      const opening = getInstant(
        new Date(),
        Math.floor(booking / bookingsPerDay) - 1,
        '08:00',
        'Europe/Berlin',
      ).getTime();
      const dateStart = opening + 1.5 * (booking % bookingsPerDay) * hourMsec;
      await send('/room_bookings/v1.0', {
        roomBooking: {
          attendees: [],
          dateEnd: dateStart + hourMsec,
          dateStart,
          id: `${index}-${booking}`,
          memo: '',
          paymentType: 'PAYMENT_TYPE_FREE',
          roomRef: room.id,
          title: `Meeting ${booking}`,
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
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/** For how long the page answers nobody while `use` runs and what follows from it. */
async function getFreezeMsec(page: Page, use: () => Promise<unknown>): Promise<number> {
  const tasks = await page.evaluateHandle(() => {
    const msecs: number[] = [];
    const observer = new PerformanceObserver((list) =>
      msecs.push(...list.getEntries().map(({ duration }) => duration)),
    );
    observer.observe({ type: 'longtask' });
    return msecs;
  });
  await use();
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000);
  return Math.max(0, ...(await tasks.jsonValue()));
}

async function measure(page: Page, url: string) {
  await slowDown(page);
  const freezes = new Map<string, number[]>();
  const note = async (name: string, use: () => Promise<unknown>) =>
    freezes.set(name, [...(freezes.get(name) ?? []), await getFreezeMsec(page, use)]);
  for (let run = 0; run < runs; run += 1) {
    await page.goto(`${url}/suite/organizations/${organizationRef}/information`);
    await page.getByText('Brauhofstraße').first().waitFor();
    const rooms = page.getByRole('link', { name: 'Rooms' }).first();
    await note('home comes back', async () => {
      await page.getByRole('button', { name: 'Back' }).click();
      await rooms.waitFor();
    });
    await note('155 rooms open', async () => {
      await rooms.click();
      await page
        .getByText(/^Available|^Unavailable/)
        .first()
        .waitFor();
    });
    await note('the calendar of their day opens', async () => {
      await page.getByRole('button', { name: 'All Rooms' }).click();
      await page
        .getByRole('button', { name: /Meeting/ })
        .first()
        .waitFor();
    });
    await note('it shows the next day', () => page.getByRole('button', { name: 'Next' }).click());
  }
  return freezes;
}

/** How long a network of this size keeps a phone from answering whoever taps. */
export async function measureNetwork(browser: Browser, appFolder: string) {
  const { cookie, service } = await createNetwork();
  const app = await serve(appFolder, { service });
  const freezes = await visit(browser, app.url, (page) => measure(page, app.url), cookie);
  for (const [name, times] of freezes) print(`longest freeze of a slow phone while ${name}`, getMedian(times), 'ms');
  app.close();
}
