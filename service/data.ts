import type { MembershipRequest } from '../src/suite/community/types';
import type { Notification } from '../src/suite/organizations/types';
import { createPaymentRequests } from './payment-window';
import { createCards } from './sample/cards';
import { createEvents, createEventUsers } from './sample/events';
import { createGuides } from './sample/guides';
import { createCompanies, createMemberships, createOrganizations, network } from './sample/locations';
import { createSettings, createUsers } from './sample/people';
import { createRoomBookings, createRooms } from './sample/rooms';
import { createSignInCodes, type Mail } from './sign-in-codes';
import { createFiles } from './storage';

export function createData(now: Date, onMail: (mail: Mail) => void) {
  const memberships = createMemberships();
  const organizations = createOrganizations();
  const rooms = createRooms();
  return {
    cards: createCards(),
    codes: createSignInCodes(onMail),
    companies: createCompanies(),
    events: createEvents(now),
    eventUsers: createEventUsers(),
    files: createFiles(),
    guides: createGuides(),
    membershipRequests: [] as MembershipRequest[],
    memberships,
    network: structuredClone(network),
    notifications: [] as (Notification & { userRef: string })[],
    organizations,
    paymentRequests: createPaymentRequests(),
    pushMessages: [] as { data: { action: string }; isTapped?: boolean; userRef: string }[],
    roomBookings: createRoomBookings(now, { memberships, organizations, rooms }),
    rooms,
    settings: createSettings(),
    /** How often a person has come to each moment that raises a survey. */
    surveyMoments: new Map<string, number>(),
    users: createUsers(),
  };
}

/** Everything that the service knows, for as long as it runs. */
export type Data = ReturnType<typeof createData>;
