/*
 * Builds the list of personal entries for a member of a location, or for a visitor without a
 * membership. Permission checks and feature access decide which entries stand in the array; a
 * refused one leaves `false` in its place, so the order of the rest never shifts. Plan and
 * Payments stand there without a condition. Balances come from the membership, while the credits
 * emoji and the debt currencies are read from the store. SectionEntries receives the finished
 * array together with the location's id.
 */
import { useIntl } from 'react-intl';
import {
  ButtonFullWithIconBenefitApplication,
  ButtonFullWithIconBill,
  ButtonFullWithIconCard,
  ButtonFullWithIconCredits,
  ButtonFullWithIconDeskBooking,
  ButtonFullWithIconEventPass,
  ButtonFullWithIconPlan,
  ButtonFullWithIconPrinting,
  ButtonFullWithIconRoomBooking,
  ButtonFullWithIconServiceApplication,
} from '@/components/buttons/ButtonFullWithIcon';
import { useAppSelector } from '@/store/store';
import {
  isMembershipUserBillsMainPermission,
  isMembershipUserCreditsPermission,
  isMembershipUserPrintedPagesPermission,
} from '@/suite/organizations/membership-rules';
import { hasFeatureAccess } from '@/suite/organizations/rules';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Feature, MembershipOrNetworkMembership, Organization } from '@/suite/organizations/types';
import { displayDebt, getDebtCurrencies, useDebtBills } from '@/suite/payments/debts';
import { displayCredits } from '@/suite/payments/money';
import { displayMask } from '@/suite/payments/payment-methods';
import { getUserRef } from '@/suite/people/selectors';
import { SectionEntries } from './SectionEntries';

interface Props {
  /** Visitors whom the location lets in have none. */
  membership: MembershipOrNetworkMembership | undefined;
  /**
   * Its `creditsEnabled` flag can hide the credits even from a member whose permission allows
   * them.
   */
  organization: Organization;
}

/**
 * An undefined `membership` is a normal case here, so reads of it need optional chaining. Without
 * that, the section would throw for visitors.
 */
export function SectionPersonal({ membership, organization }: Props) {
  const intl = useIntl();
  const organizationId = organization.id;
  // The selector needs the location's id besides the state, hence the arrow function around it;
  // `getUserRef` below takes the state alone and can be passed as it is.
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  const userRef = useAppSelector(getUserRef);
  // Binds location, role and user, so that the entries below name just the feature. A visitor's
  // `roleType` is undefined, which leaves the decision to `hasFeatureAccess` with the location and
  // the user.
  const mayUse = (feature: Feature) =>
    hasFeatureAccess(feature, { organization, roleType: membership?.roleType, userRef });
  // The three permission checks below take the same pair, so they judge the same membership and
  // location within a render.
  const place = { membership, organization };
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  // Runs before the permission check for Bills and also for visitors, because a hook must not be
  // called conditionally. For a visitor both the id and the balance are undefined.
  useDebtBills({ membershipId: membership?.id }, membership?.billBalanceToPay);
  // Entries appear in the order of this array. Credits need two yeses, the permission and the
  // location's flag; `Boolean` turns a missing flag into `false`, so the array holds entries or
  // `false` and never `undefined`. A member without a `creditsBalance` sees the text for 0
  // credits, formatted for the current locale. Bills carry a warning when the last automatic
  // charge is marked as failed, and their value is worked out from balance, membership id and debt
  // currencies together.
  return (
    <SectionEntries
      entries={[
        {
          Entry: ButtonFullWithIconPlan,
          label: intl.formatMessage({ defaultMessage: 'Plan' }),
          page: 'PageOrganizationMembershipUserPlan',
        },
        isMembershipUserCreditsPermission(place) &&
          Boolean(organization.creditsEnabled) && {
            Entry: ButtonFullWithIconCredits,
            label: intl.formatMessage({ defaultMessage: 'Credits' }),
            page: 'PageOrganizationMembershipUserCredits',
            value: displayCredits(membership?.creditsBalance ?? 0, creditsEmoji, intl.locale),
          },
        isMembershipUserBillsMainPermission(place) && {
          Entry: ButtonFullWithIconBill,
          hasWarning: membership?.billAutoChargeFailed,
          label: intl.formatMessage({ defaultMessage: 'Bills' }),
          page: 'PageOrganizationMembershipUserBillsMain',
          value: displayDebt(
            { debtCurrencies, intl, organization },
            { balance: membership?.billBalanceToPay, id: membership?.id },
          ),
        },
        {
          Entry: ButtonFullWithIconCard,
          label: intl.formatMessage({ defaultMessage: 'Payments' }),
          page: 'PageOrganizationMembershipUserPayments',
          value: displayMask(membership),
        },
        mayUse('rooms') && {
          Entry: ButtonFullWithIconRoomBooking,
          label: intl.formatMessage({
            id: 'suite-page-organization-membership-main-section-personal-room-booking-button',
            defaultMessage: 'Room Bookings',
          }),
          page: 'PageOrganizationMembershipUserRoomBookingHistory',
        },
        mayUse('desks') && {
          Entry: ButtonFullWithIconDeskBooking,
          label: intl.formatMessage({
            id: 'suite-page-organization-membership-main-section-personal-desk-booking-button',
            defaultMessage: 'Desk Bookings',
          }),
          page: 'PageOrganizationMembershipUserDeskBookings',
        },
        mayUse('events') && {
          Entry: ButtonFullWithIconEventPass,
          label: intl.formatMessage({ defaultMessage: 'Tickets' }),
          page: 'PageOrganizationMembershipUserEventPasses',
        },
        mayUse('benefits') && {
          Entry: ButtonFullWithIconBenefitApplication,
          label: intl.formatMessage({ defaultMessage: 'Benefit Applications' }),
          page: 'PageOrganizationMembershipUserBenefitApplications',
        },
        mayUse('services') && {
          Entry: ButtonFullWithIconServiceApplication,
          label: intl.formatMessage({ defaultMessage: 'Orders' }),
          page: 'PageOrganizationMembershipUserServiceApplications',
        },
        isMembershipUserPrintedPagesPermission(place) && {
          Entry: ButtonFullWithIconPrinting,
          label: intl.formatMessage({ defaultMessage: 'Printing' }),
          page: 'PageOrganizationMembershipUserPrintedPages',
        },
      ]}
      header={intl.formatMessage({
        id: 'suite-page-organization-membership-main-section-personal-title',
        defaultMessage: 'Personal',
      })}
      organizationId={organizationId}
    />
  );
}
