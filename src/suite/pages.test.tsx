import { screen } from '@testing-library/react-native';
import { createIntl } from 'react-intl';
import { getEntry } from '@/navigation/entries';
import { screens } from '@/navigation/table';
import type { PageRow } from '@/navigation/types';
import { getTopId, openAlone } from '@/test/pages';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { paths } from '../../e2e/paths';

// They walk through the whole app, which takes its time on a busy machine.
jest.setTimeout(300_000);

const intl = createIntl({ locale: 'en' });
const getTitle = ({ title }: PageRow) => title && intl.formatMessage(title);
const titles = new Set(Object.values(screens as Record<string, PageRow>).map(getTitle));
const getLabels = () =>
  screen.queryAllByRole('button').map(({ props }) => String(props.accessibilityLabel ?? props['aria-label'] ?? ''));

test('a row that is named like a page opens that page', async () => {
  const { fetchFromService, rest } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  const open = async (path: string) => {
    await openAlone(path);
    await rest();
  };
  let refused: string[] = [];
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    const answer = await fetchFromService(url, init);
    if (!answer.ok) refused.push(url);
    return answer;
  }) as typeof fetch;
  const wrong: string[] = [];
  let count = 0;
  for (const path of paths) {
    await open(path);
    const labels = getLabels();
    for (const label of labels.filter(
      (each) => titles.has(each) && labels.indexOf(each) === labels.lastIndexOf(each),
    )) {
      const pageId = getTopId();
      refused = [];
      await tap(label);
      await rest();
      const opened = getTopId() === pageId ? undefined : getEntry({ id: getTopId() });
      const title = opened && getTitle(screens[opened.name]);
      if (title) count += 1;
      if (title && title !== label) wrong.push(`${path}: ${label} > ${title}`);
      wrong.push(...refused.map((url) => `${path}: ${label} > ${url}`));
      await open(path);
    }
  }
  expect(wrong).toEqual([]);
  expect(count).toBeGreaterThan(20);
});

test('members find nothing to change or delete in what isn’t theirs', async () => {
  const { rest } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'jonas' });
  const found: string[] = [];
  for (const path of paths.filter((each) => !each.startsWith('/suite/account'))) {
    await openAlone(path);
    await rest();
    const labels = getLabels().filter((label) => /^(Cancel|Delete|Edit|More|Remove)\b/.test(label));
    found.push(...labels.map((label) => `${path}: ${label}`));
  }
  expect(found).toEqual([]);
});
