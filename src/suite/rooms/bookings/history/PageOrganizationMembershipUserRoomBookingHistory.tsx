import { useState } from 'react';
import { useIntl } from 'react-intl';
import { getHref } from '../../../../navigation/links';
import type { ScreenProps } from '../../../../navigation/table';
import { useAppSelector } from '../../../../store/store';
import { NoAccess } from '../../../account/NoAccess';
import { getBookingWindow } from '../../../organizations/booking-window';
import { getHasFeatureAccess } from '../../../organizations/selectors';
import type { Organization } from '../../../organizations/types';
import { useOrganization } from '../../../organizations/useOrganization';
import { getUserRef } from '../../../people/selectors';
import { HistoryTabs } from './HistoryTabs';
import { RoomBookingHistory, useRoomBookingHistory } from './RoomBookingHistory';

type Props = ScreenProps<'PageOrganizationMembershipUserRoomBookingHistory'>;

/** The signed-in person's own bookings at a location. */
export default function PageOrganizationMembershipUserRoomBookingHistory({ organizationId, tab = 'active' }: Props) {
  const organization = useOrganization(organizationId);
  const userRef = useAppSelector(getUserRef);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'membership'));
  if (!userRef || !hasAccess) return <NoAccess />;
  return <Histories organization={organization} tab={tab} userRef={userRef} />;
}

interface HistoriesProps {
  organization: Organization;
  tab: string;
  userRef: string;
}

function Histories({ organization, tab, userRef }: HistoriesProps) {
  const intl = useIntl();
  const [now] = useState(Date.now);
  const organizationId = organization.id;
  const { from: opening } = getBookingWindow(organization, now);
  const scope = { organizationRef: organizationId, userRef };
  const histories = {
    active: useRoomBookingHistory({ ...scope, startDate: opening }),
    past: useRoomBookingHistory({ ...scope, endDate: opening, orderDirection: 'desc' }),
  };
  return (
    <HistoryTabs
      getTabHref={(key) => getHref('PageOrganizationMembershipUserRoomBookingHistory', { organizationId, tab: key })}
      renderScene={(key) => (
        <RoomBookingHistory
          history={histories[key]}
          organization={organization}
          titleEmpty={intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-list-empty',
            defaultMessage: 'No Bookings',
          })}
        />
      )}
      tab={tab}
    />
  );
}
