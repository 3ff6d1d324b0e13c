import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { resetOpenGuard } from '@/navigation/open-guard';
import { openAlone } from './pages';
import { renderScreen } from './renderScreen';

// A Tuesday, half past ten in Berlin.
const tuesday = new Date('2026-10-20T08:30:00Z');

/** All but the date itself. */
const timers: FakeableAPI[] = [
  'cancelAnimationFrame',
  'cancelIdleCallback',
  'clearImmediate',
  'clearInterval',
  'clearTimeout',
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'requestAnimationFrame',
  'requestIdleCallback',
  'setImmediate',
  'setInterval',
  'setTimeout',
];

/** For walks from page to page, at a moment that stands still. */
export async function startWalk(as: string, now = tuesday) {
  jest.useFakeTimers({ doNotFake: timers, now });
  const { fetchFromService, rest } = await renderScreen('PageOrganizationsMyMain', {}, { as, now });
  const open = async (path: string) => {
    await openAlone(path);
    await rest();
  };
  return { fetchFromService, open, rest };
}

const getText = (part: ReactTestInstance | string): string =>
  typeof part === 'string' ? part : part.children.map(getText).join(' ');
const getLabel = (button: ReactTestInstance) =>
  String(button.props.accessibilityLabel ?? button.props['aria-label'] ?? getText(button))
    .replace(/\s+/g, ' ')
    .trim();
/** The names of all buttons in view. */
export const getLabels = () => screen.queryAllByRole('button').map(getLabel);

export const getUnique = (labels: string[]) =>
  labels.filter((each) => labels.indexOf(each) === labels.lastIndexOf(each));

/** Also what is named by its texts alone; false where it isn't the only one of its name any more. */
export async function press(label: string) {
  const [target, other] = screen.queryAllByRole('button').filter((button) => getLabel(button) === label);
  if (!target || other) return false;
  resetOpenGuard();
  await act(async () => fireEvent.press(target));
  return true;
}

/** Asks the service for something, and changes nothing. */
export const isReading = (init?: RequestInit) => !init?.method || init.method === 'GET';
/** What changes something as soon as it is tapped, or after a question. */
export const isAction = (label: string) =>
  /^(Approve|Cancel|Check|Delete|Disconnect|Generate|Log Out|Make|Reject|Remove|Resend|Verify)\b|, Locked$/.test(label);
