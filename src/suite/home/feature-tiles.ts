import { defineMessage, type TypedMessageDescriptor } from 'react-intl';
import type { MaterialIconName } from '@/components/icons/MaterialIcon';
import type { NotificationType } from '@/suite/notifications/types';
import { hasFeatureAccess } from '@/suite/organizations/rules';
import type { Feature } from '@/suite/organizations/types';
import type { OrganizationMy } from './organizations-my';

/** The main pages of a location's features, each opened with the location alone. */
type FeaturePage =
  | 'PageOrganizationAccessKisi'
  | 'PageOrganizationAnalyticsMain'
  | 'PageOrganizationBenefitsMain'
  | 'PageOrganizationCommunityMain'
  | 'PageOrganizationDesksMain'
  | 'PageOrganizationEventsMain'
  | 'PageOrganizationInformationMain'
  | 'PageOrganizationMembershipMain'
  | 'PageOrganizationRoomsMain'
  | 'PageOrganizationServicesMain'
  | 'PageOrganizationSettingsMain'
  | 'PageOrganizationStreamMain'
  | 'PageOrganizationSupportMain'
  | 'PageOrganizationVisitorsMain';

export interface FeatureTile {
  /** Notifications that show as a number. */
  counted?: NotificationType;
  /** Notifications that show as a dot. */
  dotted?: NotificationType;
  feature: Feature;
  icon: MaterialIconName;
  label: TypedMessageDescriptor;
  page: FeaturePage;
}

const tiles: readonly FeatureTile[] = [
  {
    feature: 'rooms',
    icon: 'meeting-room',
    label: defineMessage({ defaultMessage: 'Rooms' }),
    page: 'PageOrganizationRoomsMain',
  },
  {
    feature: 'desks',
    icon: 'event-seat',
    label: defineMessage({ defaultMessage: 'Desks' }),
    page: 'PageOrganizationDesksMain',
  },
  {
    feature: 'membership',
    icon: 'person-outline',
    label: defineMessage({ defaultMessage: 'Membership' }),
    page: 'PageOrganizationMembershipMain',
  },
  {
    counted: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST',
    feature: 'community',
    icon: 'people-outline',
    label: defineMessage({ defaultMessage: 'Community' }),
    page: 'PageOrganizationCommunityMain',
  },
  {
    counted: 'NOTIFICATION_TYPE_STREAM_ACTIVITY',
    feature: 'stream',
    icon: 'question-answer',
    label: defineMessage({ defaultMessage: 'Stream' }),
    page: 'PageOrganizationStreamMain',
  },
  {
    dotted: 'NOTIFICATION_TYPE_EVENT',
    feature: 'events',
    icon: 'local-activity',
    label: defineMessage({ defaultMessage: 'Events' }),
    page: 'PageOrganizationEventsMain',
  },
  {
    dotted: 'NOTIFICATION_TYPE_BENEFIT',
    feature: 'benefits',
    icon: 'loyalty',
    label: defineMessage({ defaultMessage: 'Benefits' }),
    page: 'PageOrganizationBenefitsMain',
  },
  {
    dotted: 'NOTIFICATION_TYPE_SERVICE',
    feature: 'services',
    icon: 'work-outline',
    label: defineMessage({ defaultMessage: 'Shop' }),
    page: 'PageOrganizationServicesMain',
  },
  {
    counted: 'NOTIFICATION_TYPE_VISIT_REQUEST',
    feature: 'visitors',
    icon: 'badge',
    label: defineMessage({ defaultMessage: 'Visitors' }),
    page: 'PageOrganizationVisitorsMain',
  },
  {
    feature: 'doors',
    icon: 'lock',
    label: defineMessage({ defaultMessage: 'Access' }),
    page: 'PageOrganizationAccessKisi',
  },
  {
    counted: 'NOTIFICATION_TYPE_TICKET',
    feature: 'support',
    icon: 'support-agent',
    label: defineMessage({ defaultMessage: 'Support' }),
    page: 'PageOrganizationSupportMain',
  },
  {
    feature: 'analytics',
    icon: 'bar-chart',
    label: defineMessage({ defaultMessage: 'Analytics' }),
    page: 'PageOrganizationAnalyticsMain',
  },
  {
    feature: 'information',
    icon: 'info-outline',
    label: defineMessage({ defaultMessage: 'Information' }),
    page: 'PageOrganizationInformationMain',
  },
  {
    feature: 'settings',
    icon: 'settings',
    label: defineMessage({ defaultMessage: 'Settings' }),
    page: 'PageOrganizationSettingsMain',
  },
];

/** What the signed-in person, or a visitor whom nobody knows, may use at a location. */
export function getFeatureTiles(organization: OrganizationMy, userRef: string | undefined): FeatureTile[] {
  const { isNetworkMembership, membership } = organization;
  const roleType = membership?.roleType ?? (isNetworkMembership ? 'MEMBER_NETWORK_ROLE_TYPE' : undefined);
  return tiles.filter(({ feature }) => hasFeatureAccess(feature, { organization, roleType, userRef }));
}
