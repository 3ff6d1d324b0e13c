/*
 * Lists what belongs to a membership as rows that each lead to a page of their own. The rows are
 * data: an entry names its button, label and page and, where needed, how to read its value, when
 * to warn and whether the location offers it. SectionMemberEntries filters these entries by the
 * organization, works out values from the membership, and gives every page the same set of ids. A
 * new row takes only a new entry, put where it should stand, as the order of the table is the
 * order on the screen.
 */
import type { ComponentType } from 'react';
import { defineMessage, type TypedMessageDescriptor, useIntl } from 'react-intl';
import {
  ButtonFullWithIconBenefitApplication,
  ButtonFullWithIconBill,
  ButtonFullWithIconCard,
  ButtonFullWithIconCredits,
  ButtonFullWithIconDeskBooking,
  ButtonFullWithIconEventPass,
  ButtonFullWithIconPrinting,
  ButtonFullWithIconRoomBooking,
  ButtonFullWithIconServiceApplication,
} from '@/components/buttons/ButtonFullWithIcon';
import { IconWarning } from '@/components/icons/IconWarning';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import type { PageName } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { hasOrganizationBillingEnabled, isOrganizationPrintersIntegrationSindoh } from '@/suite/organizations/rules';
import type { Membership, Organization } from '@/suite/organizations/types';
import { displayDebt, useDebtBills } from '@/suite/payments/debts';
import { displayCredits } from '@/suite/payments/money';
import { displayMask } from '@/suite/payments/payment-methods';
import type { Place } from './lists/holder-texts';
import { usePlace } from './lists/usePlace';

/**
 * The functions are split by what they depend on: isShown sees only the location, hasWarning only
 * the membership, and getValue the membership together with the place that formats it.
 */
interface MemberEntry {
  Entry: ComponentType<RowProps>;
  /**
   * Left out for rows that are a plain link, which then get undefined as their value.
   */
  getValue?: (membership: Membership, place: Place) => string | null | undefined;
  /**
   * When true, a warning sign is passed as the row's custom icon.
   */
  hasWarning?: (membership: Membership) => boolean | undefined;
  /** Whether the location offers it. */
  isShown?: (organization: Organization) => boolean | undefined;
  /**
   * A descriptor and not a text, because the table is built once when the module loads, before any
   * language is known. The section translates it on each render.
   */
  label: TypedMessageDescriptor;
  /**
   * Narrowed to the names that begin with PageOrganizationCommunityUser, so a page from another
   * area doesn't compile. It also serves as the row's key, so no two entries may share a page.
   */
  page: Extract<PageName, `PageOrganizationCommunityUser${string}`>;
}

/**
 * Payments is the one entry without isShown, so it stands at every location.
 */
const entries: readonly MemberEntry[] = [
  {
    Entry: ButtonFullWithIconCredits,
    // A membership without a balance counts as 0 credits, so the row shows an amount and not a
    // gap.
    getValue: ({ creditsBalance }, { creditsEmoji, intl }) =>
      displayCredits(creditsBalance ?? 0, creditsEmoji, intl.locale),
    isShown: ({ creditsEnabled }) => creditsEnabled,
    label: defineMessage({ defaultMessage: 'Credits' }),
    page: 'PageOrganizationCommunityUserCredits',
  },
  {
    Entry: ButtonFullWithIconBill,
    // Passes the membership's id with the total, the same two facts that useDebtBills receives in
    // the section below.
    getValue: ({ billBalanceTotal, id }, place) => displayDebt(place, { balance: billBalanceTotal, id }),
    // Says that an automatic charge failed, which is independent of the amount shown as the row's
    // value.
    hasWarning: ({ billAutoChargeFailed }) => billAutoChargeFailed,
    isShown: hasOrganizationBillingEnabled,
    label: defineMessage({ defaultMessage: 'Bills' }),
    page: 'PageOrganizationCommunityUserBills',
  },
  {
    Entry: ButtonFullWithIconCard,
    getValue: displayMask,
    label: defineMessage({ defaultMessage: 'Payments' }),
    page: 'PageOrganizationCommunityUserPayments',
  },
  {
    Entry: ButtonFullWithIconRoomBooking,
    isShown: ({ roomBookingEnabled }) => roomBookingEnabled,
    label: defineMessage({ defaultMessage: 'Room Bookings' }),
    page: 'PageOrganizationCommunityUserRoomBookingHistory',
  },
  {
    Entry: ButtonFullWithIconDeskBooking,
    isShown: ({ deskBookingEnabled }) => deskBookingEnabled,
    label: defineMessage({ defaultMessage: 'Desk Bookings' }),
    page: 'PageOrganizationCommunityUserDeskBookingHistory',
  },
  {
    Entry: ButtonFullWithIconEventPass,
    isShown: ({ eventsEnabled }) => eventsEnabled,
    label: defineMessage({ defaultMessage: 'Tickets' }),
    page: 'PageOrganizationCommunityUserEventPasses',
  },
  {
    Entry: ButtonFullWithIconBenefitApplication,
    isShown: ({ benefitsEnabled }) => benefitsEnabled,
    label: defineMessage({ defaultMessage: 'Benefit Applications' }),
    page: 'PageOrganizationCommunityUserBenefitApplications',
  },
  {
    Entry: ButtonFullWithIconServiceApplication,
    isShown: ({ servicesEnabled }) => servicesEnabled,
    label: defineMessage({ defaultMessage: 'Orders' }),
    page: 'PageOrganizationCommunityUserServiceApplications',
  },
  {
    Entry: ButtonFullWithIconPrinting,
    isShown: isOrganizationPrintersIntegrationSindoh,
    label: defineMessage({ defaultMessage: 'Printing' }),
    page: 'PageOrganizationCommunityUserPrintedPages',
  },
];

interface Props {
  membership: Membership;
  organization: Organization;
}

/** The doors to everything that a member has at the location. */
export function SectionMemberEntries({ membership, organization }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // Made once for all rows and handed to each getValue. It brings the credits emoji and the intl
  // that the values are formatted with.
  const place = usePlace(organization);
  // Called for its effect, since its result isn't used. As a hook it has to run on every render,
  // whether or not the row for bills is shown.
  useDebtBills({ membershipId: membership.id }, membership.billBalanceTotal);
  // Some pages know the member by their place here, others the person by their account.
  const ids = {
    membershipSelectedId: String(membership.id),
    organizationId: organization.id,
    userSelectedId: membership.userRef,
  };
  // Only false hides a row: no isShown at all and a switch that is undefined both come out as
  // true. The filtered list also decides the borders. With three rows left, indexes 0 and 1 are
  // below 2 and get one, and the last row doesn't, whichever entry it happens to be.
  const shown = entries.filter(({ isShown }) => isShown?.(organization) ?? true);
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Membership' })}>
      {shown.map(({ Entry, getValue, hasWarning, label, page }, index) => (
        <Entry
          href={getHref(page, ids)}
          isBorderBottom={index < shown.length - 1}
          key={page}
          label={intl.formatMessage(label)}
          onTap={() => openPage(page, ids)}
          renderIconCustom={hasWarning?.(membership) ? ({ size }) => <IconWarning size={size} /> : undefined}
          value={getValue?.(membership, place)}
        />
      ))}
    </SectionGroup>
  );
}
