/*
 * Builds sample visits and visit requests, with their dates reckoned from the `now` that the
 * caller passes. Guests are looked up by key: slots and requests name only the key, and
 * `getVisitor` turns it into the visitor's fields. `createVisitorData` runs both builders once and
 * adds the function that hands a visit's code to the caller's mail callback.
 */
import type { Visit, VisitRequest } from '@/suite/visitors/types';
import type { Mail } from '../account/sign-in-codes';
import { getInstant } from '../time';

/** Whether the locations offer it, and who sees it there. */
export const visitorFeatures = { visitorsEnabled: true, visitorsVisibilityType: 'members' } as const;

type Guest = [name: string, surname: string, company: string, phoneNumber?: string];

/**
 * The key is also the part of the mail address before the @, so renaming one changes the address
 * and has to be followed in the slots and requests below.
 */
const guests: Record<string, Guest> = {
  aoife: ['Aoife', 'Byrne', 'harbourlight'],
  benedikt: ['Benedikt', 'Vogel', 'vogel-partner', '+49 30 5550 142'],
  fatima: ['Fatima Zahra', 'Benali', 'atelier-benali'],
  felix: ['Felix', 'Ferreira', 'saudade'],
  hugo: ['Hugo', 'Marchetti', 'marchetti'],
  ines: ['Ines', 'Moreau', 'fernhill'],
  kenji: ['Kenji', 'Mori', 'tidemark', '+81 3 5550 118'],
  lena: ['Lena', 'Sommer', 'sommer-films'],
  oscar: ['Oscar', 'Lindqvist', 'nordkust'],
  priya: ['Priya', 'Nair', 'monsoon', '+44 20 5550 190'],
  solveig: ['Solveig', 'Dahl', 'fjordlab'],
};

function getVisitor(guest: string) {
  // A guest without a fourth entry simply gets an undefined phone number.
  const [visitorName = '', visitorSurname, company, visitorPhoneNumber] = guests[guest] ?? [];
  // For `benedikt` the address becomes benedikt@vogel-partner.example.
  return { visitorEmail: `${guest}@${company}.example`, visitorName, visitorPhoneNumber, visitorSurname };
}

type Slot = [
  dayOffset: number,
  time: string,
  guest: string,
  userRefHost: string,
  comment?: string,
  organizationRef?: string,
];

/**
 * The order counts, because a visit's id and code come from its index: the first row is
 * sample-visit-1 with code 483219, the second sample-visit-2 with 483226. A row put in between
 * shifts those of all rows after it.
 */
const slots: Slot[] = [
  [2, '14:00', 'solveig', 'nora'],
  [1, '09:30', 'felix', 'nora'],
  [0, '18:00', 'kenji', 'nora', 'Comes for the sound system in the Hall. Please lend him the ladder.'],
  [0, '19:30', 'priya', 'leo'],
  [-1, '10:00', 'benedikt', 'nora'],
  [-4, '15:30', 'oscar', 'nora'],
  [-5, '13:00', 'fatima', 'leo'],
  [-8, '09:00', 'aoife', 'nora'],
  // More than a page of the location's list.
  ...Array.from({ length: 24 }, (_, week): Slot => [-7 * (week + 2), '11:00', 'benedikt', 'amir']),
  [1, '15:00', 'ines', 'clara'],
  [1, '16:00', 'solveig', 'ines', 'Brings the new oars.', 'harbour-loft'],
];

const createVisits = (now: Date): Visit[] =>
  slots.map(([dayOffset, time, guest, userRefHost, comment, organizationRef = 'old-brewery'], index) => {
    const getTime = (at: string) => getInstant(now, dayOffset, at, 'Europe/Berlin').toISOString();
    // Goes by the day alone: a visit of today has no check-in yet, even if its time has passed,
    // while those of earlier days are both checked in and checked out.
    const isOver = dayOffset < 0;
    return {
      ...getVisitor(guest),
      checkInDate: isOver ? getTime(time) : null,
      checkOutDate: isOver ? getTime('17:10') : null,
      code: String(483219 + index * 7),
      comment,
      createDate: getInstant(now, dayOffset - 3, '09:00', 'Europe/Berlin').toISOString(),
      date: getTime(time),
      id: `sample-visit-${index + 1}`,
      organizationRef,
      userRefHost,
      // A member of another location.
      userRefVisitor: guest === 'ines' ? guest : undefined,
    };
  });

/**
 * The number is how many minutes before `now` the request was made.
 */
const createVisitRequests = (now: Date): VisitRequest[] =>
  [
    ['hugo', 'nora', 20],
    ['lena', 'nora', 45],
  ].map(([guest, userRefHost, minutes]) => ({
    ...getVisitor(String(guest)),
    createDate: new Date(now.getTime() - Number(minutes) * 60 * 1000).toISOString(),
    id: `request-of-${guest}`,
    organizationRef: 'old-brewery',
    userRefHost: String(userRefHost),
  }));

export const createVisitorData = (now: Date, onMail: (mail: Mail) => void) => ({
  /** Guests get their code by mail. */
  sendVisitCode: ({ code, visitorEmail }: Visit) => onMail({ code, email: visitorEmail }),
  visitRequests: createVisitRequests(now),
  visits: createVisits(now),
});
