/*
 * Checks, with the picker mocked, that the row converts by the clocks of its `timezoneId` both
 * before and after picking.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { pickDateTime } from '@/platform/date-time';
import { ListItemDateTimePicker } from './ListItemDateTimePicker';

jest.mock('@/platform/date-time', () => ({ pickDateTime: jest.fn() }));

/**
 * Months count from 0, so this is 29 March.
 */
const summerInWarsaw = { day: 29, hour: 10, minute: 0, month: 2, year: 2026 };

test('a time picked in another zone is saved as its clocks will show it, also on the day they change', async () => {
  jest.mocked(pickDateTime).mockResolvedValue(summerInWarsaw);
  const onChange = jest.fn();
  render(
    <IntlProvider locale="en">
      <ListItemDateTimePicker
        date={Date.UTC(2026, 2, 28, 9)}
        label="Starts"
        onChange={onChange}
        timezoneId="Europe/Warsaw"
      />
    </IntlProvider>,
  );
  fireEvent.press(screen.getByRole('button', { name: /Starts/ }));
  // Warsaw is still at UTC+1 on 28 March: 9:00 UTC is 10:00 there.
  expect(pickDateTime).toHaveBeenCalledWith({ day: 28, hour: 10, minute: 0, month: 2, year: 2026 });
  // On 29 March it is at UTC+2, so 10:00 there is 8:00 UTC; the old offset would give 9:00.
  await waitFor(() => expect(onChange).toHaveBeenCalledWith(Date.UTC(2026, 2, 29, 8)));
});
