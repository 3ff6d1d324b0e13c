import { act, fireEvent, screen } from '@testing-library/react-native';
import { createIntl } from 'react-intl';
import { Alert } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { getEntry } from '@/navigation/entries';
import { getPath } from '@/navigation/links';
import { resetOpenGuard } from '@/navigation/open-guard';
import { closeScreen } from '@/navigation/stacks';
import { screens } from '@/navigation/table';
import type { PageRow } from '@/navigation/types';
import { leaveDialog } from '@/platform/dialog';
import { getLines } from '@/test/lines';
import { getTopId, openAlone } from '@/test/pages';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { paths } from '../../e2e/paths';

// What shows photos large doesn't run in tests.
jest.mock('@/components/media/openImages', () => ({ openImages: () => undefined }));
// They walk through the whole app, which takes its time on a busy machine.
jest.setTimeout(300_000);

// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');

jest.spyOn(Alert, 'alert').mockImplementation();

const intl = createIntl({ locale: 'en' });
const getTitle = ({ title }: PageRow) => title && intl.formatMessage(title);
const titles = new Set(Object.values(screens as Record<string, PageRow>).map(getTitle));
const getText = (part: ReactTestInstance | string): string =>
  typeof part === 'string' ? part : part.children.map(getText).join(' ');
const getLabel = (button: ReactTestInstance) =>
  String(button.props.accessibilityLabel ?? button.props['aria-label'] ?? getText(button))
    .replace(/\s+/g, ' ')
    .trim();
const getLabels = () => screen.queryAllByRole('button').map(getLabel);

async function renderAll(as: string) {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const { fetchFromService, rest } = await renderScreen('PageOrganizationsMyMain', {}, { as, now });
  const open = async (path: string) => {
    await openAlone(path);
    await rest();
  };
  return { fetchFromService, open, rest };
}

const isAction = (label: string) =>
  /^(Approve|Cancel|Check|Delete|Disconnect|Generate|Log Out|Make|Reject|Remove|Resend|Verify)\b|, Locked$/.test(label);
const isReading = (init?: RequestInit) => !init?.method || init.method === 'GET';
const getUnique = (labels: string[]) => labels.filter((each) => labels.indexOf(each) === labels.lastIndexOf(each));

/** Also what is named by its texts alone; false where it isn't the only one of its name any more. */
async function press(label: string) {
  const [target, other] = screen.queryAllByRole('button').filter((button) => getLabel(button) === label);
  if (!target || other) return false;
  resetOpenGuard();
  await act(async () => fireEvent.press(target));
  return true;
}

/** Toasts come and go. */
const getStandingLines = () => getLines().filter((line) => !line.startsWith('alert · '));

type View = [path: string, lines: string[]];

/** What is in view on each page, where each of its buttons leads, and what is in the forms and menus that they open. */
async function readAll(as: string): Promise<View[]> {
  const { fetchFromService, open, rest } = await renderAll(as);
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    isReading(init) ? fetchFromService(url, init) : Promise.reject(new TypeError('offline'))) as typeof fetch;
  const views: View[] = [];
  /** What has been written down already. */
  const known = new Set<string>();
  for (const path of ['/suite', ...paths]) {
    await open(path);
    const page = getStandingLines();
    const opened: View[] = [];
    for (const label of getUnique(getLabels()).filter((each) => !isAction(each))) {
      const pageId = getTopId();
      if (!(await press(label))) continue;
      const entry = getTopId() === pageId ? undefined : getEntry({ id: getTopId() });
      if (entry) {
        const { name, props } = entry;
        const index = page.findIndex((line) => line === `button · ${label}` || line.startsWith(`button · ${label} · `));
        if (index !== -1) page[index] += ` → ${getPath(name, props) ?? name}`;
        if (name.startsWith('Modal') && !known.has(name)) {
          known.add(name);
          await rest();
          opened.push([name, getStandingLines()]);
        }
        await act(async () => closeScreen(entry.id));
      } else {
        await rest();
        const choices = getStandingLines().filter((line) => /^(menuitem|radio) ·/.test(line) && !page.includes(line));
        if (choices.length > 0 && !known.has(choices.join())) opened.push([`${path} > ${label}`, choices]);
        known.add(choices.join());
        await act(async () => leaveDialog());
        await open(path);
      }
    }
    views.push([path, page], ...opened);
  }
  return views;
}

/** Without the ids that the service has just made. */
const write = (views: View[]) =>
  views.map(([path, lines]) => ['', path, ...lines].join('\n').replace(/[\da-f]{8}-[\da-f-]{27}/g, 'ID')).join('\n');

// Whoever changes what pages show reads the difference, and writes it down with `npx jest pages -u`.
test('administrators find on each page what is written down', async () => {
  expect(write(await readAll('nora'))).toMatchSnapshot();
});

test('members find what is written down, and nothing to change or delete in what isn’t theirs', async () => {
  const views = await readAll('jonas');
  expect(write(views)).toMatchSnapshot();
  const others = views.filter(([path]) => !/^Modal|^\/suite\/account| > /.test(path));
  const changes = others.flatMap(([path, lines]) =>
    lines.filter((line) => /^button · (Cancel|Delete|Edit|More|Remove)\b/.test(line)).map((line) => `${path}: ${line}`),
  );
  expect(changes).toEqual([]);
});

test('a row that is named like a page opens that page', async () => {
  const { fetchFromService, open, rest } = await renderAll('nora');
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

test('whatever the service never gets is told', async () => {
  const { fetchFromService, open, rest } = await renderAll('nora');
  let lost: string[] = [];
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    if (isReading(init)) return fetchFromService(url, init);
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
      const answer = question?.[2]?.find(({ style }) => style !== 'cancel');
      if (answer && lost.length === 0) await act(async () => answer.onPress?.());
      await rest();
      const told = [...jest.mocked(Alert.alert).mock.calls.flat(), ...getLines()].join();
      if (lost.length > 0) count += 1;
      if (lost.length > 0 && !/No internet connection|Try again/.test(told)) silent.push(`${path}: ${label} > ${lost}`);
      await open(path);
    }
  }
  expect(silent).toEqual([]);
  expect(count).toBeGreaterThan(30);
});
