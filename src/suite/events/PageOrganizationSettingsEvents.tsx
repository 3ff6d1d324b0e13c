/*
 * Hands the props of the screen on to the shared feature settings, and names the two fields that
 * these work with: eventsEnabled and eventsVisibilityType, next to the texts and the icon.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';

export default function PageOrganizationSettingsEvents(props: ScreenProps<'PageOrganizationSettingsEvents'>) {
  const intl = useIntl();
  return (
    <FeatureSettings
      {...props}
      icon="visibility"
      isEnabled="eventsEnabled"
      label={intl.formatMessage({ defaultMessage: 'Events' })}
      textHelper={intl.formatMessage({
        id: 'suite-page-organization-settings-events-desc',
        defaultMessage: 'Members can discover events.',
      })}
      visibility="eventsVisibilityType"
    />
  );
}
