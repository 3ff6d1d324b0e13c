import { screen, waitFor } from '@testing-library/react-native';
import { screens } from '@/navigation/table';
import type { PageRow } from '@/navigation/types';
import { getHasAccess } from '@/suite/organizations/selectors';
import { openAlone } from '@/test/pages';
import { renderScreen } from '@/test/renderScreen';

// Its question comes some time after the page.
jest.mock('@/suite/surveys/useSurvey', () => ({ useSurveyOnOpening: () => undefined }));

const rows: PageRow[] = Object.values(screens);
const organizationId = 'old-brewery';

test.each([
  ['a member', 'leo', "You don't have permission to access this page."],
  ['somebody signed out', undefined, 'Log In Required'],
])('%s is turned away from the pages of others, which ask the service for nothing', async (_name, as, text) => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationInformationGuideMain',
    { guideId: 'coffee', organizationId },
    { as },
  );
  await screen.findAllByText(as ? 'The coffee machine' : text);
  const asked: string[] = [];
  globalThis.fetch = ((input: string, init: RequestInit) => {
    asked.push(new URL(input).pathname);
    return fetchFromService(input, init);
  }) as typeof fetch;

  const closed = rows.filter(({ access = [] }) => !getHasAccess(store.getState(), access, organizationId));
  expect(closed.length).toBeGreaterThan(50);
  for (const { path = '', textNoAccess } of closed) {
    await openAlone(path.replace(':organizationId', organizationId).replace(/:\w+/g, 'any'));
    const reason = as && textNoAccess ? String(textNoAccess.defaultMessage) : text;
    await waitFor(() => expect([path, screen.queryByText(reason) !== null]).toEqual([path, true]));
  }
  // Whether the page is still closed to them.
  const [own] = asked;
  expect(new Set(asked)).toEqual(new Set([own]));
  expect(own).toMatch(/organizations/);
});
