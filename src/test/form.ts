import { act, fireEvent, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Multiselect } from '@/components/pickers/Multiselect';
import { resetOpenGuard } from '@/navigation/open-guard';
import { closeScreen } from '@/navigation/stacks';
import { DateFields } from '@/platform/DateFields';
import { convertFromDaysToMsec, convertFromMinToMsec } from '@/utils/units';
import { getTopId } from './pages';
import { tap } from './tap';

const getName = ({ props }: ReactTestInstance) => String(props.accessibilityLabel ?? props['aria-label']);
const getIsOn = ({ props }: ReactTestInstance) =>
  Boolean(props.accessibilityState?.checked ?? props['aria-checked'] ?? props.value);
const getIsEnabled = ({ props }: ReactTestInstance) => !props.accessibilityState?.disabled;

const getInputs = () =>
  screen.UNSAFE_queryAllByType(TextInput).filter(({ props }) => props.editable !== false && props.value !== undefined);
/** They say a choice after their name, or open a list out of which several can be chosen. */
const getRows = () =>
  screen.queryAllByRole('button').filter((row) => /, |^Select$/.test(getName(row)) && getIsEnabled(row));
const getRadios = () => screen.queryAllByRole('radio').filter(getIsEnabled);
const getSwitches = () => screen.queryAllByRole(/^(checkbox|switch)$/).filter(getIsEnabled);

/** What the open form holds. */
export const readForm = () => ({
  choices: getRows().map(getName),
  lists: screen.UNSAFE_queryAllByType(Multiselect).map(({ props }) => props.itemsIdsSelected),
  marks: [...getRadios(), ...getSwitches()].map((each) => `${getName(each)} ${getIsOn(each)}`),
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

/** A Tuesday at least a week later, as there may be no way to book on other days or sooner, at another time. */
function getOtherDate(date: Date): Date {
  const days = 7 + ((9 - date.getUTCDay()) % 7);
  return new Date(date.getTime() + convertFromDaysToMsec(days) + convertFromMinToMsec(15));
}

/** In the calendar that has just opened, given as if clocks showed UTC. */
export async function chooseDate(date: Date) {
  await act(async () => screen.UNSAFE_getByType(DateFields).props.onChange(date));
  await tap('OK');
}

/** Chooses something else in each switch and picker of the open form; `afterEach` runs in between. */
export async function changeChoices(rest: () => Promise<void>, afterEach = async () => {}) {
  const form = getTopId();
  const press = async (target: ReactTestInstance | undefined) => {
    resetOpenGuard();
    if (target) await act(async () => fireEvent.press(target));
    await rest();
  };
  // How something can be paid depends on all the rest.
  for (const getTargets of [getSwitches, getRows, getRadios]) {
    // Each is looked for anew: what one changes can bring and take others.
    for (const index of getTargets().keys()) {
      await press(getTargets()[index]);
      const [calendar] = screen.UNSAFE_queryAllByType(DateFields);
      if (calendar) await chooseDate(getOtherDate(calendar.props.value));
      if (getTopId() !== form) await press(getRadios().find((choice) => !getIsOn(choice)) ?? getSwitches()[0]);
      // Some rows lead to a form of their own, and lists stay open.
      if (getTopId() !== form) await act(async () => closeScreen(getTopId()));
      await afterEach();
    }
  }
}

/** Types something else into each field. `texts` says what those take, by label, that don't take just anything. */
export async function changeTexts(texts: Record<string, string> = {}) {
  for (const index of getInputs().keys()) {
    const input = getInputs()[index];
    if (input)
      await act(async () => fireEvent.changeText(input, texts[getName(input)] ?? getOther(input.props, index)));
  }
}

/** Changes every field of the open form. */
export async function changeForm(rest: () => Promise<void>, texts?: Record<string, string>) {
  await changeChoices(rest);
  await changeTexts(texts);
}
