/*
 * Opens the exported web app at the analytics page as the sample's `nora` and uses it as a person
 * would: one test explores a chart by mouse and keyboard, the other downloads a report. Each test
 * leaves its app in `app`, where `afterEach` finds it to close the browser and the server.
 */
import { type App, openApp, tap } from './app';

let app: App | undefined;
afterEach(() => app?.close());

const analytics = '/suite/organizations/old-brewery/analytics';

test('a chart says what a mouse points at, and what the arrow keys lead to', async () => {
  app = await openApp({ as: 'nora', path: analytics });
  const { page } = app;
  await tap(page, /^Finance/, 'link');
  const chart = page.getByRole('slider', { name: 'Revenue by Source, EUR' });
  // What the chart says before anyone points at it, to compare with later.
  const latest = await chart.getAttribute('aria-valuetext');
  const { height = 0, width = 0 } = (await chart.boundingBox()) ?? {};
  // Over the ground of the last bar but one.
  await chart.hover({ position: { x: 0.8 * width, y: height - 45 } });
  const tooltip = page.getByRole('tooltip').filter({ hasText: /^€\d/ });
  await tooltip.waitFor();
  expect(await chart.getAttribute('aria-valuetext')).not.toBe(latest);
  await page.mouse.move(0, 0);
  await tooltip.waitFor({ state: 'detached' });
  await chart.press('ArrowLeft');
  await tooltip.waitFor();
  // The first press after the mouse has left leads to the value from the start, not to the
  // neighbour of the bar that was pointed at.
  expect(await chart.getAttribute('aria-valuetext')).toBe(latest);
});

test('an administrator downloads a report', async () => {
  app = await openApp({ as: 'nora', path: analytics });
  const { page } = app;
  await tap(page, 'Create Report');
  await tap(page, /^Report Type/);
  await tap(page, 'Room Bookings', 'radio');
  // The wait begins before the tap, as a quick answer could otherwise arrive unnoticed.
  const report = page.context().waitForEvent('response', (response) => response.url().includes('/report?'));
  await tap(page, 'Download');
  expect((await report).headers()['content-disposition']).toContain('roomBookings.csv');
});
