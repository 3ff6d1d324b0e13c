/*
 * Draws one member in one of three forms, chosen first by the viewer's role and then by the width
 * of the window. Viewers who aren't administrators get a button with photo and name;
 * administrators get a `HolderRow` on a narrow window and a `HolderTableRow` on a wide one. Name,
 * link, badge and icons are worked out once above the branches, and each form takes what it has
 * room for or what its viewer may know.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { ButtonPhoto } from '@/components/buttons/ButtonPhoto';
import { BadgeLabel } from '@/components/icons/BadgeLabel';
import { IconAdminWithMarginLeft, IconWarningWithMarginLeft } from '@/components/icons/IconWarning';
import { BUTTON_FULL_PHOTO_BIG } from '@/components/layout/sizes';
import { ListItemTitleRow } from '@/components/list-items/ListItemWrapper';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { hasMembershipCompany, isMembershipAdmin } from '@/suite/organizations/rules';
import type { Membership } from '@/suite/organizations/types';
import { useDebtBillsOfRow } from '@/suite/payments/debts';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { parseDateToTimestamp } from '@/utils/dates';
import { convertFromHoursToMsec } from '@/utils/units';
import type { CommunityUser } from '../selectors';
import { HolderRow } from './HolderRow';
import type { HolderRowProps } from './HoldersList';
import { HolderTableRow, TableName } from './HolderTable';

interface Props extends HolderRowProps {
  user: CommunityUser;
}

/**
 * New means created less than 24 hours before `now`. If it is 10:00 on March 10, a membership from
 * 10:01 on March 9 is new and one from 10:00 is not. A date that can't be parsed counts as 0, far
 * in the past, and so gives no badge.
 */
const isNew = ({ createDate }: Membership, now: number) =>
  (parseDateToTimestamp(createDate) ?? 0) > now - convertFromHoursToMsec(24);

/** A failed charge, an invitation that didn't arrive, or doors that don't open. */
const hasWarning = ({ billAutoChargeFailed, isEmailDeliveryFailed, kisiGroupSyncStatus }: Membership) =>
  billAutoChargeFailed || isEmailDeliveryFailed || kisiGroupSyncStatus === 'INTEGRATION_SYNC_STATUS_ERROR';

/** A member, as much of them as the viewer's role and window show. */
export function MemberRow({ isAdmin, isBorderBottom, isWide, place, user }: Props) {
  const { openModal, openPage } = useScreen();
  const { intl, now, organization } = place;
  const { company, membership, photoUrl } = user;
  // Runs before the branches because hooks can't be called conditionally. Only for administrators
  // does it get the balance.
  useDebtBillsOfRow({ membershipId: membership.id }, isAdmin ? membership.billBalanceTotal : undefined);
  const name = getUserFullNameForMembershipActivated(intl, user);
  const link = { membershipSelectedId: String(membership.id), organizationId: organization.id };
  const row = {
    href: getHref('PageOrganizationCommunityUserMain', link),
    isBorderBottom,
    label: name,
    onTap: () => openPage('PageOrganizationCommunityUserMain', link),
  };
  const badge = isNew(membership, now) && (
    <BadgeLabel label={intl.formatMessage({ id: 'member-badge-new', defaultMessage: 'New' })} />
  );
  const isWarned = hasWarning(membership);
  const adminIcon = isMembershipAdmin(membership) && <IconAdminWithMarginLeft size={16} />;

  // Here a wide window shows the title of the member's company and a narrow one the badge, never
  // both. Warnings are left out, as they tell of charges and deliveries that are for
  // administrators.
  if (!isAdmin) {
    return (
      <ButtonFullUser
        {...row}
        photoUrl={photoUrl}
        renderIconCustom={() => !isWide && badge}
        renderLabel={(label) => (
          <ListItemTitleRow>
            {label}
            {adminIcon}
          </ListItemTitleRow>
        )}
        value={isWide ? company?.title : undefined}
        valueIsDescription
      />
    );
  }
  if (!isWide) {
    return (
      <HolderRow
        {...row}
        badge={badge}
        holder={membership}
        icon={adminIcon}
        isWarned={isWarned}
        photoUrl={photoUrl ?? null}
        place={place}
      />
    );
  }
  // Opened from the table alone. A member who belongs to a company gets no callback and therefore
  // no button; for the others `HolderTableRow` still checks that no plan is assigned.
  const assignPlan = () => openModal('ModalOrganizationCommunityUserPlanAssign', { membership, organization });
  return (
    <HolderTableRow
      {...row}
      holder={membership}
      onPlanAssign={hasMembershipCompany(membership) ? undefined : assignPlan}
      place={place}
    >
      <View style={styles.person}>
        <ButtonPhoto label={name} photoUrl={photoUrl} size={BUTTON_FULL_PHOTO_BIG} />
        <TableName
          icons={
            <>
              {adminIcon}
              {isWarned && <IconWarningWithMarginLeft size={16} />}
              {badge}
            </>
          }
          name={name}
          note={company?.title}
        />
      </View>
    </HolderTableRow>
  );
}

const styles = StyleSheet.create({ person: { alignItems: 'center', flexDirection: 'row', gap: 12 } });
