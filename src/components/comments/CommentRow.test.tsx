import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Platform } from 'react-native';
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
  fireEvent(screen.getByText(/E42/), 'longPress');
  expect(onSelect).toHaveBeenCalledTimes(calls);
  platform.restore();
});
