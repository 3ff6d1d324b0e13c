/*
 * Holds the two check-in texts in one place, under fixed ids.
 */
import { defineMessages } from 'react-intl';

export const checkInTexts = defineMessages({
  checkedIn: { id: 'checked-in-event-button', defaultMessage: 'Checked In' },
  checkIn: { id: 'check-in-event-button', defaultMessage: 'Check In' },
});
