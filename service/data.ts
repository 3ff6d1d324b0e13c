import type { MembershipRequest } from '../src/suite/community/types';
import type { Notification } from '../src/suite/notifications/types';
import { createSettings, createUsers } from './account/sample';
import { createSignInCodes, type Mail } from './account/sign-in-codes';
import { createEvents, createEventUsers } from './events/sample';
import { createGuides } from './information/sample';
import { createCompanies, createMemberships, createOrganizations, network } from './organizations/sample';
import { createCards } from './payments/sample';
import { createPaymentRequests } from './payments/window';
import { createRoomBookings, createRooms } from './rooms/sample';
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
