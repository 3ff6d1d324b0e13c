/*
 * Checks where the platform, the screen reader and the language change a comment: its long press,
 * its delete buttons, the listening for a reader and the wording of its age. The platform, the
 * reader's answer and the clock are shared between tests, so a test that changes one puts it back
 * at its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { AccessibilityInfo, Platform } from 'react-native';
import { CommentDelete } from './CommentDelete';
import { CommentRow } from './CommentRow';

test.each([
  ['android', 1],
  ['ios', 1],
  ['web', 0],
] as const)('on %s a long press on a comment selects it %i times: a browser marks its text', (os, calls) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const onSelect = jest.fn();
  render(
    <IntlProvider locale="en">
      <CommentRow date="2026-10-01T08:00:00Z" name="Ann" onSelect={onSelect} text="The code is E42." />
    </IntlProvider>,
  );
  // The event climbs from the text to the nearest handler. In a browser the row has a plain `View`
  // instead of a `Pressable`, so none is found.
  fireEvent(screen.getByText(/E42/), 'longPress');
  expect(onSelect).toHaveBeenCalledTimes(calls);
  platform.restore();
});

test.each([true, false])('an iPhone offers to delete a comment once, also when a reader is on (%s)', async (isRead) => {
  const reader = jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(isRead);
  const remove = jest.fn();
  render(
    <IntlProvider locale="en">
      <CommentRow
        actions={<CommentDelete onDelete={remove} />}
        date="2026-10-01T08:00:00Z"
        name="Ann"
        onDelete={remove}
      />
    </IntlProvider>,
  );
  // Lets the mocked promise settle, so that the reader's answer has reached the row before the
  // buttons are counted.
  await act(async () => undefined);
  // With a reader the button comes from `CommentDelete`, without one from the swipe; both at once
  // would make two.
  expect(screen.getAllByRole('button', { name: 'Delete' })).toHaveLength(1);
  reader.mockResolvedValue(false);
});

test('however many comments show, the phone is asked once whether the screen is read', () => {
  const remove = jest.fn();
  // `mockClear` drops the calls of earlier tests, which would spoil the count below.
  const listen = jest
    .mocked(AccessibilityInfo.addEventListener)
    .mockClear()
    .mockReturnValue({ remove } as never);
  const row = <CommentRow actions={<CommentDelete onDelete={jest.fn()} />} date="2026-10-01T08:00:00Z" name="Ann" />;
  const comments = render(
    <IntlProvider locale="en">
      {row}
      {row}
    </IntlProvider>,
  );
  // Two rows with a `CommentDelete` each use `useScreenReader` four times, yet share one listener.
  expect(listen).toHaveBeenCalledTimes(1);
  comments.rerender(<IntlProvider locale="en">{row}</IntlProvider>);
  // One row is still there and needs the listener; it goes with the last.
  expect(remove).not.toHaveBeenCalled();
  comments.unmount();
  expect(remove).toHaveBeenCalledTimes(1);
});

const DAY_MIN = 24 * 60;

// Minutes use the short style and days or years the long one: "37 Min.", but "4 días". 800 days
// are about 2.2 years and show as 2.
test.each([
  ['de', 37, 'vor 37 Min.'],
  ['fr', 37, 'il y a 37 min'],
  ['fr', 800 * DAY_MIN, 'il y a 2 ans'],
  ['es', 4 * DAY_MIN, 'hace 4 días'],
])('in %s a comment of %i minutes ago is from "%s"', (locale, ageMin, text) => {
  const now = Date.parse('2026-10-12T12:00:00Z');
  jest.useFakeTimers({ now });
  render(
    <IntlProvider locale={locale}>
      <CommentRow date={new Date(now - ageMin * 60_000).toISOString()} name="Ann" />
    </IntlProvider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
  jest.useRealTimers();
});
