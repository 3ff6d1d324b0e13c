/*
 * Opens one page after another while the server fails, and expects a single Retry button on each.
 * The first page still gets real answers, so the organization is in the store before fetch is
 * replaced.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { openRoute } from '@/navigation/stacks';
import { screens } from '@/navigation/table';
import type { PageRow } from '@/navigation/types';
import { renderScreen } from '@/test/renderScreen';

const rows: PageRow[] = Object.values(screens);
const organizationId = 'old-brewery';
/** Shows what it can without the company. */
const { path: pathWithoutRecord } = screens.PageOrganizationCommunityCompanyPayments;

test('after an error of the server every page of a record offers to ask again, and none says that it is gone', async () => {
  await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'nora' });
  await screen.findAllByText('The coffee machine');
  globalThis.fetch = async () => Response.json({ error: {} }, { status: 500 });

  // The organization's id goes in first, so that the filter keeps paths with a further parameter:
  // `/a/:organizationId` drops out, `/a/:organizationId/b/:bId` stays.
  const paths = rows
    .flatMap(({ path }) => (path && path !== pathWithoutRecord ? path.replace(':organizationId', organizationId) : []))
    .filter((path) => path.includes(':'));
  // A loop over an empty list would pass without testing anything.
  expect(paths.length).toBeGreaterThan(30);
  for (const path of paths) {
    resetOpenGuard();
    await act(async () => openRoute(path.replace(/:\w+/g, 'any')));
    // The path stands on both sides so that a failure names its page.
    await waitFor(() => expect([path, screen.queryAllByRole('button', { name: 'Retry' }).length]).toEqual([path, 1]));
  }
});
