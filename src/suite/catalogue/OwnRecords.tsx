/*
 * Shows a person's own records only when there is a user reference and the organization has both
 * the 'membership' feature and the given one; otherwise NoAccess takes their place. Because
 * children is a function, it runs only after that check and receives a non-empty reference.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '../../store/store';
import { NoAccess } from '../account/NoAccess';
import { getHasFeatureAccess } from '../organizations/selectors';
import { getUserRef } from '../people/selectors';

interface Props {
  children: (userRef: string) => ReactNode;
  feature: 'benefits' | 'services';
  organizationId: string;
}

/** What the signed-in person has applied for or ordered, as a part of their membership. */
export function OwnRecords({ children, feature, organizationId }: Props) {
  const userRef = useAppSelector(getUserRef);
  const hasAccess = useAppSelector(
    (state) =>
      getHasFeatureAccess(state, organizationId, 'membership') && getHasFeatureAccess(state, organizationId, feature),
  );
  return userRef && hasAccess ? children(userRef) : <NoAccess />;
}
