/*
 * Logs the user in to the messenger, then passes on name, email, sign-up time, language and
 * companies, and again whenever one of these changes. Unmounting logs out. It renders nothing.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import type { IntercomMessenger } from '@/platform/intercom';
import { createAppSelector, useAppSelector } from '@/store/store';
import { getFullName } from '@/suite/people/names';
import { getUserRef } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { parseDateToTimestamp } from '@/utils/dates';
import { intercomDeveloper } from '@/utils/environment';

/**
 * Memoized, so the array keeps its identity while the inputs stay the same. A new array on each
 * render would make the update effect below run each time.
 */
const getCompaniesOfUserLoggedIn = createAppSelector(
  [(state) => state.companiesReducers.companies, (state) => state.membershipsReducers.memberships, getUserRef],
  (companies, memberships, userRef) => {
    // Deleted memberships don't count, so a company that the user has left drops out unless
    // another membership still names it.
    const mine = memberships.filter((membership) => membership.userRef === userRef && !membership.deleteDate);
    // A set removes duplicates: two memberships in one company give that company once.
    const companyRefs = new Set(mine.map(({ companyRef }) => companyRef));
    return companies.filter(({ id }) => companyRefs.has(id)).map(({ id, title }) => ({ id, name: title }));
  },
);

interface Props {
  messenger: IntercomMessenger;
  user: User;
}

/** Keeps the network's messenger told of who writes to it, for as long as it is mounted. */
export function IntercomIdentity({ messenger, user }: Props) {
  const { locale } = useIntl();
  const companies = useAppSelector(getCompaniesOfUserLoggedIn);
  const emailOfAccount = useAppSelector(({ settingsReducers }) => settingsReducers.email);
  // A configured `intercomDeveloper` replaces the whole identity, not single fields, and
  // `signedUpAt` becomes 0 if it names none. Otherwise milliseconds become whole seconds:
  // 1709542800900 gives 1709542800. A date that yields no timestamp gives 0.
  const {
    email,
    id,
    name,
    signedUpAt = 0,
  } = intercomDeveloper ?? {
    email: emailOfAccount,
    id: user.id,
    name: getFullName(user) ?? '',
    signedUpAt: Math.floor((parseDateToTimestamp(user.createDate) ?? 0) / 1000),
  };

  // Stands before the update effect because React runs the effects of a component in their order
  // here: the log-in must precede the first update.
  useEffect(() => {
    messenger.logIn(id);
    return () => messenger.logOut();
  }, [id, messenger]);
  useEffect(() => {
    messenger.update({ companies, email, languageOverride: locale, name, signedUpAt });
  }, [companies, email, locale, messenger, name, signedUpAt]);
  return null;
}
