import type { GuardProps } from '@/navigation/surroundings';
import { useAppSelector } from '@/store/store';
import { NoAccess } from '@/suite/account/NoAccess';
import { getHasAccess } from '@/suite/organizations/selectors';

/** Lets a page about the whole network show to those who run it. */
export function NetworkGuard({ children, row: { access = [] } }: GuardProps) {
  const hasAccess = useAppSelector((state) => getHasAccess(state, access));
  return hasAccess ? children : <NoAccess />;
}
