/*
 * Supplies the choices, labels and descriptions for who sees a person's name and booking titles.
 * Two sets of values meet here: names use the long ProfileInBookingsVisibility ones, titles the
 * short VisibilityType ones. Labels are shared by translating the first into the second, but
 * descriptions are kept apart, because their sentences speak of either the name or the title.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import type { VisibilityType } from '@/suite/organizations/types';
import { getVisibilityLabel } from '@/suite/organizations/visibility-texts';
import type { ProfileInBookingsVisibility } from '@/suite/people/types';

/** Who can be let see one's name on bookings, in the order in which it is offered. */
export const profileInBookingsVisibilities = [
  'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS',
  'USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY',
  'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH',
  'USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK',
] as const satisfies ProfileInBookingsVisibility[];

/**
 * Nothing here leads to 'public', so a name can't be opened to anyone at all. The compiler demands
 * an entry here for a new ProfileInBookingsVisibility, but not in the list above, where a
 * forgotten value would simply not be offered.
 */
const people: Record<ProfileInBookingsVisibility, VisibilityType> = {
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS: 'admins',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY: 'company',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH: 'members',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK: 'networkMembers',
};

/**
 * defineMessages hands the descriptors back unchanged; the text is made on each call, in the
 * language of the intl passed in.
 */
const nameDescriptions = defineMessages<ProfileInBookingsVisibility>({
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS: {
    id: 'utils-profile-profile-in-bookings-visibility-branch-managers-desc',
    defaultMessage: 'Only administrators will see your name on bookings.',
  },
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY: {
    id: 'utils-profile-profile-in-bookings-visibility-company-desc',
    defaultMessage: 'Your company members and administrators will see your name on bookings.',
  },
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH: {
    id: 'utils-profile-profile-in-bookings-visibility-branch-desc',
    defaultMessage: 'All members of your location will see your name on bookings.',
  },
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK: {
    id: 'utils-profile-profile-in-bookings-visibility-network-desc',
    defaultMessage: 'Members of all locations across the entire network will see your name on bookings.',
  },
});

/**
 * Has a sentence for each VisibilityType, 'public' included, so the lookup by a title's value
 * always finds one.
 */
const titleDescriptions = defineMessages<VisibilityType>({
  admins: { defaultMessage: 'Only administrators will see the title of your bookings.' },
  company: { defaultMessage: 'Your company members and administrators will see the title of your bookings.' },
  members: { defaultMessage: 'All members of your location will see the title of your bookings.' },
  networkMembers: {
    defaultMessage: 'Members of all locations across the entire network will see the title of your bookings.',
  },
  public: { defaultMessage: 'Anyone will see the title of your bookings.' },
});

/**
 * Takes a step through people: USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK becomes
 * 'networkMembers', which in English is labelled "Network Members".
 */
export const getNameVisibilityLabel = (intl: IntlShape, visibility: ProfileInBookingsVisibility) =>
  getVisibilityLabel(intl, people[visibility]);

export const getNameVisibilityDescription = (intl: IntlShape, visibility: ProfileInBookingsVisibility) =>
  intl.formatMessage(nameDescriptions[visibility]);

export const getTitleVisibilityDescription = (intl: IntlShape, visibility: VisibilityType) =>
  intl.formatMessage(titleDescriptions[visibility]);
