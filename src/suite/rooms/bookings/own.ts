import type { RoomBooking } from './types';

/** Whether somebody booked it or is invited. */
export const isOfUser = ({ attendees, userOwner }: RoomBooking, userRef: string | undefined) =>
  userRef !== undefined && (userOwner?.id === userRef || attendees?.some(({ user }) => user.id === userRef) === true);
