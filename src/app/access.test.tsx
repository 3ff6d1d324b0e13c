/*
 * Opens every page that is closed to a member, and then to somebody signed out, and checks three
 * things: the text that turns them away, the usage event, and the requests sent meanwhile. The
 * table of screens supplies the paths, the rights, the events and the texts, so a new row is
 * covered without a change here.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { screens } from '@/navigation/table';
import type { PageRow } from '@/navigation/types';
import { getHasAccess } from '@/suite/organizations/selectors';
import { openAlone } from '@/test/pages';
import { renderScreen } from '@/test/renderScreen';
import { trackAmplitudeEvent } from '@/utils/usage-events';

// Its question comes some time after the page.
jest.mock('@/suite/surveys/useSurvey', () => ({ useSurveyOnOpening: () => undefined }));
jest.mock('@/utils/usage-events', () => ({ trackAmplitudeEvent: jest.fn() }));

const rows: PageRow[] = Object.values(screens);
/**
 * This is the mock's own list of calls. It is emptied by its length below, since `mockClear` would
 * put a new list in its place and leave this one stale.
 */
const events = jest.mocked(trackAmplitudeEvent).mock.calls;
const organizationId = 'old-brewery';

test.each([
  ['a member', 'leo', "You don't have permission to access this page."],
  ['somebody signed out', undefined, 'Log In Required'],
])('%s is turned away from the pages of others, which count it and ask for nothing', async (_name, as, text) => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationInformationGuideMain',
    { guideId: 'coffee', organizationId },
    { as },
  );
  // Recording starts only after the first page has settled, so its own requests don't count.
  await screen.findAllByText(as ? 'The coffee machine' : text);
  const asked: string[] = [];
  globalThis.fetch = ((input: string, init: RequestInit) => {
    asked.push(new URL(input).pathname);
    return fetchFromService(input, init);
  }) as typeof fetch;

  const closed = rows.filter(({ access = [] }) => !getHasAccess(store.getState(), access, organizationId));
  expect(closed.length).toBeGreaterThan(50);
  // `opened` holds the event's type and then the names of its ids: `['X', 'guideId']` expects the
  // props `{ guideId: <any string> }`.
  for (const { opened: [eventType, ...ids] = [], path = '', textNoAccess } of closed) {
    events.length = 0;
    await openAlone(path.replace(':organizationId', organizationId).replace(/:\w+/g, 'any'));
    // A page's own text is for members only; whoever is signed out reads about the login
    // everywhere.
    const reason = as && textNoAccess ? String(textNoAccess.defaultMessage) : text;
    await waitFor(() => expect([path, screen.queryByText(reason) !== null]).toEqual([path, true]));
    const props = Object.fromEntries(ids.map((id) => [id, expect.any(String)]));
    expect(events).toEqual(eventType ? [[{ eventType, props, userId: as }]] : []);
  }
  // Whether the page is still closed to them.
  const [own] = asked;
  // It may be asked many times, but always at the path of the first request. With no request at
  // all this fails too.
  expect(new Set(asked)).toEqual(new Set([own]));
  expect(own).toMatch(/organizations/);
});
