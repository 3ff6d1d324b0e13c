/*
 * Lists the open requests to join a location, each with the person's name, photo and the time
 * since it was made. It uses `CommunityList` directly, without the sorting, table and roles of
 * `HoldersList`, so the rows keep the order of the selector until something is searched. Tapping a
 * row opens the page of that request.
 */
import { useIntl } from 'react-intl';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { BUTTON_FULL_WITH_PHOTO_HEIGHT } from '@/components/layout/sizes';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { isFilled } from '@/utils/checks';
import { parseDateToTimestamp } from '@/utils/dates';
import { getSearchResults } from '@/utils/search';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { getMembershipRequestsByOrganizationId, getSearchIndexMembershipRequests } from '../selectors';
import { CommunityList } from './CommunityList';
import type { ListProps } from './HoldersList';

/** Who asks to join the location, for its administrators. */
export function RequestsList({ organization, request, search }: ListProps) {
  const intl = useIntl();
  // One clock for all rows, so that the times they show agree with each other.
  const now = useNow();
  const { openPage } = useScreen();
  const requests = useAppSelector((state) => getMembershipRequestsByOrganizationId(state, organization.id));
  const index = getSearchIndexMembershipRequests(requests);
  // The role isn't asked here, unlike in `HoldersList`: room for the floating button depends on
  // `request` alone.
  return (
    <CommunityList
      getRowHeight={() => BUTTON_FULL_WITH_PHOTO_HEIGHT}
      hasFAB={request !== undefined}
      items={isFilled(search) ? getSearchResults(index, search) : requests}
      renderRow={({ isBorderBottom, item: { createDate, id, user } }) => {
        // Serves both the address and the tap, so the two lead to the same request. The row also
        // copes with a missing user, and without a creation date it shows no time.
        const link = { membershipRequestId: id, organizationId: organization.id };
        return (
          <ButtonFullUser
            href={getHref('PageOrganizationCommunityRequest', link)}
            isBorderBottom={isBorderBottom}
            label={getUserFullNameForMembershipActivated(intl, user)}
            onTap={() => openPage('PageOrganizationCommunityRequest', link)}
            photoUrl={user?.photoUrl}
            value={createDate && formatDateTimeRelative(parseDateToTimestamp(createDate), intl.formatRelativeTime, now)}
            valueIsDescription
          />
        );
      }}
      request={request}
      search={search}
      textEmpty={intl.formatMessage({
        id: 'suite-page-organization-community-main-requests-empty',
        defaultMessage: 'Everything’s sorted! Excellent job.',
      })}
    />
  );
}
