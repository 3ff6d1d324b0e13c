/*
 * Builds example desks and a set of bookings for them, with dates counted from the given `now`.
 * The desks come first, because each booking looks up its desk for the seats, the credit price and
 * the organization, and the organization then gives the time zone. Bookings come from two sources:
 * `slots` with fixed day offsets, and `habits`, which `getHistory` spreads over days. Both end up
 * as the same tuple and go through one mapping.
 */
import type { Desk, DeskSeat } from '@/suite/desks/types';
import type { Membership, Organization } from '@/suite/organizations/types';
import { getHistory, getInstant } from '../time';
import type { StoredDeskBooking } from './bookings';

/** Whether the locations offer it, and who sees it there. */
export const deskFeatures = { deskBookingEnabled: true, desksVisibilityType: 'members' } as const;

/**
 * Seat ids are built from the desk id and a number from 1: two seats of `hall-table` become
 * `hall-table-1` and `hall-table-2`. Bookings pick seats by that number.
 */
const createSeats = (deskId: string, count: number): DeskSeat[] =>
  Array.from({ length: count }, (_, index) => ({ id: `${deskId}-${index + 1}`, number: index + 1 }));

/**
 * The order of the tuple matters, since `createDesks` takes it apart by position: credits stand
 * before money, so `1, 12` means one credit or 12 in money.
 */
type Row = [id: string, title: string, seatCount: number, credits: number, money: number, description: string];

const rows: Row[] = [
  ['corner-desk', 'Corner Desk', 1, 1, 12, 'Books above, a lamp beside: for whoever wants their back to the wall.'],
  ['garden-view-desk', 'Garden Desk', 2, 1, 12, 'Between the plants, with the door to the yard open in summer.'],
  ['hall-table', 'Long Table', 6, 1, 9, 'Daylight from four windows and a socket at every seat.'],
  ['high-desk', 'Standing Desk', 1, 2, 15, 'Up and down at the touch of a button, with a large screen.'],
  ['south-window', 'Window Desk', 2, 2, 15, 'The sun until two, and the trams below.'],
  ['workshop-desk', 'Workshop Bench', 4, 1, 9, 'Solid oak. Tools hang on the wall; glue stays on the mat.'],
];

const createDesks = (): Desk[] => {
  // The spread is shallow, so all desks share the one `companyIds` array; give a desk a new array
  // instead of pushing to it.
  const common = {
    companyIds: [],
    createDate: '2024-03-04T09:00:00.000Z',
    isCreditsEnabled: true,
    isMoneyEnabled: true,
    isPrivate: false,
    locale: 'en',
  };
  const desks = rows.map(([id, title, seatCount, creditsPrice, moneyPrice, description]) => ({
    ...common,
    creditsPrice,
    description,
    id,
    moneyPrice,
    organizationRef: 'old-brewery',
    seats: createSeats(id, seatCount),
    title,
    visibilityType: 'networkMembers' as const,
  }));
  // Keys after `common` override it. Credits are switched off here and `creditsPrice` is left out,
  // which the booking amount below would count as 0.
  const pier: Desk = {
    ...common,
    description: 'Three seats, and the boats.',
    id: 'pier-table',
    isCreditsEnabled: false,
    moneyPrice: 14,
    organizationRef: 'harbour-loft',
    seats: createSeats('pier-table', 3),
    title: 'Pier Table',
    visibilityType: 'public',
  };
  return [...desks, pier];
};

/**
 * Day 0 is the day of `now`, and negative offsets lie in the past.
 */
type Slot = [dayOffset: number, deskRef: string, seatNumbers: number[], userRef: string];

/**
 * The generated entries run weekly from day -7 back to day -210.
 */
const slots: Slot[] = [
  [0, 'hall-table', [3], 'mei'],
  [0, 'hall-table', [6], 'jonas'],
  [0, 'south-window', [1], 'clara'],
  [0, 'workshop-desk', [2], 'piotr'],
  [1, 'corner-desk', [1], 'elif'],
  [1, 'hall-table', [2, 5], 'amir'],
  [1, 'garden-view-desk', [1], 'leo'],
  // More than a page of a member's history.
  ...Array.from({ length: 30 }, (_, week): Slot => [-7 * (week + 1), 'hall-table', [1], 'leo']),
];

/**
 * A slot without its day, which `createDeskBookings` puts in front.
 */
const habits: [deskRef: string, seatNumbers: number[], userRef: string][] = [
  ['hall-table', [2], 'mei'],
  ['south-window', [1], 'clara'],
  ['hall-table', [4, 5], 'amir'],
  ['workshop-desk', [1], 'piotr'],
  ['garden-view-desk', [2], 'elif'],
  ['hall-table', [3], 'jonas'],
  ['high-desk', [1], 'mei'],
];

interface Places {
  memberships: Membership[];
  organizations: Organization[];
}

function createDeskBookings(now: Date, desks: Desk[], { memberships, organizations }: Places): StoredDeskBooking[] {
  const history = getHistory(now, habits).map(([dayOffset, habit]): Slot => [dayOffset, ...habit]);
  // An entry whose desk or organization is not found yields an empty list and so drops out. The
  // index still counts it, which keeps the other ids stable: 37 slots come first, so the first
  // entry of the history is `sample-desk-booking-38`.
  return [...slots, ...history].flatMap(([dayOffset, deskRef, seatNumbers, userRef], index) => {
    const desk = desks.find(({ id }) => id === deskRef);
    const organization = organizations.find(({ id }) => id === desk?.organizationRef);
    if (!desk || !organization) return [];
    const { id: organizationRef, timezoneId } = organization;
    // Noon lies well away from midnight, so formatting it in the same time zone gives the intended
    // day. The `sv-SE` locale writes dates as year-month-day.
    const noon = getInstant(now, dayOffset, '12:00', timezoneId);
    const membership = memberships.find((each) => each.organizationRef === organizationRef && each.userRef === userRef);
    // The amount is negative because credits are spent: seats 2 and 5 at the long table, at one
    // credit a seat, give -2.
    return {
      date: new Intl.DateTimeFormat('sv-SE', { timeZone: timezoneId }).format(noon),
      deskRef,
      id: `sample-desk-booking-${index + 1}`,
      membershipId: membership && String(membership.id),
      organizationRef,
      paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL',
      seats: desk.seats.filter(({ number }) => seatNumbers.includes(number)),
      transaction: { credits: { amount: -seatNumbers.length * (desk.creditsPrice ?? 0) } },
      userRefCreator: userRef,
      userRefOwner: userRef,
    };
  });
}

export function createDeskData(now: Date, places: Places) {
  const desks = createDesks();
  return { deskBookings: createDeskBookings(now, desks, places), desks };
}
