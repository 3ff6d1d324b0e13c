/*
 * Configures the visitor feature of an organization by filling in the general FeatureSettings
 * screen. The strings given as isEnabled and visibility name the settings it works on, and the
 * choices list who may be picked for the visibility. FeatureSettings calls the child function with
 * toggle, which supplies the props that tie the check-out switch to its own setting.
 */
import { useIntl } from 'react-intl';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';

export default function PageOrganizationSettingsVisitors(props: ScreenProps<'PageOrganizationSettingsVisitors'>) {
  const intl = useIntl();
  const members = intl.formatMessage({ defaultMessage: 'Members can preregister and approve visits.' });
  // Two separate messages, joined by a space in textHelper, so each is translated as a sentence of
  // its own.
  const guests = intl.formatMessage({
    defaultMessage: 'Guests can check in on a visitor display to notify hosts of the arrival.',
  });
  return (
    <FeatureSettings
      {...props}
      choices={['admins', 'members', 'networkMembers']}
      icon="visibility"
      isEnabled="visitorsEnabled"
      label={intl.formatMessage({ defaultMessage: 'Visitors' })}
      textHelper={`${members} ${guests}`}
      visibility="visitorsVisibilityType"
    >
      {({ toggle }) => (
        <SectionGroupSwitch
          {...toggle('visitorsCheckOutEnabled')}
          isModeButtonAndroid
          label={intl.formatMessage({ id: 'check-out-visit-switch', defaultMessage: 'Check Out' })}
          textHelper={intl.formatMessage({ defaultMessage: 'Guests can check out using the visitor display.' })}
        />
      )}
    </FeatureSettings>
  );
}
