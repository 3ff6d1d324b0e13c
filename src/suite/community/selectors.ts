import { compareTexts } from '../../components/helpers/search';
import { createAppSelector } from '../../store/store';

/** The network's locations that the signed-in person hasn't asked to join yet. */
export const getOrganizationsToJoin = createAppSelector(
  [
    ({ organizationsReducers }) => organizationsReducers.organizations,
    ({ membershipRequestsReducers }) => membershipRequestsReducers.membershipRequests,
    ({ settingsReducers }) => settingsReducers.userRef,
    ({ appConfigReducers }) => appConfigReducers.appConfig?.id,
  ],
  (organizations, membershipRequests, userRef, networkId) => {
    const asked = new Set(
      membershipRequests.filter((request) => request.userRef === userRef).map(({ organizationRef }) => organizationRef),
    );
    return organizations
      .filter(({ id, networkRef }) => networkRef === networkId && !asked.has(id))
      .sort((first, second) => compareTexts(first.title, second.title));
  },
);
