/*
 * Holds the sample network, its two locations and the defaults that a new location starts from.
 * The settings are layered by spreading, and what comes later wins: defaults, then what the
 * sample's locations share, then each location's own values. New locations get only the defaults,
 * which take the visibilities from the features but not their other settings.
 */
import type { Network, Organization } from '@/suite/organizations/types';
import whiteLabel from '../../config/white-label.json';
import { features, visibilities } from './features';

const { associatedDomain, name: networkTitle, networkId: networkRef } = whiteLabel.config;

/**
 * The domain comes from the same configuration that isDomainReady compares it with, so the
 * sample's domain counts as ready until somebody changes it.
 */
const network: Network = {
  creditsEmoji: '✦',
  customDomain: associatedDomain,
  description: 'Two houses for people who like to work beside others.',
  id: networkRef,
  intercomConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED',
  logoUrl: '/storage/logo.png',
  privacy: 'We keep what we need to run our houses, and nothing else.',
  subdomain: 'fernhill',
  terms: 'Leave every place as you would like to find it.',
  themeAccentColor: '#A35A12',
  title: networkTitle,
  twilioConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED',
  userRef: 'nora',
  zendeskConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED',
};

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;

/**
 * Makes two flags a day, 14 in all, such as roomBookingMondayEnabled and deskBookingMondayEnabled.
 * Both get the same answer from isOpen.
 */
const getWeekdays = (isOpen: (day: (typeof weekdays)[number]) => boolean) =>
  Object.fromEntries(
    weekdays.flatMap((day) =>
      ['roomBooking', 'deskBooking'].map((feature) => [`${feature}${day}Enabled`, isOpen(day)]),
    ),
  );

/** What most choose, so that whatever a new location switches on is there for its members at once. */
export const defaults = {
  ...getWeekdays(() => true),
  ...visibilities,
  communityVisibilityType: 'members',
  companyBusinessInformationPermission: 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN_MANAGER',
  deskBookingPeriod: 'BOOKING_PERIOD_ONE_MONTH',
  invitationEmailEnabled: true,
  membershipVisibilityType: 'members',
  roomBookForFree: 'ORGANIZATION_ROOM_BOOK_FOR_FREE_UNLIMITED',
  roomBookingFromTime: '08:00:00',
  roomBookingPeriod: 'BOOKING_PERIOD_THREE_MONTHS',
  roomBookingUntilTime: '20:00:00',
  streamCommentPermissionType: 'members',
  streamCommentsVisibilityType: 'members',
  streamPostPermissionType: 'members',
  visitorsCheckOutEnabled: true,
} satisfies Partial<Organization>;

/**
 * The features bring their switches along with the visibilities that defaults already has. The
 * desks and events visibilities have to stand after both spreads, or the features could replace
 * them.
 */
const common = {
  ...defaults,
  ...features,
  altCurrencies: [],
  creditsBranchQuote: 50,
  desksVisibilityType: 'networkMembers',
  eventsVisibilityType: 'networkMembers',
  locale: 'en',
  networkRef,
  taxEnabled: true,
  taxIsInclusive: true,
} satisfies Partial<Organization>;

/**
 * A function rather than a constant, so that each call builds new location records. In the first
 * one getWeekdays must follow common: it replaces the seven open days with six, setting only the
 * two Sunday flags to false. The second keeps all seven from the defaults.
 */
const createOrganizations = (): Organization[] => [
  {
    ...common,
    ...getWeekdays((day) => day !== 'Sunday'),
    address: 'Brauhofstraße 12, 10115 Berlin',
    bankDetails: 'DE02 1203 0000 0000 2020 51',
    billingAddress: 'Old Brewery Workspace GmbH\nMalzstraße 8, 10785 Berlin',
    currencyCode: 'EUR',
    description:
      'A **brick hall** with tall windows, five rooms and a long table for everybody.\n\n- Coffee until 18:00\n- Bicycles go into the yard',
    descriptionLocale: 'en',
    email: 'brewery@fernhill.example',
    id: 'old-brewery',
    link: 'fernhill.example/old-brewery',
    policyDetails: 'Bookings are refunded until one hour before they start.',
    roomsVisibilityType: 'networkMembers',
    taxRate: 19,
    timezoneId: 'Europe/Berlin',
    title: 'Old Brewery',
    wifiPassword: 'barley-and-hops',
    wifiSSID: 'Old Brewery',
  },
  {
    ...common,
    address: '4 Pier Road, Halifax',
    currencyCode: 'CAD',
    description: 'Two rooms above the boats. The door code is the same as for the Brewery.',
    descriptionLocale: 'en',
    email: 'loft@fernhill.example',
    id: 'harbour-loft',
    roomsVisibilityType: 'public',
    taxRate: 14,
    timezoneId: 'America/Halifax',
    title: 'Harbour Loft',
    wifiPassword: 'low-tide',
    wifiSSID: 'Harbour Loft',
  },
];

/**
 * The network is a constant of this module, so it is cloned; otherwise a change to one data set's
 * network would show in the next one.
 */
export const createOrganizationData = () => ({
  network: structuredClone(network),
  organizations: createOrganizations(),
});
