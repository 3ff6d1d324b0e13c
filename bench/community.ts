/*
 * Enlarges one location to 5,000 members and counts the frames that drop while their list opens,
 * scrolls and is searched. The members aren't stored: `createLargeService` wraps the sample's
 * service and lengthens a single answer on its way out. `measureCommunity` serves the app with
 * that service, signs somebody in and hands the page to `measure`, whose three steps build on each
 * other.
 */
import type { Browser, Page } from 'playwright-core';
import { createService, type Service } from '../service';
import { serve } from '../service/node';
import { countDroppedFrames, countDroppedFramesWhile } from './scrolling';
import { visit } from './visit';

const memberCount = 5000;
const rowHeightPx = 88;

const names = ['Amir', 'Björn', 'Clara', 'Daan', 'Elif', 'Fatima', 'Goran', 'Hana', 'Ines', 'Jonas'];
/**
 * Eleven surnames beside ten names give 110 pairs before one repeats. The index at the end keeps
 * each full name unique.
 */
const surnames = [
  'Haddad',
  'Åkesson',
  'Rossi',
  'Visser',
  'Kaya',
  'Nouri',
  'Petrović',
  'Sato',
  'Moreau',
  'Weber',
  'Zhang',
];

/** The sample's service with 5,000 members at one location. */
export function createLargeService(): Service {
  const service = createService();
  const handle = async (request: Request) => {
    const response = await service.handle(request);
    // Other answers pass untouched. This one is read and built anew, as a body can be read just
    // once.
    if (!request.url.endsWith('/old-brewery/memberships')) return response;
    const { memberships, users } = await response.json();
    // Numbers go on where the sample ends: with 12 members there, 4,988 are added, from 12 to
    // 4999.
    const added = Array.from({ length: memberCount - memberships.length }, (_, index) => index + memberships.length);
    // Both lists are made from the same indexes, so each added membership finds its user through
    // `person-…`. The spread comes first, so that the new ids replace those of the copied record.
    return Response.json({
      memberships: [
        ...memberships,
        ...added.map((index) => ({
          ...memberships[index % memberships.length],
          id: 1000 + index,
          roleType: 'MEMBER_ROLE_TYPE',
          userRef: `person-${index}`,
        })),
      ],
      users: [
        ...users,
        ...added.map((index) => ({
          ...users[index % users.length],
          email: `person-${index}@fernhill.example`,
          id: `person-${index}`,
          name: names[index % names.length],
          surname: `${surnames[index % surnames.length]} ${index}`,
        })),
      ],
    });
  };
  return { ...service, handle };
}

async function measure(page: Page, url: string) {
  await page.goto(`${url}/suite/organizations/old-brewery/community`);
  await page.getByText('Kiln Studio').waitFor();
  // What the page still loads would otherwise drop frames that count for the opening of the list.
  await page.waitForLoadState('networkidle');
  const first = page.getByText(/^Amir /).first();
  const opening = await countDroppedFramesWhile(page, async () => {
    await page.getByRole('tab', { name: 'Members' }).click();
    await first.waitFor();
  });
  // 5,000 rows of 88 pixels make 440,000, the height of the whole list.
  const scrolling = await countDroppedFrames(first, memberCount * rowHeightPx);
  const field = page.getByRole('searchbox');
  await field.focus();
  // Typed key by key, so that the list has to filter after each one. An added member with index
  // 420 fits: 420 % 11 is 2, which gives "Amir Rossi 420".
  const searching = await countDroppedFramesWhile(page, () => field.pressSequentially('rossi 42', { delay: 100 }));
  return { opening, scrolling, searching };
}

/** How many frames a full location drops. */
export async function measureCommunity(browser: Browser, appFolder: string) {
  const service = createLargeService();
  const app = await serve(appFolder, { service });
  const dropped = await visit(browser, app.url, (page) => measure(page, app.url), service.signIn('nora'));
  app.close();
  return dropped;
}
