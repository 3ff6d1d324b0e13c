import type { ScreenProps } from '../../../navigation/table';
import { useAppSelector } from '../../../store/store';
import { NoAccess } from '../../account/NoAccess';
import { getHasFeatureAccess, getIsAdmin } from '../../organizations/selectors';
import { Tickets } from './Tickets';

type Props = ScreenProps<'PageOrganizationCommunityUserEventPasses'>;

/** A member's tickets at a location, for its administrators. */
export default function PageOrganizationCommunityUserEventPasses({ organizationId, userSelectedId }: Props) {
  const hasAccess = useAppSelector(
    (state) => getIsAdmin(state, organizationId) && getHasFeatureAccess(state, organizationId, 'events'),
  );
  return hasAccess ? <Tickets organizationRef={organizationId} userRef={userSelectedId} /> : <NoAccess />;
}
