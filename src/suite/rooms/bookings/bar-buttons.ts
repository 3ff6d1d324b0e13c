/*
 * Puts together the bar buttons of a booking. Without `mayEdit` the result is false, so deleting
 * is offered only to those who may also edit.
 */
import { type BarInput, deleteOnAndroid, editButton } from '../../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../../components/nav-bars/ScreenFrame';

export const getRoomBookingButtons = (
  bar: BarInput<'mayDelete' | 'mayEdit' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.mayEdit && [
    editButton('NAVBAR_BUTTON_ROOM_BOOKING_EDIT_OPEN', bar.onEdit),
    bar.mayDelete && deleteOnAndroid('NAVBAR_BUTTON_ROOM_BOOKING_DELETE', bar.onDelete),
  ];
