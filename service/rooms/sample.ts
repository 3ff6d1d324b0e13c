/*
 * Builds the sample's rooms and the bookings already made in them, counted from the moment passed
 * in as now. createRoomData makes the rooms first, because a booking takes its check-in rule,
 * refund threshold and price from its room. Fixed slots and the history spread from the habits
 * share one tuple shape and run through the same mapping. Their times stay plain times of day
 * until the time zone of the room's organization turns them into instants. Organizations and
 * memberships come from the caller, and their ids have to match the ones used here.
 */
import type { Membership, Organization } from '@/suite/organizations/types';
import type { Room } from '@/suite/rooms/types';
import { getHistory, getInstant, hourMsec } from '../time';
import type { StoredRoomBooking } from './bookings';

/** Whether the locations offer it, and who sees it there. */
export const roomFeatures = { roomBookingEnabled: true, roomsVisibilityType: 'members' } as const;

/**
 * Spread first into each room, so that whatever a room states itself wins, as the Kiln Room does
 * with its visibility. The empty companyIds is one array shared by the rooms that don't bring
 * their own: replace it in a room, don't push to it.
 */
const common = {
  bookingAutoReleaseEnabled: false,
  bookingAutoReleaseInterval: 'AUTO_RELEASE_INTERVAL_TYPE_FIVE_MINUTES',
  bookingCheckInInterval: 'CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES',
  bookingRefundThreshold: 'REFUND_THRESHOLD_ONE_HOUR',
  bookingStepMinutes: 15,
  companyIds: [],
  createDate: '2024-03-04T09:00:00.000Z',
  isCreditsEnabled: true,
  isMoneyEnabled: true,
  isPrivate: false,
  locale: 'en',
  maximumTime: 240,
  minimumTime: 30,
  organizationRef: 'old-brewery',
  preparationMinutes: 'PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES',
  visibilityType: 'networkMembers',
} satisfies Partial<Room>;

/**
 * A function, so that each call gives new room objects and a change to one set of data doesn't
 * reach the next. Slots and habits refer to the ids.
 */
const createRooms = (): Room[] => [
  {
    ...common,
    description: 'A round table under the big lamp, a screen and a door that closes.',
    id: 'linden-room',
    numberOfSeats: 6,
    preparationMinutes: 'PROPERTY_PREPARATION_MINUTES_FIFTEEN_MINUTES',
    priceCredits: 2,
    priceMoney: 18,
    title: 'Linden Room',
  },
  {
    ...common,
    description: 'One armchair for one person who wants to read.',
    id: 'quiet-corner',
    imageUrl: '/storage/nook.png',
    isMoneyEnabled: false,
    numberOfSeats: 1,
    priceCredits: 1,
    title: 'Quiet Corner',
  },
  {
    ...common,
    bookingAutoReleaseEnabled: true,
    description: 'The old brew hall, with chairs for everybody.',
    id: 'brew-hall',
    imageUrl: '/storage/hall.png',
    isCreditsEnabled: false,
    maximumTime: 360,
    minimumTime: 60,
    numberOfSeats: 40,
    priceMoney: 60,
    title: 'Brew Hall',
  },
  {
    ...common,
    description: 'For calls. Please keep it short.',
    id: 'phone-booth',
    imageUrl: '/storage/booth.png',
    isCreditsEnabled: false,
    isMoneyEnabled: false,
    maximumTime: 60,
    minimumTime: 15,
    numberOfSeats: 1,
    title: 'Phone Booth',
  },
  {
    ...common,
    bookingAutoReleaseEnabled: true,
    bookingAutoReleaseInterval: 'AUTO_RELEASE_INTERVAL_TYPE_TEN_MINUTES',
    bookingCheckInInterval: 'CHECK_IN_INTERVAL_TYPE_FIVE_MINUTES',
    companyIds: ['kiln-studio'],
    description: 'The studio’s own table, between the old kilns.',
    googleCalendarId: 'team@fernhill.example',
    id: 'kiln-room',
    imageUrl: '/storage/lounge.png',
    isPrivate: true,
    numberOfSeats: 4,
    preparationMinutes: 'ROOM_PREPARATION_MINUTES_TEN_MINUTES',
    priceCredits: 2,
    priceMoney: 15,
    title: 'Kiln Room',
    visibilityType: 'members',
  },
  {
    ...common,
    description: 'A sofa, a low table and the boats.',
    id: 'pier-room',
    imageUrl: '/storage/lounge.png',
    numberOfSeats: 5,
    organizationRef: 'harbour-loft',
    priceCredits: 2,
    priceMoney: 22,
    title: 'Pier Room',
    visibilityType: 'public',
  },
];

/**
 * The offset counts days from now: -1 is yesterday and 1 tomorrow. The person named becomes both
 * creator and owner of the booking.
 */
type Slot = [dayOffset: number, from: string, until: string, roomRef: string, userRef: string, title: string];

/**
 * A booking's id comes from its place in this list, so an entry put in the middle renumbers all
 * that follow. The 13 single entries are followed by 30 weekly ones, from day -7 back to day -210,
 * and the history from the habits therefore begins at sample-booking-44.
 */
const slots: Slot[] = [
  [-1, '09:00', '10:30', 'linden-room', 'amir', 'Client call'],
  [-1, '12:00', '13:00', 'linden-room', 'nora', ''],
  [0, '08:30', '09:30', 'linden-room', 'leo', 'Stand-up'],
  [0, '11:00', '12:00', 'linden-room', 'nora', 'Product review'],
  [0, '13:00', '13:30', 'linden-room', 'elif', 'Handover'],
  [0, '10:00', '12:00', 'brew-hall', 'clara', 'Rehearsal'],
  [0, '15:00', '15:30', 'quiet-corner', 'jonas', 'Reading'],
  [0, '10:00', '11:00', 'pier-room', 'ines', 'Harbour council'],
  [1, '09:30', '10:00', 'linden-room', 'mei', 'Coaching'],
  [1, '10:30', '12:00', 'linden-room', 'nora', 'Workshop prep'],
  [1, '13:00', '15:00', 'linden-room', 'clara', 'Board meeting'],
  [1, '14:00', '15:00', 'quiet-corner', 'leo', 'Focus'],
  [2, '11:00', '13:00', 'linden-room', 'leo', 'Pitch practice'],
  // More than a page of a member's history.
  ...Array.from(
    { length: 30 },
    (_, week): Slot => [-7 * (week + 1), '08:30', '09:30', 'linden-room', 'leo', 'Stand-up'],
  ),
];

/**
 * These are slots without their day. createRoomBookings puts the offset in front of each, so the
 * order of the fields has to stay that of Slot after its first.
 */
const habits: [from: string, until: string, roomRef: string, userRef: string, title: string][] = [
  ['09:45', '10:45', 'linden-room', 'amir', 'Client call'],
  ['10:00', '11:00', 'quiet-corner', 'piotr', 'Reading'],
  ['14:00', '17:00', 'brew-hall', 'clara', 'Rehearsal'],
  ['11:00', '12:00', 'linden-room', 'mei', 'Coaching'],
  ['16:00', '16:30', 'phone-booth', 'jonas', ''],
  ['13:00', '15:00', 'linden-room', 'elif', 'Interviews'],
  ['09:30', '10:00', 'phone-booth', 'mei', ''],
];

/**
 * Found by title and spread last into a booking, so it replaces the empty attendees and memo. Each
 * booking of that title would get it; among the slots and habits there is one.
 */
const details: Record<string, Partial<StoredRoomBooking>> = {
  'Pitch practice': {
    attendees: ['mei', 'amir'].map((userRef) => ({ id: `pitch-with-${userRef}`, userRef })),
    memo: 'Bring the adapter for the screen.',
  },
};

/**
 * A booking is resolved through these in turn: its room by id, the organization by the room's
 * organizationRef, the membership by organization and person.
 */
interface Places {
  memberships: Membership[];
  organizations: Organization[];
  rooms: Room[];
}

/**
 * Credits count only where the room both accepts and prices them; otherwise the booking is free,
 * even in a room with a price in money. The amount is negative because it is spent: 09:00 to 10:30
 * in the Linden Room is 1.5 hours at 2 credits, so -3.
 */
const getPayment = ({ isCreditsEnabled, priceCredits }: Room, hours: number): Partial<StoredRoomBooking> =>
  isCreditsEnabled && priceCredits
    ? { paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', transaction: { credits: { amount: -hours * priceCredits } } }
    : { paymentType: 'PAYMENT_TYPE_FREE' };

/**
 * An entry whose place is missing is dropped by returning an empty list, but the index still
 * counts it. The other ids keep their numbers then, with a gap between them.
 */
function createRoomBookings(now: Date, { memberships, organizations, rooms }: Places): StoredRoomBooking[] {
  const history = getHistory(now, habits).map(([dayOffset, habit]): Slot => [dayOffset, ...habit]);
  return [...slots, ...history].flatMap(([dayOffset, from, until, roomRef, userRef, title], index) => {
    const room = rooms.find(({ id }) => id === roomRef);
    const organization = organizations.find(({ id }) => id === room?.organizationRef);
    // The room gives the price and its organization the time zone, so neither can be done without.
    if (!room || !organization) return [];
    // Times are read in the zone of the room's own location, so 10:00 in the Brew Hall and 10:00
    // in the Pier Room needn't be the same instant.
    const getTime = (time: string) => getInstant(now, dayOffset, time, organization.timezoneId).getTime();
    const dateEnd = getTime(until);
    const dateStart = getTime(from);
    // Somebody can belong to several organizations, so both parts have to match. Without a match
    // the booking stays, and its membershipId is undefined.
    const membership = memberships.find(
      ({ organizationRef, userRef: memberRef }) => organizationRef === organization.id && memberRef === userRef,
    );
    // The two spreads have to stay last, since details replace fields that are set above them.
    return {
      attendees: [],
      dateEnd,
      dateStart,
      id: `sample-booking-${index + 1}`,
      isCheckedIn: false,
      isCheckInRequired: room.bookingAutoReleaseEnabled,
      membershipId: membership && String(membership.id),
      memo: '',
      organizationRef: organization.id,
      refundThreshold: room.bookingRefundThreshold,
      roomRef,
      title,
      userRefCreator: userRef,
      userRefOwner: userRef,
      ...getPayment(room, (dateEnd - dateStart) / hourMsec),
      ...details[title],
    };
  });
}

/**
 * The rooms returned are the ones the bookings were made from. A booking has its own copy of the
 * refund threshold and check-in rule, so changing a room later leaves its bookings as they are.
 */
export function createRoomData(now: Date, places: Omit<Places, 'rooms'>) {
  const rooms = createRooms();
  return { roomBookings: createRoomBookings(now, { ...places, rooms }), rooms };
}
