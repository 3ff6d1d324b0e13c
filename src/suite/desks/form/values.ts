import { v1 as createId } from 'uuid';
import type { Organization } from '@/suite/organizations/types';
import { isFilled, isNumberAboveZero, parseNumberFromString } from '@/utils/checks';
import { getSortedDeskSeats } from '../labels';
import type { Desk, DeskDraft, DeskSeat } from '../types';

const newDesk: Partial<Desk> = { creditsPrice: 1, isMoneyEnabled: true, moneyPrice: 10 };

const createSeat = (number: number): DeskSeat => ({ id: createId(), number });

/** What the form begins with: numbers that are typed are texts. */
export function getDeskValues({ creditsEnabled }: Organization, desk?: Desk) {
  const source: Partial<Desk> = desk ?? { ...newDesk, isCreditsEnabled: creditsEnabled, seats: [createSeat(1)] };
  return {
    companyIds: source.companyIds ?? [],
    creditsPrice: String(source.creditsPrice ?? ''),
    description: source.description ?? '',
    imageKey: source.imageKey ?? null,
    imageUrl: source.imageUrl ?? null,
    isCreditsEnabled: source.isCreditsEnabled ?? false,
    isMoneyEnabled: source.isMoneyEnabled ?? false,
    isPrivate: source.isPrivate ?? false,
    moneyPrice: String(source.moneyPrice ?? ''),
    seats: getSortedDeskSeats(source.seats ?? []),
    title: source.title ?? '',
    visibilityType: source.visibilityType ?? 'public',
  };
}

export type DeskValues = ReturnType<typeof getDeskValues>;

/** In the order in which invalid fields get the focus. */
export const getDeskRules = ({ creditsEnabled }: Organization) => ({
  title: isFilled,
  moneyPrice: (price: string, { isMoneyEnabled }: DeskValues) => !isMoneyEnabled || isNumberAboveZero(price),
  // Without credits in the location nobody sees the field, so it can't hold up the form.
  creditsPrice: (price: string, { isCreditsEnabled }: DeskValues) =>
    !creditsEnabled || !isCreditsEnabled || isNumberAboveZero(price),
});

/** Seats are numbered for good: bookings go on naming those that were removed. */
export const addSeat = (seats: readonly DeskSeat[]): DeskSeat[] => [
  ...seats,
  createSeat(Math.max(0, ...seats.map(({ number }) => number)) + 1),
];

/** Removes a seat, or brings it back. One that was removed before keeps the date of that; a new desk forgets it. */
export function toggleSeat(seats: readonly DeskSeat[], seatId: string, stored?: readonly DeskSeat[]): DeskSeat[] {
  if (!stored) {
    return seats.filter(({ id }) => id !== seatId).map((seat, index) => ({ ...seat, number: index + 1 }));
  }
  const removed = stored.find(({ id }) => id === seatId)?.deleteDate ?? new Date().toISOString();
  return seats.map((seat) => (seat.id === seatId ? { ...seat, deleteDate: seat.deleteDate ? null : removed } : seat));
}

/** New seats follow those that the desk has by now: somebody else may have added one with the same number. */
export function getSeatsNumbered(seats: readonly DeskSeat[], stored: readonly DeskSeat[]): DeskSeat[] {
  let last = Math.max(0, ...stored.map(({ number }) => number));
  return seats.map((seat) => {
    if (stored.some(({ id }) => id === seat.id)) return seat;
    last += 1;
    return { ...seat, number: last };
  });
}

/** Seats that nobody has seen yet leave no trace. */
const isKept = ({ deleteDate, id }: DeskSeat, stored: readonly DeskSeat[]) =>
  !deleteDate || stored.some((seat) => seat.id === id);

/** A desk as it is made: the service numbers its seats. */
export const getDeskDraft = (values: DeskValues, { id: organizationRef }: Organization): DeskDraft => ({
  ...values,
  creditsPrice: values.isCreditsEnabled ? parseNumberFromString(values.creditsPrice) : 0,
  imageKey: values.imageKey ?? undefined,
  imageUrl: undefined,
  moneyPrice: values.isMoneyEnabled ? parseNumberFromString(values.moneyPrice) : 0,
  organizationRef,
  seats: values.seats.map(({ id }) => ({ id })),
});

/** A desk as it is changed: whole. Prices that are switched off stay as they are. */
export const getDeskChanged = (values: DeskValues, desk: Desk): Desk => ({
  ...desk,
  ...values,
  creditsPrice: parseNumberFromString(values.creditsPrice) ?? desk.creditsPrice ?? 0,
  moneyPrice: parseNumberFromString(values.moneyPrice) ?? desk.moneyPrice ?? 0,
  seats: values.seats
    .filter((seat) => isKept(seat, desk.seats))
    .map((seat) => ({ ...seat, deleteDate: seat.deleteDate ?? null })),
});
