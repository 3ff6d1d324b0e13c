import { defineMessages, type IntlShape } from 'react-intl';
import { parseDateToTimestamp } from '@/utils/dates';
import { formatName } from '@/utils/names';
import { compareTexts } from '@/utils/search';
import type { User } from './types';

type Person = Pick<User, 'deleteDate' | 'name' | 'surname'>;

const texts = defineMessages({
  deleted: { defaultMessage: 'Deleted Member' },
  nameless: { id: 'utils-profile-name-default', defaultMessage: 'No Name' },
  unknown: { id: 'utils-profile-name-unidentified', defaultMessage: 'Member' },
});

/** Nothing for a person without a name. */
export const getFullName = (user: Person | null | undefined) =>
  formatName(user?.name, user?.surname).trim() || undefined;

/** What stands for a person on every screen. */
export function getUserFullNameForMembershipActivated(intl: IntlShape, user: Person | null | undefined) {
  if (!user) return intl.formatMessage(texts.unknown);
  if (user.deleteDate) return intl.formatMessage(texts.deleted);
  return getFullName(user) ?? intl.formatMessage(texts.nameless);
}

export function getUserFullNameWithCompanyName(
  intl: IntlShape,
  user: Person | null | undefined,
  company: { title?: string | null } | null | undefined,
) {
  const name = getUserFullNameForMembershipActivated(intl, user);
  const companyTitle = company?.title?.trim();
  return user && companyTitle ? `${name} (${companyTitle})` : name;
}

/** By name; of two people with the same name the one who joined earlier comes first. */
export const getSortedUsers = <Item extends User>(users: readonly Item[]): Item[] =>
  users
    // Putting a name together takes longer than comparing it, and each one is compared a dozen times.
    .map((user) => ({ name: getFullName(user), user }))
    .sort(
      (first, second) =>
        compareTexts(first.name, second.name) ||
        (parseDateToTimestamp(first.user.createDate) ?? 0) - (parseDateToTimestamp(second.user.createDate) ?? 0),
    )
    .map(({ user }) => user);
