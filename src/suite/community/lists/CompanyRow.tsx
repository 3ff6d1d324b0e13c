/*
 * Draws one company in one of three forms. A viewer who isn't an administrator gets a plain button
 * with the title; an administrator gets a three-line row on a narrow window and a table row on a
 * wide one. One `row` object feeds all three, so link, border, label and tap stay alike.
 */
import type { IntlShape } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { IconWarningWithMarginLeft } from '@/components/icons/IconWarning';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useDebtBillsOfRow } from '@/suite/payments/debts';
import { useTheme } from '@/utils/theme';
import { getNumberOfMembers } from '../companies/number-of-members';
import type { CommunityCompany } from '../companies/selectors';
import { HolderRow } from './HolderRow';
import type { HolderRowProps } from './HoldersList';
import { HolderTableRow, TableName } from './HolderTable';

interface Props extends HolderRowProps {
  company: CommunityCompany;
  /** Whether its members are known. */
  hasMembers: boolean;
}

/** How many belong to a company, and whether somebody looks after it. */
function getMembersNote(intl: IntlShape, { managersCount, membershipsCount }: CommunityCompany): string {
  // Zero members is told alone, even if there are no managers either. Otherwise the number comes
  // first, and "No Managers" follows after a comma if `managersCount` is 0.
  if (membershipsCount === 0) return intl.formatMessage({ defaultMessage: 'No Members' });
  const count = getNumberOfMembers(intl, membershipsCount);
  return managersCount === 0 ? `${count}, ${intl.formatMessage({ defaultMessage: 'No Managers' })}` : count;
}

/** A company, as much of it as the viewer's role and window show. */
export function CompanyRow({ company, hasMembers, isAdmin, isBorderBottom, isWide, place }: Props) {
  const { colors } = useTheme();
  const { openModal, openPage } = useScreen();
  const { intl, organization } = place;
  // A hook has to run on each render, so it stands above the early returns. The role is told
  // through the argument instead: other viewers pass undefined for the balance.
  useDebtBillsOfRow({ companyId: company.id }, isAdmin ? company.billBalanceTotal : undefined);
  const link = { companyId: company.id, organizationId: organization.id };
  const row = {
    href: getHref('PageOrganizationCommunityCompanyMain', link),
    isBorderBottom,
    label: company.title,
    onTap: () => openPage('PageOrganizationCommunityCompanyMain', link),
  };
  if (!isAdmin) return <ButtonFull {...row} />;

  const isWarned = Boolean(
    company.billAutoChargeFailed || company.kisiGroupSyncStatus === 'INTEGRATION_SYNC_STATUS_ERROR',
  );
  // Only the table row offers to assign a plan and carries the note about members.
  if (!isWide) return <HolderRow {...row} holder={company} isWarned={isWarned} place={place} />;
  return (
    <HolderTableRow
      {...row}
      holder={company}
      onPlanAssign={() => openModal('ModalOrganizationCommunityCompanyPlanAssign', { company, organization })}
      place={place}
    >
      <TableName
        icons={isWarned && <IconWarningWithMarginLeft size={16} />}
        name={company.title}
        note={hasMembers ? getMembersNote(intl, company) : undefined}
        noteColor={company.managersCount === 0 ? colors.yellow : undefined}
      />
    </HolderTableRow>
  );
}
