import { act, fireEvent, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { resetOpenGuard } from '@/navigation/open-guard';
import { closeScreen } from '@/navigation/stacks';
import { getTopId } from './pages';

const getName = ({ props }: ReactTestInstance) => String(props.accessibilityLabel ?? props['aria-label']);
const getIsOn = ({ props }: ReactTestInstance) =>
  Boolean(props.accessibilityState?.checked ?? props['aria-checked'] ?? props.value);

const getInputs = () =>
  screen.UNSAFE_queryAllByType(TextInput).filter(({ props }) => props.editable !== false && props.value !== undefined);
/** They say a choice after their name. */
const getRows = () =>
  screen.queryAllByRole('button').filter((row) => /, /.test(getName(row)) && !row.props.accessibilityState?.disabled);

/** What the open form holds. */
export const readForm = () => ({
  choices: getRows().map(getName),
  switches: screen.queryAllByRole('switch').map((each) => `${getName(each)} ${getIsOn(each)}`),
  texts: getInputs().map(({ props }) => props.value),
});

function getOther({ inputMode, keyboardType, value }: TextInput['props'], index: number): string {
  const kind = `${inputMode} ${keyboardType}`;
  if (/numeric|decimal|number/.test(kind)) return String(11 + index);
  if (/email/.test(kind)) return `a${index}@space.example`;
  if (/tel|phone/.test(kind)) return `+49 30 5550 1${10 + index}`;
  if (/url/.test(kind)) return `https://space${index}.example`;
  return `${value} text ${index}`.trim();
}

/** Chooses something else in each switch and picker of the open form; `afterEach` runs in between. */
export async function changeChoices(rest: () => Promise<void>, afterEach = async () => {}) {
  const form = getTopId();
  const press = async (target: ReactTestInstance | undefined) => {
    resetOpenGuard();
    if (target) await act(async () => fireEvent.press(target));
    await rest();
  };
  // Each is looked for anew: what one changes can bring and take others.
  for (const index of screen.queryAllByRole('switch').keys()) {
    await press(screen.queryAllByRole('switch')[index]);
    await afterEach();
  }
  for (const index of getRows().keys()) {
    await press(getRows()[index]);
    await press(screen.queryAllByRole('radio').find((choice) => !getIsOn(choice)));
    // Some rows lead to a form of their own.
    if (getTopId() !== form) await act(async () => closeScreen(getTopId()));
    await afterEach();
  }
}

/** Changes every field of the open form. `texts` says what those take, by label, that don't take just anything. */
export async function changeForm(rest: () => Promise<void>, texts: Record<string, string> = {}) {
  await changeChoices(rest);
  for (const index of getInputs().keys()) {
    const input = getInputs()[index];
    if (input)
      await act(async () => fireEvent.changeText(input, texts[getName(input)] ?? getOther(input.props, index)));
  }
}
