/*
 * Checks how a stored desk becomes form values, how seats are added and toggled there, and how the
 * result turns back into a desk or a draft. The stored desk lists its seats out of order and has
 * one removed long ago, so sorting and kept dates both show. Tests that pass no desk run on the
 * defaults for a new one instead.
 */
import { createOrganization } from '@/test/createOrganization';
import type { Desk } from '../types';
import {
  addSeat,
  getDeskChanged,
  getDeskDraft,
  getDeskRules,
  getDeskValues,
  getSeatsNumbered,
  toggleSeat,
} from './values';

const organization = createOrganization({ creditsEnabled: true });
const longAgo = '2024-05-10T08:00:00.000Z';
const desk: Desk = {
  creditsPrice: 2,
  id: 'desk',
  isCreditsEnabled: false,
  isMoneyEnabled: true,
  moneyPrice: 12,
  moneyPriceDiscounted: 6,
  organizationRef: 'here',
  seats: [
    { id: 'third', number: 3 },
    { deleteDate: longAgo, id: 'second', number: 2 },
    { id: 'first', number: 1 },
  ],
  title: 'Window',
};

test('seats keep their numbers for good, and the date on which they were removed', () => {
  const values = getDeskValues(organization, desk);
  // Sends the seats through the last step before saving, with the other values untouched. Without
  // an argument it takes the seats as the form got them, sorted by number.
  const save = (seats = values.seats) => getDeskChanged({ ...values, seats }, desk).seats;
  const added = addSeat(values.seats);
  // The new seat gets the highest number plus one: 3 + 1 = 4. Removed seats count towards that
  // maximum too.
  const [fourth] = added.slice(-1);
  expect(added.map(({ number }) => number)).toEqual([1, 2, 3, 4]);
  // Nobody has seen it yet.
  expect(save(toggleSeat(added, fourth?.id ?? '', desk.seats))).toHaveLength(3);
  const restored = toggleSeat(values.seats, 'second', desk.seats);
  // After sorting, index 1 is the seat with number 2. Its date is null and not undefined, because
  // getDeskChanged writes the null out.
  expect(save(restored)[1]?.deleteDate).toBeNull();
  // The restored seat no longer carries its date, so the second removal has to find it in
  // desk.seats.
  expect(save(toggleSeat(restored, 'second', desk.seats))[1]?.deleteDate).toBe(longAgo);
  // This seat has no stored date, so the current time is taken and the test can only ask for some
  // value.
  expect(save(toggleSeat(values.seats, 'first', desk.seats))[0]?.deleteDate).toBeTruthy();
});

test('a seat that is added while somebody else adds one has the number after theirs', () => {
  const theirs = { id: 'theirs', number: 4 };
  const latest = [...desk.seats, theirs];
  // The highest stored number is 4, theirs, so the two new seats move from 4 and 5 to 5 and 6.
  // Stored seats keep both their number and their place in the list, hence 3, 2, 1 first.
  const seats = getSeatsNumbered([...latest, { id: 'own', number: 4 }, { id: 'another', number: 5 }], latest);
  expect(seats.map(({ number }) => number)).toEqual([3, 2, 1, 4, 5, 6]);
});

test('a new desk has its seats numbered in a row', () => {
  const seats = addSeat(addSeat(getDeskValues(organization).seats));
  // Without stored seats a toggle drops the seat and counts again from 1, so 2 and 3 become 1 and
  // 2.
  const left = toggleSeat(seats, seats[0]?.id ?? '');
  expect(left.map(({ number }) => number)).toEqual([1, 2]);
  expect(getDeskDraft({ ...getDeskValues(organization), seats: left }, organization).seats).toEqual(
    left.map(({ id }) => ({ id })),
  );
});

test('a price that is switched off holds up nothing, and stays as it was', () => {
  // Credits are off for this desk, so a text that is no number passes the rule, and saving falls
  // back to the stored 2. Money is on, so '0' fails.
  const values = { ...getDeskValues(organization, desk), creditsPrice: 'none' };
  const { creditsPrice, moneyPrice } = getDeskRules(organization);
  expect([creditsPrice(values.creditsPrice, values), moneyPrice('0', values)]).toEqual([true, false]);
  expect(getDeskChanged(values, desk)).toMatchObject({ creditsPrice: 2, moneyPrice: 12 });
});
