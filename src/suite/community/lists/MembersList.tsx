import { useAppSelector } from '../../../store/store';
import type { RecordRequest } from '../../organizations/RecordAbsent';
import type { Organization } from '../../organizations/types';
import { getFullName } from '../../people/names';
import { getUserRef } from '../../people/selectors';
import { type CommunityUser, getCommunityUsersByOrganizationId, getSearchIndexUsers } from '../selectors';
import { CommunityList } from './CommunityList';
import { HolderTableHead } from './HolderTable';
import { MemberRow } from './MemberRow';
import { useListed } from './useListed';
import { usePlace } from './usePlace';

interface Props {
  /** Stands above the members unless somebody is searched. */
  inviteRow?: React.ReactNode;
  organization: Organization;
  request?: RecordRequest;
  search: string;
}

const getListed = (user: CommunityUser) => ({ holder: user.membership, name: getFullName(user) });

/** Until the list has come, the app knows of nobody but the person who looks at it. */
function useKnownUsers(organizationId: string, request: RecordRequest | undefined) {
  const userRef = useAppSelector(getUserRef);
  const users = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organizationId));
  const isWaiting = request && (request.isLoading || request.error);
  return isWaiting && users.every(({ id }) => id === userRef) ? [] : users;
}

export function MembersList({ inviteRow, organization, request, search }: Props) {
  const place = usePlace(organization);
  const { found, getRowHeight, isAdmin, isWide, setSortBy, sortBy } = useListed({
    getListed,
    getSearchIndex: getSearchIndexUsers,
    items: useKnownUsers(organization.id, request),
    organization,
    search,
  });
  return (
    <CommunityList
      getRowHeight={getRowHeight}
      head={
        isAdmin && isWide && <HolderTableHead onSortByChange={setSortBy} organization={organization} sortBy={sortBy} />
      }
      items={found}
      ListHeaderComponent={inviteRow}
      renderRow={({ isBorderBottom, item }) => (
        <MemberRow isAdmin={isAdmin} isBorderBottom={isBorderBottom} isWide={isWide} place={place} user={item} />
      )}
      request={request}
      search={search}
      textEmpty={place.intl.formatMessage({
        id: 'suite-page-organization-community-main-members-empty',
        defaultMessage: 'No Members',
      })}
    />
  );
}
