import type { VisibilityType } from '@/suite/organizations/types';

export type ProfileInBookingsVisibility =
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS'
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY'
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH'
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK';

/** A person, as everybody who may see them gets them. */
export interface User {
  about?: string | null;
  bookingTitleVisibilityType?: VisibilityType | null;
  createDate?: string;
  /** Set once the account is deleted. */
  deleteDate?: string | null;
  email?: string | null;
  emailVisibilityType?: VisibilityType | null;
  id: string;
  name?: string | null;
  phoneNumber?: string | null;
  phoneNumberVisibilityType?: VisibilityType | null;
  photoKey?: string | null;
  photoUrl?: string | null;
  profileInBookingsVisibility?: ProfileInBookingsVisibility | null;
  surname?: string | null;
  /** Opens the person's former talks with the service's support. */
  userRef?: string | null;
}
