/*
 * Draws small forms on `useForm` and handles them as a person would, by typing, leaving fields,
 * tapping Save and starting uploads. What counts is what can be seen: the "Check …" texts, whether
 * Save is enabled, and what reaches `send`. Much depends on `Platform.OS`: on Android, Save can be
 * tapped at first and then points out wrong fields, elsewhere it stays disabled until all are
 * valid. The last test puts a form into a screen frame and counts how often it holds the screen.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Ref } from 'react';
import { IntlProvider } from 'react-intl';
import { Alert, Platform, Pressable, Switch, Text, TextInput } from 'react-native';
import { getErrorWithType } from '@/store/errors';
import { isFilled, isNumberAboveZero } from '@/utils/checks';
import { type ScreenFrame, ScreenFrameContext } from '../nav-bars/ScreenFrame';
import { useForm } from './useForm';

interface InputProps {
  isDisabled: boolean;
  isValid: boolean;
  label: string;
  onBlur: () => void;
  onChange: (text: string) => void;
  ref: Ref<TextInput>;
  value: string;
}

/**
 * Takes just what `form.input` hands out, plus a label. The "Check …" text makes `isValid` visible
 * to the tests.
 */
function Input({ isDisabled, isValid, label, onBlur, onChange, ref, value }: InputProps) {
  return (
    <>
      <TextInput
        aria-label={label}
        editable={!isDisabled}
        onBlur={onBlur}
        onChangeText={onChange}
        ref={ref}
        value={value}
      />
      {!isValid && <Text>Check {label}</Text>}
    </>
  );
}

interface Values {
  isPaid: boolean;
  photoKey?: string;
  price: string;
  title: string;
}

interface FormProps {
  /** Begins an upload. */
  choosePhoto?: () => Promise<string>;
  price?: string;
  send: (values: Values) => unknown;
}

/**
 * The default price is valid, so a test that isn't about prices has only the title to fill in. The
 * price rule also looks at `isPaid`: "free" is wrong for a paid room and doesn't matter for an
 * unpaid one.
 */
function RoomForm({ choosePhoto, price: initialPrice = '10', send }: FormProps) {
  const form = useForm<Values>({
    initial: { isPaid: true, price: initialPrice, title: '' },
    rules: { title: isFilled, price: (price, { isPaid }) => !isPaid || isNumberAboveZero(price) },
  });
  // Puts the key into the form before it resolves, so a Save that waits for it finds `photoKey`
  // among the values. If `choosePhoto` rejects, the rejection passes through and the values stay
  // as they were.
  const upload = async () => {
    form.change({ photoKey: await choosePhoto?.() });
    return true;
  };
  return (
    <>
      <Input {...form.input('title')} label="Title" />
      <Input {...form.input('price')} label="Price" />
      <Switch aria-label="Paid" onValueChange={(isPaid) => form.change({ isPaid })} value={form.values.isPaid} />
      <Pressable onPress={() => form.waitFor(upload())} role="button">
        <Text>Choose Photo</Text>
      </Pressable>
      <Pressable disabled={!form.canSubmit} onPress={() => form.submit((values) => send(values))} role="button">
        <Text>Save</Text>
      </Pressable>
    </>
  );
}

function renderForm(props: FormProps) {
  render(
    <IntlProvider locale="en">
      <RoomForm {...props} />
    </IntlProvider>,
  );
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const leave = (label: string) => fireEvent(screen.getByLabelText(label), 'blur');
/**
 * A press on a disabled button reaches no handler, so a tap that leads to `send` also shows that
 * Save was enabled.
 */
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  // Some tests set "ios", and the assignment would last into the next test.
  Platform.OS = 'android';
});

test('on Android Save shows what is missing or wrong, and sends once it is there', async () => {
  const send = jest.fn();
  renderForm({ price: 'free', send });
  // The price is wrong from the start, but on Android nothing says so before Save is tapped or the
  // field is left.
  expect(screen.queryByText('Check Price')).toBeNull();
  tap('Save');
  expect(screen.getByText('Check Title')).toBeOnTheScreen();
  expect(screen.getByText('Check Price')).toBeOnTheScreen();

  type('Title', 'Linden');
  // The message goes while typing, without a blur or another Save.
  expect(screen.queryByText('Check Title')).toBeNull();
  type('Price', '12.5');
  tap('Save');
  await waitFor(() => expect(send).toHaveBeenCalledTimes(1));
  expect(send).toHaveBeenCalledWith({ isPaid: true, price: '12.5', title: 'Linden' });
});

test('a field no longer blocks when another one makes it unnecessary', async () => {
  const send = jest.fn();
  renderForm({ send });
  type('Title', 'Linden');
  type('Price', 'free');
  // Once the field is left its error counts, and Save is disabled on Android too.
  leave('Price');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // The price still reads "free"; its rule now passes because `isPaid` is false, so the rules have
  // to be judged again on a change of any value.
  fireEvent(screen.getByLabelText('Paid'), 'valueChange', false);
  tap('Save');
  await waitFor(() => expect(send).toHaveBeenCalled());
});

test('outside Android, Save waits until every field is valid', () => {
  Platform.OS = 'ios';
  renderForm({ send: jest.fn() });
  // The title alone is in the way: it starts empty, while the price is "10".
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // An empty field that nobody has touched keeps Save disabled but isn't marked as wrong.
  expect(screen.queryByText('Check Title')).toBeNull();
  type('Title', 'Linden');
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('a stored value that is wrong says so from the start where Save waits for it, and leaves the focus alone', () => {
  Platform.OS = 'ios';
  // Calls from earlier tests are cleared, so that the check below counts those of this form alone.
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  renderForm({ price: 'free', send: jest.fn() });
  expect(screen.getByText('Check Price')).toBeOnTheScreen();
  // What is stored and wrong is marked at once, what is merely missing is not.
  expect(screen.queryByText('Check Title')).toBeNull();
  expect(focus).not.toHaveBeenCalled();
  type('Price', '12');
  expect(screen.queryByText('Check Price')).toBeNull();
});

test('Save waits for a running upload and sends what it brought, once', async () => {
  const send = jest.fn();
  // Replaced at once, as a promise runs its function while it is being made. From then on the test
  // can end the upload when it likes.
  let finish = (_key: string) => {};
  const photo = new Promise<string>((resolve) => {
    finish = resolve;
  });
  renderForm({ choosePhoto: () => photo, send });
  type('Title', 'Linden');
  tap('Choose Photo');
  tap('Save');
  // Comes while the first Save still waits for the upload; it must not lead to a second `send`.
  tap('Save');
  expect(send).not.toHaveBeenCalled();
  finish('photo-1');
  await waitFor(() => expect(send).toHaveBeenCalledTimes(1));
  // The key arrived after the tap, so the values have to be read when the waiting is over, not
  // when Save is tapped.
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ photoKey: 'photo-1' }));
});

test('a failed upload stops the waiting Save, and the next one goes on without it', async () => {
  const send = jest.fn();
  renderForm({ choosePhoto: () => Promise.reject(new Error('offline')), send });
  type('Title', 'Linden');
  tap('Choose Photo');
  tap('Save');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  expect(send).not.toHaveBeenCalled();
  // The failure stopped the Save that was waiting for it, not this one, which sends the room
  // without a photo.
  tap('Save');
  await waitFor(() => expect(send).toHaveBeenCalledTimes(1));
});

test('an upload that had failed before Save was tapped doesn’t stop it, though another one still runs', async () => {
  const send = jest.fn();
  let finish = (_key: string) => {};
  const second = new Promise<string>((resolve) => {
    finish = resolve;
  });
  // The first tap gets the upload that stays open, the next one the upload that fails at once.
  const choosePhoto = jest.fn().mockReturnValueOnce(second).mockRejectedValueOnce(new Error('offline'));
  renderForm({ choosePhoto, send });
  type('Title', 'Linden');
  tap('Choose Photo');
  // The async `act` lets the rejection run its course, so that this upload has failed before Save
  // is tapped.
  await act(async () => tap('Choose Photo'));
  tap('Save');
  finish('photo-1');
  await waitFor(() => expect(send).toHaveBeenCalledTimes(1));
});

test('a refused Save says why and leaves the form as it is', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  renderForm({ send: () => Promise.reject(getErrorWithType('EXCEPTION_NO_INTERNET')) });
  type('Title', 'Linden');
  tap('Save');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // The first two arguments of `Alert.alert` are the title and the text.
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Error', 'No internet connection.']);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  // The typed title is still there and Save can be tapped again, so the person can simply retry.
  expect(screen.getByDisplayValue('Linden')).toBeOnTheScreen();
});

/** Its price comes with a late answer. */
function PricedForm() {
  const form = useForm({ initial: { price: '', title: '' } });
  return (
    <>
      <Input {...form.input('title')} label="Title" />
      <Pressable onPress={() => form.startWith({ price: '10' })} role="button">
        <Text>Answer</Text>
      </Pressable>
    </>
  );
}

test('a form holds its screen while it has what somebody typed', () => {
  // Goes up with each announcement and down when the function it returned is called, so 1 means
  // that the screen is held now.
  let holds = 0;
  const announceWork = () => {
    holds++;
    return () => {
      holds--;
    };
  };
  // Only `announceWork` is watched; the other members are there because the type asks for them.
  const frame: ScreenFrame = {
    isFullScreen: false,
    announceSent: jest.fn(),
    announceWork,
    close: jest.fn(),
    openPicker: jest.fn(),
    setBar: jest.fn(),
    setName: jest.fn(),
  };
  render(
    <ScreenFrameContext value={frame}>
      <PricedForm />
    </ScreenFrameContext>,
    { wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider> },
  );
  tap('Answer');
  // `startWith` has changed the price, but nobody typed it, so there is nothing to lose.
  expect(holds).toBe(0);
  type('Title', 'Linden');
  expect(holds).toBe(1);
  type('Title', '');
  // The title is back to what it was at the start, so the hold is released although the field was
  // touched.
  expect(holds).toBe(0);
});
