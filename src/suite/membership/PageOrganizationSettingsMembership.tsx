/*
 * Lets administrators choose who sees the membership pages and whether managers may edit their
 * company's billing details. `OrganizationSettings` owns the values and passes them to the child
 * function, whose controls read from `values` and report back through `change`. The second control
 * appears only if the location has billing.
 */
import { useIntl } from 'react-intl';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import type { ScreenProps } from '@/navigation/table';
import { hasOrganizationBillingEnabled } from '@/suite/organizations/rules';
import { SectionVisibility } from '@/suite/organizations/SectionVisibility';
import { OrganizationSettings, type Settings } from '@/suite/settings/OrganizationSettings';

const ADMINS = 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN';
const ADMINS_AND_MANAGERS = 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN_MANAGER';

/**
 * `as const` keeps the literal types that the settings expect. By these values the billing switch
 * starts out on.
 */
const defaults = {
  companyBusinessInformationPermission: ADMINS_AND_MANAGERS,
  membershipVisibilityType: 'networkMembers',
} as const;

/** Membership can't be switched off. */
export default function PageOrganizationSettingsMembership(props: ScreenProps<'PageOrganizationSettingsMembership'>) {
  // The condition looks at the values being edited, not at a separately read organization.
  return (
    <OrganizationSettings {...props} defaults={defaults}>
      {(settings) => (
        <>
          <SectionVisibility
            {...settings.select('membershipVisibilityType')}
            iconLeftNameAndroid="visibility"
            modeAndroid="dialog"
          />
          {hasOrganizationBillingEnabled(settings.values) && <BillingDetailsPermission {...settings} />}
        </>
      )}
    </OrganizationSettings>
  );
}

/**
 * Turns a permission with two named levels into a switch. Only the exact value
 * `ADMINS_AND_MANAGERS` counts as on, so any other value shows as off; switching writes one of the
 * two constants, never a boolean.
 */
function BillingDetailsPermission({ change, values }: Settings) {
  const intl = useIntl();
  return (
    <SectionGroupSwitch
      isChecked={values.companyBusinessInformationPermission === ADMINS_AND_MANAGERS}
      isModeButtonAndroid
      label={intl.formatMessage({
        id: 'suite-page-organization-settings-membership-company-information-permission-label',
        defaultMessage: 'Edit Billing Details',
      })}
      onChange={(isChecked) =>
        change({ companyBusinessInformationPermission: isChecked ? ADMINS_AND_MANAGERS : ADMINS })
      }
      textHelper={intl.formatMessage({ defaultMessage: 'Managers can edit their company’s billing details.' })}
    />
  );
}
