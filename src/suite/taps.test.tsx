/*
 * Walks through the pages in `paths` and taps what it finds on them. The first test compares the
 * title of each page that opens with the row that led there, and collects requests that the
 * service refused. The second lets only reading requests through and expects the person to be told
 * about each one that got lost. Both gather their findings in a list and compare it at the end, so
 * one run names every failure.
 */
import { act, screen } from '@testing-library/react-native';
import { createIntl } from 'react-intl';
import { Alert } from 'react-native';
import { getEntry } from '@/navigation/entries';
import { screens } from '@/navigation/table';
import type { PageRow } from '@/navigation/types';
import { getLines } from '@/test/lines';
import { getTopId } from '@/test/pages';
import { tap } from '@/test/tap';
import { getLabels, getUnique, isAction, isReading, startWalk } from '@/test/walk';
import { paths } from '../../e2e/paths';

// They walk through the whole app, which takes its time on a busy machine.
jest.setTimeout(300_000);

// Keeps alerts from being shown while recording them, so that the second test can read and answer
// them.
jest.spyOn(Alert, 'alert').mockImplementation();

const intl = createIntl({ locale: 'en' });
const getTitle = ({ title }: PageRow) => title && intl.formatMessage(title);
const titles = new Set(Object.values(screens as Record<string, PageRow>).map(getTitle));

test('a row that is named like a page opens that page', async () => {
  const { fetchFromService, open, rest } = await startWalk('nora');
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
    for (const label of getUnique(getLabels()).filter((each) => titles.has(each))) {
      const pageId = getTopId();
      // Emptied before each tap, so that a refused request is put down to the label that caused it
      // and not to opening the page.
      refused = [];
      await tap(label);
      await rest();
      // An unchanged top id means that the tap opened nothing, so there is no title to compare.
      const opened = getTopId() === pageId ? undefined : getEntry({ id: getTopId() });
      const title = opened && getTitle(screens[opened.name]);
      if (title) count += 1;
      if (title && title !== label) wrong.push(`${path}: ${label} > ${title}`);
      wrong.push(...refused.map((url) => `${path}: ${label} > ${url}`));
      // The labels were gathered before the loop, so each tap needs the page as it was at first.
      await open(path);
    }
  }
  expect(wrong).toEqual([]);
  // Without this lower bound, a walk that finds no rows would pass with an empty list.
  expect(count).toBeGreaterThan(20);
});

test('whatever the service never gets is told', async () => {
  const { fetchFromService, open, rest } = await startWalk('nora');
  let lost: string[] = [];
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    if (isReading(init)) return fetchFromService(url, init);
    // Noted before the throw, which rejects as `fetch` does when there is no connection.
    lost.push(url);
    throw new TypeError('offline');
  }) as typeof fetch;
  const silent: string[] = [];
  let count = 0;
  for (const path of paths) {
    await open(path);
    const switches = screen.queryAllByRole('switch').map(({ props }) => String(props.accessibilityLabel));
    for (const label of [...getUnique(getLabels()).filter(isAction), ...switches]) {
      lost = [];
      jest.mocked(Alert.alert).mockClear();
      await tap(label, switches.includes(label) ? 'switch' : 'button');
      await rest();
      const question = jest.mocked(Alert.alert).mock.lastCall;
      // The third argument of an alert holds its buttons. The first that isn't a cancel button is
      // pressed, but only if nothing has been lost yet: the alert is then a question before the
      // request and not the news of its failure.
      const answer = question?.[2]?.find(({ style }) => style !== 'cancel');
      if (answer && lost.length === 0) await act(async () => answer.onPress?.());
      await rest();
      // The news may come as an alert or as text on the page, so both are searched.
      const told = [...jest.mocked(Alert.alert).mock.calls.flat(), ...getLines()].join();
      if (lost.length > 0) count += 1;
      if (lost.length > 0 && !/No internet connection|Try again/.test(told)) silent.push(`${path}: ${label} > ${lost}`);
      await open(path);
    }
  }
  expect(silent).toEqual([]);
  expect(count).toBeGreaterThan(30);
});
