/*
 * Lists the invited people as rows and removes one through the store when its icon is tapped.
 * `useAction` keeps track of each removal by the attendee's id, so only the row in question is
 * disabled while its request runs.
 */
import { useIntl } from 'react-intl';
import { useAction } from '@/components/helpers/useAction';
import { useAppDispatch } from '@/store/store';
import { fetchBookingAttendeeRemove } from '../requests';
import type { RoomBooking } from '../types';
import { ListItemPerson } from './SectionPeople';

interface Props {
  booking: RoomBooking;
  /**
   * Asked with the id of the user, whereas the removal needs the id of the attendee entry. The two
   * must not be mixed up.
   */
  getMayRemove: (userId: string) => boolean;
}

/** Whoever is invited, with a way to take the invitation back for those who may. */
export function Attendees({ booking: { attendees, id: roomBookingId }, getMayRemove }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const removal = useAction(
    (attendeeId: string) => dispatch(fetchBookingAttendeeRemove({ attendeeId, roomBookingId })),
    { key: (attendeeId) => attendeeId },
  );
  // A booking without `attendees` gives no rows. The last row goes without a border.
  return attendees?.map(({ id, user }, index) => (
    <ListItemPerson
      iconLabel={intl.formatMessage({ defaultMessage: 'Remove' })}
      iconRightNameAndroid={getMayRemove(user.id) ? 'close' : undefined}
      isBorderBottom={index < attendees.length - 1}
      isDisabled={removal.isRunningFor(id)}
      key={id}
      onIconTap={() => removal.run(id)}
      user={user}
    />
  ));
}
