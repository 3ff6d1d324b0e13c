import { useIntl } from 'react-intl';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import type { ScreenProps } from '@/navigation/table';
import { hasOrganizationBillingEnabled } from '@/suite/organizations/rules';
import { SectionVisibility } from '@/suite/organizations/SectionVisibility';
import { OrganizationSettings, type Settings } from '@/suite/settings/OrganizationSettings';

/** Membership can't be switched off. */
export default function PageOrganizationSettingsMembership(props: ScreenProps<'PageOrganizationSettingsMembership'>) {
  return (
    <OrganizationSettings {...props}>
      {(settings) => (
        <>
          <SectionVisibility
            {...settings.select('membershipVisibilityType')}
            iconLeftNameAndroid="visibility"
            modeAndroid="dialog"
            selected={settings.values.membershipVisibilityType || 'networkMembers'}
          />
          {hasOrganizationBillingEnabled(settings.values) && <BillingDetailsPermission {...settings} />}
        </>
      )}
    </OrganizationSettings>
  );
}

const ADMINS = 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN';
const ADMINS_AND_MANAGERS = 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN_MANAGER';

function BillingDetailsPermission({ change, isSaved, values }: Settings) {
  const intl = useIntl();
  const permission = values.companyBusinessInformationPermission || ADMINS_AND_MANAGERS;
  return (
    <SectionGroupSwitch
      isChecked={permission === ADMINS_AND_MANAGERS}
      isModeButtonAndroid
      isSaved={isSaved('companyBusinessInformationPermission')}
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
