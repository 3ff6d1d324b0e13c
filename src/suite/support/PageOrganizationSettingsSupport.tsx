/*
 * Passes the screen's props on to the shared feature settings, with the names of the two fields
 * that belong to support, and holds no state of its own.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';

export default function PageOrganizationSettingsSupport(props: ScreenProps<'PageOrganizationSettingsSupport'>) {
  const intl = useIntl();
  return (
    <FeatureSettings
      {...props}
      icon="visibility"
      isEnabled="supportEnabled"
      label={intl.formatMessage({ defaultMessage: 'Support' })}
      textHelper={intl.formatMessage({
        defaultMessage: 'Members can submit tickets.',
      })}
      visibility="supportVisibilityType"
    />
  );
}
