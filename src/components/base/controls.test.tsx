/*
 * Checks buttons, rows, choices, a stepper and a text field through what a person meets: roles,
 * names, states and visible texts. Most tests render through `show` and count or inspect calls of
 * the one mock `onTap`. Those that depend on the platform replace `Platform.OS` and restore it at
 * the end.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { Platform } from 'react-native';
import { ButtonBigPrimary } from '../buttons/ButtonBigPrimary';
import { ButtonFull } from '../buttons/ButtonFull';
import { ButtonFullWithIconCard } from '../buttons/ButtonFullWithIcon';
import { ListItemCheckbox } from '../list-items/ListItemCheckbox';
import { ListItemStepper } from '../list-items/ListItemStepper';
import { ListItemSwitch } from '../list-items/ListItemSwitch';
import { SectionGroupInputText } from '../sections/SectionGroupInputText';

/**
 * The controls format messages with `useIntl`, which throws without a provider around it.
 */
const show = (element: ReactElement) => render(<IntlProvider locale="en">{element}</IntlProvider>);
const onTap = jest.fn();
// The mock is shared by the whole file, so without this the call counts would add up from test to
// test.
beforeEach(() => onTap.mockClear());

// The button is looked up by role and name in every state, so it must keep both while disabled or
// loading, and just ignore the press.
test.each([
  ['button', {}, 1],
  ['button', { isDisabled: true }, 0],
  ['button', { isLoading: true }, 0],
  ['row', {}, 1],
  ['row', { isDisabled: true }, 0],
  ['row', { isLoading: true }, 0],
])('a %s with %p calls its handler %i times', (kind, state, calls) => {
  const Control = kind === 'row' ? ButtonFull : ButtonBigPrimary;
  show(<Control {...state} label="Book" onTap={onTap} />);
  fireEvent.press(screen.getByRole('button', { name: 'Book' }));
  expect(onTap).toHaveBeenCalledTimes(calls);
});

// The switch starts checked and so reports false; the checkbox has no state given, counts as
// unchecked, and reports its id together with true.
test('a row says its value, and choices say their state and report the new one', () => {
  show(
    <>
      <ButtonFull label="Bills" onTap={onTap} value="€180.00" />
      <ListItemSwitch isChecked label="Credits" onChange={onTap} />
      <ListItemCheckbox id="clara" label="Clara" onChange={onTap} />
    </>,
  );
  expect(screen.getByLabelText('Bills, €180.00')).toBeTruthy();
  fireEvent.press(screen.getByRole('switch', { checked: true, name: 'Credits' }));
  expect(onTap).toHaveBeenLastCalledWith(false);
  fireEvent.press(screen.getByRole('checkbox', { checked: false, name: 'Clara' }));
  expect(onTap).toHaveBeenLastCalledWith('clara', true);
});

// At 1 the value equals the minimum and the minus does nothing; at 2 there is room for one step. A
// value that is text, such as '✦ 12', leaves the minus working.
test.each([
  [1, 0],
  [2, 1],
  ['✦ 12', 1],
])('the minus of a stepper at %p, which starts at 1, calls its handler %i times', (value, calls) => {
  show(<ListItemStepper label="Seats" onMinusTap={onTap} value={value} valueMin={1} />);
  fireEvent.press(screen.getByRole('button', { name: 'Seats -' }));
  expect(onTap).toHaveBeenCalledTimes(calls);
});

// Expecting exactly one match also catches an error that is drawn twice, for instance by the field
// and by its helper line.
test.each(['android', 'ios', 'web'] as const)('on %s an invalid field says once what is wrong', (os) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const field = (isValid: boolean) => (
    <IntlProvider locale="en">
      <SectionGroupInputText
        isValid={isValid}
        label="Price"
        onChange={onTap}
        textErrorAndroid="Type a valid price."
        textHelper="Tax is included."
        value="x"
      />
    </IntlProvider>
  );
  const { rerender } = render(field(false));
  expect(screen.getAllByText('Type a valid price.')).toHaveLength(1);
  // The same field is updated in place: the error has to go, and the helper text has to be there
  // once.
  rerender(field(true));
  expect(screen.queryByText('Type a valid price.')).toBeNull();
  expect(screen.getAllByText('Tax is included.')).toHaveLength(1);
  platform.restore();
});

test('an entry keeps its own icon and size', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const { toJSON } = show(
    <ButtonFullWithIconCard iconLeftNameAndroid="add" isSmallAndroid label="Payments" value="4242" />,
  );
  // Serialised before the second render, because `toJSON` reads whatever tree is current. Equal
  // strings mean that the icon and size passed in changed nothing on Android.
  const given = JSON.stringify(toJSON());
  screen.rerender(
    <IntlProvider locale="en">
      <ButtonFullWithIconCard label="Payments" value="4242" />
    </IntlProvider>,
  );
  expect(given).toBe(JSON.stringify(toJSON()));
  platform.restore();
});
