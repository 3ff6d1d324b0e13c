/*
 * Configures the shared FeatureSettings for benefits, passing the screen's props through.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';

export default function PageOrganizationSettingsBenefits(props: ScreenProps<'PageOrganizationSettingsBenefits'>) {
  const intl = useIntl();
  // The props are spread first, so the values below win over equal names. isEnabled and visibility
  // are given names of settings, not their current values.
  return (
    <FeatureSettings
      {...props}
      icon="visibility"
      isEnabled="benefitsEnabled"
      label={intl.formatMessage({ defaultMessage: 'Benefits' })}
      textHelper={intl.formatMessage({
        id: 'suite-page-organization-settings-benefits-desc',
        defaultMessage: 'Members can discover and apply for benefits.',
      })}
      visibility="benefitsVisibilityType"
    />
  );
}
