/*
 * Adds desks and bookings through the service's own requests, then measures the script behind a
 * change of day on the page that lists them. `fillDesks` sends one request after another, because
 * a booking needs the ids that the answer for its desk brings. `measureDesks` waits for one of
 * those desks, so the filling has to come first.
 */
import type { Page } from 'playwright-core';
import type { Service } from '../service';
import { getInstant } from '../service/time';
import { getDrawingMsec } from './calendar';

/**
 * 100 of them get 6 seats and 200 get 7, which makes 600 + 1,400.
 */
const deskCount = 300;
/** Together 2,000. */
const getSeatCount = (index: number) => (index % 3 ? 7 : 6);
const paymentType = 'PAYMENT_TYPE_FREE';

/** Hundreds of desks, half of them with somebody at them, today and on the days around. */
export async function fillDesks(service: Service, cookie: string): Promise<void> {
  const send = async (path: string, body: object) => {
    const headers = { 'content-type': 'application/json', cookie };
    const request = new Request(`http://localhost${path}`, { body: JSON.stringify(body), headers, method: 'POST' });
    return (await service.handle(request)).json();
  };
  // Noon in Berlin is 10:00 or 11:00 in UTC, so the date cut from the UTC text is Berlin's too.
  // Midnight would give the day before.
  const days = [-1, 0, 1].map((offset) =>
    getInstant(new Date(), offset, '12:00', 'Europe/Berlin').toISOString().slice(0, 10),
  );
  for (let index = 0; index < deskCount; index += 1) {
    const { desk } = await send('/desks/v1.0', {
      desk: {
        organizationRef: 'old-brewery',
        seats: Array.from({ length: getSeatCount(index) }, (_, seat) => ({ id: `${index}-${seat}` })),
        title: `Desk ${index}`,
        visibilityType: 'public',
      },
    });
    // Desks with an odd index are booked on all three days, which makes 450 bookings; the others
    // stay empty.
    for (const date of index % 2 ? days : []) {
      // Five of 6 or 7 seats, so a booked desk still has one or two free.
      const seats = desk.seats.slice(0, 5);
      await send('/desk_bookings/v1.0', {
        deskBooking: { date, deskRef: desk.id, paymentType, seats, userRefOwner: 'leo' },
      });
    }
  }
}

/** The script that it takes to show another day. */
export async function measureDesks(page: Page, url: string) {
  await page.goto(`${url}/suite/organizations/old-brewery/desks`);
  // Without `exact`, "Desk 20" and others would match as well.
  await page.getByText('Desk 2', { exact: true }).waitFor();
  return getDrawingMsec(page);
}
