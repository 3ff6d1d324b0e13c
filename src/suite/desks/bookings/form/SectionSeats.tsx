/*
 * Draws the choice of seats in a booking form without keeping any choice itself: the chosen seats
 * come in from outside, and a tap only reports the seat's id. Which seats are taken on the day is
 * read from the store, so the grid follows the bookings loaded there.
 */
import { useIntl } from 'react-intl';
import { SeatsGrid } from '@/components/pickers/SeatsGrid';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import type { DeskSeat } from '../../types';
import { getSeatsTakenByDate } from '../selectors';

interface Props {
  chosen: readonly DeskSeat[];
  date: string;
  isDisabled: boolean;
  onSeatTap: (seatId: string) => void;
  organizationId: string;
  seats: readonly DeskSeat[];
}

/** Which seats of a desk to book. The only one needs no choice. */
export function SectionSeats({ chosen, date, isDisabled, onSeatTap, organizationId, seats }: Props) {
  const intl = useIntl();
  const taken = useAppSelector((state) => getSeatsTakenByDate(state, organizationId, date));
  const isChosen = (id: string) => chosen.some((seat) => seat.id === id);
  const header = intl.formatMessage({
    id: 'suite-modal-organization-desks-booking-create-section-seats',
    defaultMessage: 'Seats',
  });
  // No grid for a single seat. If it is chosen, the section vanishes; if nothing is chosen, it
  // says that the desk is fully booked. useDeskBookingCreation starts with the first free seat, so
  // there an empty choice means none was free.
  if (seats.length < 2) {
    if (chosen.length > 0) return null;
    return (
      <SectionGroup
        footerError={intl.formatMessage({
          id: 'suite-page-organization-desks-main-section-desks-empty',
          defaultMessage: 'Fully booked',
        })}
        header={header}
      />
    );
  }
  return (
    <SectionGroup contentIsPadding header={header}>
      <SeatsGrid
        isDisabled={isDisabled}
        onSeatTap={({ id }) => onSeatTap(id)}
        // What was just booked stays chosen until the form has gone.
        seats={seats.map(({ id, number }) => ({
          id,
          isChecked: isChosen(id),
          isTaken: taken.has(id) && !isChosen(id),
          number,
        }))}
      />
    </SectionGroup>
  );
}
