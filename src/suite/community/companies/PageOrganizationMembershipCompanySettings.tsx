/*
 * Shows a member how their own company is billed and gives them a way to edit it. `OwnCompany`
 * gets the organization id and the permission check, and calls the render function with the
 * company and its loading state. From these come the bar with its edit button and the body with
 * billing details, email and spending options. The body only displays; a change starts in the
 * modal that the button opens, which is handed the company and the organization from the latest
 * render.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { isMembershipCompanySettingsPermission } from '@/suite/organizations/membership-rules';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { isFilled } from '@/utils/checks';
import { OwnCompany } from './OwnCompany';
import { spendingOptions } from './spending-options';
import type { Company } from './types';

/** How the company is billed that the signed-in person manages. */
export default function PageOrganizationMembershipCompanySettings({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipCompanySettings'>) {
  const { openModal } = useScreen();
  // Only the edit modal needs the organization; the body is drawn from the company alone.
  const organization = useOrganization(organizationId);
  return (
    <OwnCompany isAllowed={isMembershipCompanySettingsPermission} organizationId={organizationId}>
      {(company, { isLoading }) => (
        <>
          <NavBarForPages
            rightButtons={[
              editButton(
                'NAVBAR_BUTTON_MEMBERSHIP_COMPANY_SETTINGS_EDIT',
                () => openModal('ModalOrganizationMembershipCompanyEdit', { company, organization }),
                !isLoading,
              ),
            ]}
          />
          <BillingSettings company={company} />
        </>
      )}
    </OwnCompany>
  );
}

/**
 * An address or email that isn't filled shows as a dash, so its row stays in place. A spending
 * option reads On only when both of its flags are true: with `billEventEnabled` true and
 * `billMembersEvent` false or absent it is Off, and so it is the other way round. With five
 * options the rows at index 0 to 3 get a bottom border and the one at index 4 doesn't.
 */
function BillingSettings({ company }: { company: Company }) {
  const intl = useIntl();
  const on = intl.formatMessage({ defaultMessage: 'On' });
  const off = intl.formatMessage({ defaultMessage: 'Off' });
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup header={intl.formatMessage({ defaultMessage: 'Billing' })}>
        <ListItemLabelValue
          isMultiline
          label={intl.formatMessage({ defaultMessage: 'Billing Details' })}
          value={isFilled(company.billingAddress) ? company.billingAddress : '-'}
        />
      </SectionGroup>
      <SectionGroup>
        <ListItemLabelValue
          iconLeftNameAndroid="email"
          label={intl.formatMessage({ defaultMessage: 'Email' })}
          value={isFilled(company.email) ? company.email : '-'}
        />
      </SectionGroup>
      <SectionGroup header={intl.formatMessage({ defaultMessage: 'Spending Options' })}>
        {spendingOptions.map(({ isAllowed, key, label }, index) => (
          <ListItemLabelValue
            isBorderBottom={index < spendingOptions.length - 1}
            key={key}
            label={intl.formatMessage(label)}
            value={company[isAllowed] && company[key] ? on : off}
          />
        ))}
      </SectionGroup>
    </PageBodySafeAreaScrollView>
  );
}
