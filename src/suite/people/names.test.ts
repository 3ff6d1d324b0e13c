/*
 * Checks how a person is called with and without a company, and how people are sorted. Blank names
 * and titles count as missing, and a deleted account hides the name it still has.
 */
import { createIntl } from 'react-intl';
import { getFullName, getSortedUsers, getUserFullNameWithCompanyName } from './names';
import type { User } from './types';

const intl = createIntl({ locale: 'en' });
/**
 * The spaces around it must be gone in the result: ' Acme ' becomes '(Acme)'.
 */
const company = { title: ' Acme ' };

test.each<[Partial<User> | undefined, { title: string } | undefined, string]>([
  [{ name: 'Anna', surname: 'Smith' }, company, 'Anna Smith (Acme)'],
  [{ name: 'Anna', surname: null }, { title: ' ' }, 'Anna'],
  [{ name: ' ', surname: 'Smith' }, undefined, 'Smith'],
  [{ name: ' ', surname: '' }, company, 'No Name (Acme)'],
  [{ deleteDate: '2024-01-01', name: 'Anna' }, company, 'Deleted Member (Acme)'],
  [undefined, company, 'Member'],
])('%j of %j is called %s', (user, itsCompany, expected) => {
  expect(getUserFullNameWithCompanyName(intl, user, itsCompany)).toBe(expected);
});

test('people are sorted by name, then by when they joined', () => {
  // Compared by plain character codes, 'Édith' would come after 'Fay'; the expected order needs a
  // comparison that knows accents.
  const users: User[] = [
    { createDate: '2024-02-01', id: '1', name: 'Bo' },
    { createDate: '2024-01-01', id: '2', name: 'Bo' },
    { createDate: '2024-03-01', id: '3', name: 'Édith' },
    { createDate: '2024-03-01', id: '4', name: 'Fay' },
  ];
  expect(getSortedUsers(users.toReversed()).map((user) => `${getFullName(user)} ${user.id}`)).toEqual([
    'Bo 2',
    'Bo 1',
    'Édith 3',
    'Fay 4',
  ]);
});
