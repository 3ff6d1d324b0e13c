import { useState } from 'react';
import { useIntl } from 'react-intl';
import { TabsBarTop } from '../../../../components/bodies/TabsBarTop';
import { getHref } from '../../../../navigation/links';
import type { ScreenProps } from '../../../../navigation/table';
import { useScreen } from '../../../../navigation/useScreen';
import { useAppSelector } from '../../../../store/store';
import { NoAccess } from '../../../account/NoAccess';
import { getBookingWindow } from '../../../organizations/booking-window';
import { getHasFeatureAccess } from '../../../organizations/selectors';
import type { Organization } from '../../../organizations/types';
import { useOrganization } from '../../../organizations/useOrganization';
import { getUserRef } from '../../../people/selectors';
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
  const { setQuery } = useScreen();
  const [now] = useState(Date.now);
  const organizationId = organization.id;
  const { from: opening } = getBookingWindow(organization, now);
  const scope = { organizationRef: organizationId, userRef };
  const histories = {
    active: useRoomBookingHistory({ ...scope, startDate: opening }),
    past: useRoomBookingHistory({ ...scope, endDate: opening, orderDirection: 'desc' }),
  };
  const getTab = <Key extends keyof typeof histories>(key: Key, title: string) => ({
    href: getHref('PageOrganizationMembershipUserRoomBookingHistory', { organizationId, tab: key }),
    key,
    title,
  });
  return (
    <TabsBarTop
      onTabChange={({ tab: { key } }) => setQuery({ tab: key })}
      renderScene={({ route }) => (
        <RoomBookingHistory
          history={histories[route.key]}
          organization={organization}
          titleEmpty={intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-list-empty',
            defaultMessage: 'No Bookings',
          })}
        />
      )}
      tabKey={tab}
      tabs={[
        getTab(
          'active',
          intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-tab-active',
            defaultMessage: 'Active',
          }),
        ),
        getTab(
          'past',
          intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-tab-past',
            defaultMessage: 'Past',
          }),
        ),
      ]}
    />
  );
}
