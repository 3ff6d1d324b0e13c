/*
 * Gathers the addresses of the app's pages from its own sources, so that tests can visit them
 * without a list kept by hand. On import it reads the files ending in screens.ts, picks out their
 * path patterns and fills each parameter with an id from the table.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Something of the sample for every id that a path can hold. */
const ids: Record<string, string> = {
  activityId: 'oranges',
  benefitCategoryId: 'neighbours',
  benefitId: 'climbing',
  billId: 'kiln-studio-2',
  bookingId: 'sample-booking-13',
  companyId: 'kiln-studio',
  creditOptionId: 'old-brewery-10',
  deskBookingId: 'sample-desk-booking-1',
  deskId: 'corner-desk',
  eventId: 'soup-evening',
  eventUserId: 'nora-at-soup-evening',
  guideId: 'coffee',
  hashtag: 'harbourloft',
  membershipRequestId: 'request-of-ruben',
  membershipSelectedId: '2',
  organizationId: 'old-brewery',
  planId: 'old-brewery-flex-10',
  roomId: 'linden-room',
  serviceCategoryId: 'food',
  serviceId: 'coffee-pass',
  ticketId: 'ticket-130',
  userId: 'leo',
  userSelectedId: 'leo',
  visitId: 'sample-visit-1',
  visitRequestId: 'request-of-hugo',
};

const getPath = (pattern: string) =>
  pattern.replace(/:(\w+)/g, (_, name: string) => {
    // A pattern ending in rooms/:roomId comes out as rooms/linden-room. A parameter without an
    // entry throws during import, so a new page can't be left out unnoticed.
    const id = ids[name];
    if (!id) throw new Error(`The tests need a :${name} of the sample for ${pattern}.`);
    return id;
  });

/**
 * This relies on the tests being started from the root of the project.
 */
const areas = join(process.cwd(), 'src', 'suite');
/** Every page, as a link opens it. */
export const paths = readdirSync(areas, { encoding: 'utf8', recursive: true })
  .filter((file) => file.endsWith('screens.ts'))
  .flatMap((file) => [...readFileSync(join(areas, file), 'utf8').matchAll(/ path: '([^']+)'/g)])
  .map(([, pattern = '']) => getPath(pattern));
