/*
 * Gives a form the signed-in person's record, fetching it first when the store has a reference to
 * that person but no record. Until there is one it shows a loader, or an error with a retry.
 */
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getUserLoggedIn, getUserRef } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { fetchUserGet } from '../requests';

interface Props {
  render: (user: User) => ReactNode;
}

/** Draws a form of the signed-in person's record, with that record as it was when the form opened. */
export function OwnRecord({ render }: Props) {
  const intl = useIntl();
  const user = useAppSelector(getUserLoggedIn);
  const userRef = useAppSelector(getUserRef);
  // The hook has to run on each render, so "nothing to fetch" is said with undefined and not by
  // skipping the call.
  const { error, refresh } = useRequest(fetchUserGet, userRef && !user ? { userRef } : undefined);
  if (user) return <Opened render={render} user={user} />;
  return error ? <PageBodyError onRetry={refresh} text={getErrorTypeForSuite(error, intl)} /> : <PageBodyLoader />;
}

function Opened({ render, user }: Props & { user: User }) {
  // useState keeps the user of the first render, so later changes in the store don't reach an open
  // form. This needs a component of its own, as OwnRecord may first render without a user.
  const [first] = useState(user);
  return render(first);
}
