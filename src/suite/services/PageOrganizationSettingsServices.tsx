/*
 * Settings of the shop for one organization. The shared `FeatureSettings` does the work and is
 * told by name which two fields to use, `servicesEnabled` and `servicesVisibilityType`.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';

export default function PageOrganizationSettingsServices(props: ScreenProps<'PageOrganizationSettingsServices'>) {
  const intl = useIntl();
  return (
    <FeatureSettings
      {...props}
      icon="visibility"
      isEnabled="servicesEnabled"
      label={intl.formatMessage({ defaultMessage: 'Shop' })}
      textHelper={intl.formatMessage({
        defaultMessage: 'Members can discover and purchase products.',
      })}
      visibility="servicesVisibilityType"
    />
  );
}
