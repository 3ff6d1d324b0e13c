/*
 * Connects the members of one location to the shared list. The users come from the store through
 * `useKnownUsers`, which may hold them back while the request is under way or has failed.
 * `HoldersList` then sorts and searches them, and `MemberRow` draws each one.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import { getFullName } from '@/suite/people/names';
import { getUserRef } from '@/suite/people/selectors';
import { type CommunityUser, getCommunityUsersByOrganizationId, getSearchIndexUsers } from '../selectors';
import { HoldersList, type ListProps } from './HoldersList';
import { MemberRow } from './MemberRow';

const getListed = (user: CommunityUser) => ({ holder: user.membership, name: getFullName(user) });

/** Until the list has come, the app may know of nobody but the person who looks at it. */
function useKnownUsers({ organization, request }: ListProps) {
  const userRef = useAppSelector(getUserRef);
  const users = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organization.id));
  // A failed request counts as waiting too. If the viewer is the only user known, the empty result
  // lets `CommunityList` show its loader or the error instead of a list of one. Without a request,
  // whoever is known is listed.
  const isWaiting = request && (request.isLoading || request.error);
  return isWaiting && users.every(({ id }) => id === userRef) ? [] : users;
}

export function MembersList(props: ListProps) {
  const intl = useIntl();
  return (
    <HoldersList
      {...props}
      getListed={getListed}
      getSearchIndex={getSearchIndexUsers}
      items={useKnownUsers(props)}
      labelName={intl.formatMessage({ id: 'user-name', defaultMessage: 'Name' })}
      renderRow={(user, row) => <MemberRow {...row} user={user} />}
      textEmpty={intl.formatMessage({
        id: 'suite-page-organization-community-main-members-empty',
        defaultMessage: 'No Members',
      })}
    />
  );
}
