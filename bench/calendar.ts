/*
 * Books a week of meetings in one room through the service, then measures a page that shows them:
 * the script behind a tap and the frames lost in scrolling. `getScriptMsec` does the timing by
 * reading the browser's own counter before and after a tap, in repeated runs. `measureCalendar`
 * waits for a meeting to appear, so the service has to hold some, as after `fillWeek`.
 */
import type { Page } from 'playwright-core';
import type { Service } from '../service';
import { getInstant } from '../service/time';
import { getMedian } from './report';
import { countDroppedFrames } from './scrolling';

const roomRef = 'phone-booth';
const timezoneId = 'Europe/Berlin';
const runs = 15;
const minuteMsec = 60_000;

/** 34 meetings of 20 minutes on six days of this week. */
export async function fillWeek(service: Service, cookie: string): Promise<void> {
  const now = new Date();
  // `getDay` gives 0 for Sunday, so this counts the days back to Monday: -2 on a Wednesday, as (3
  // + 6) % 7 is 2, and -6 on a Sunday.
  const monday = -((now.getDay() + 6) % 7);
  for (let index = 0; index < 6 * 34; index += 1) {
    const opening = getInstant(now, monday + (index % 6), '08:00', timezoneId).getTime();
    // Each round of six indexes fills one slot on all six days: index 7 is Tuesday at 08:20, and
    // the last, 203, is Saturday at 19:00.
    const dateStart = opening + Math.floor(index / 6) * 20 * minuteMsec;
    const roomBooking = {
      attendees: [],
      dateEnd: dateStart + 20 * minuteMsec,
      dateStart,
      id: `meeting-${index}`,
      memo: '',
      paymentType: 'PAYMENT_TYPE_FREE',
      roomRef,
      title: `Meeting ${index}`,
      userRefOwner: index % 5 ? 'leo' : 'nora',
    };
    // Where the sample has bookings already, it refuses others.
    await service.handle(
      new Request('http://localhost/room_bookings/v1.0', {
        body: JSON.stringify({ roomBooking }),
        headers: { 'content-type': 'application/json', cookie },
        method: 'POST',
      }),
    );
  }
}

/** The script that runs from a tap until what it leads to stands, with what is out of view; `prepare` goes before it. */
export async function getScriptMsec(page: Page, prepare: () => Promise<unknown>, tap: () => Promise<unknown>) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const readMsec = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    // The browser gives a running total in seconds, which is why a run is the difference of two
    // readings.
    return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0);
  };
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    await prepare();
    // Script that `prepare` set off has to end before the first reading, or it would count for the
    // tap.
    await page.waitForTimeout(500);
    const before = await readMsec();
    await tap();
    // Takes in what still runs after `tap` returns. The pause itself adds nothing, since idle time
    // is no script time.
    await page.waitForTimeout(500);
    times.push((await readMsec()) - before);
  }
  return getMedian(times);
}

/** For a tap on the arrow to other days. */
export function getDrawingMsec(page: Page): Promise<number> {
  // Going forward is the preparation and going back is timed, so each run draws the days where the
  // last one ended.
  const tap = (name: string) => () => page.getByRole('button', { name }).click();
  return getScriptMsec(page, tap('Next'), tap('Previous'));
}

export async function measureCalendar(page: Page, url: string) {
  await page.goto(`${url}/suite/organizations/old-brewery/rooms/${roomRef}`);
  const meeting = page.getByRole('button', { name: /Meeting/ }).first();
  await meeting.waitFor();
  return { drawing: await getDrawingMsec(page), droppedFrames: await countDroppedFrames(meeting, 700) };
}
