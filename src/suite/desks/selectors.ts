import { createAppSelector, type RootState } from '@/store/store';
import {
  createSelectorByOrganizationId,
  getMembershipByOrganizationIdAndUserId,
} from '@/suite/organizations/selectors';
import { hasBookableAccess } from '@/suite/rooms/rules';
import { getSortedBookables } from '@/suite/rooms/selectors';
import type { Desk } from './types';

export const getDeskById = (state: RootState, deskId: string): Desk | undefined =>
  state.desksReducers.desks.find(({ id }) => id === deskId);

/** Seats that were removed stay in the record, for the bookings that name them. */
export const getSeatsInUse = ({ seats }: Desk) => seats.filter(({ deleteDate }) => !deleteDate);

const getDesksAllByOrganizationId = createSelectorByOrganizationId(
  ({ desksReducers }) => desksReducers.desks,
  getSortedBookables,
);

/** The desks that the signed-in person, or a visitor whom nobody knows, may see and book, with their seats in use. */
export const getDesksByOrganizationId = createAppSelector(
  [
    getDesksAllByOrganizationId,
    (state, organizationId: string) => getMembershipByOrganizationIdAndUserId(state, organizationId),
  ],
  (desks, membership): Desk[] =>
    desks
      .filter((desk) => hasBookableAccess(membership, desk))
      .map((desk) => ({ ...desk, seats: getSeatsInUse(desk) })),
);
