/*
 * Draws the desk's seats as a grid with a plus cell at the end and writes each tap back to
 * form.values.seats. How seats are added or toggled is left to addSeat and toggleSeat.
 */
import { useIntl } from 'react-intl';
import { SeatsGrid } from '@/components/pickers/SeatsGrid';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { DeskSeat } from '../types';
import type { DeskFormState } from './DeskForm';
import { addSeat, toggleSeat } from './values';

/**
 * Shares the grid with the seats' ids, so no seat may have this id.
 */
const ADD = 'add';

interface Props {
  form: DeskFormState;
  /** Those that the desk already has. */
  stored?: readonly DeskSeat[];
}

/** A tap takes a seat away or brings it back. */
export function SectionSeats({ form, stored }: Props) {
  const intl = useIntl();
  const { seats } = form.values;
  // Seats with a deleteDate stay in the grid unchecked; filtered out, they couldn't be tapped
  // back.
  return (
    <SectionGroup
      contentIsPadding
      header={intl.formatMessage({
        id: 'suite-page-organization-desk-create-seats-section',
        defaultMessage: 'Seats',
      })}
    >
      <SeatsGrid
        isDisabled={form.isBusy}
        onSeatTap={({ id }) => form.change({ seats: id === ADD ? addSeat(seats) : toggleSeat(seats, id, stored) })}
        seats={[
          ...seats.map(({ deleteDate, id, number }) => ({ id, isChecked: !deleteDate, number })),
          { id: ADD, number: '+' },
        ]}
      />
    </SectionGroup>
  );
}
