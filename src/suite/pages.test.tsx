import { act } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { getEntry } from '@/navigation/entries';
import { getPath } from '@/navigation/links';
import { closeScreen } from '@/navigation/stacks';
import { leaveDialog } from '@/platform/dialog';
import { getLines } from '@/test/lines';
import { getTopId } from '@/test/pages';
import { getLabels, getUnique, isAction, isReading, press, startWalk } from '@/test/walk';
import { paths } from '../../e2e/paths';

// What shows photos large doesn't run in tests.
jest.mock('@/components/media/openImages', () => ({ openImages: () => undefined }));
// They walk through the whole app, which takes its time on a busy machine.
jest.setTimeout(300_000);

jest.spyOn(Alert, 'alert').mockImplementation();

/** Toasts come and go. */
const getStandingLines = () => getLines().filter((line) => !line.startsWith('alert · '));

type View = [path: string, lines: string[]];

/** What is in view on each page, where each of its buttons leads, and what is in the forms and menus that they open. */
async function readAll(as: string): Promise<View[]> {
  const { fetchFromService, open, rest } = await startWalk(as);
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
