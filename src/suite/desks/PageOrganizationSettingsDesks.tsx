/*
 * Fits the general settings screen to desks by naming the two settings it works with,
 * deskBookingEnabled for switching the feature on and desksVisibilityType for who sees it. The
 * settings it hands back go to the sections for bookable days and period, both under the
 * deskBooking key.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { FeatureSettings } from '@/suite/settings/FeatureSettings';
import { SectionBookingDays, SectionBookingPeriod } from '@/suite/settings/SectionsBooking';

export default function PageOrganizationSettingsDesks(props: ScreenProps<'PageOrganizationSettingsDesks'>) {
  const intl = useIntl();
  return (
    <FeatureSettings
      {...props}
      icon="visibility"
      isEnabled="deskBookingEnabled"
      label={intl.formatMessage({ defaultMessage: 'Desks' })}
      textHelper={intl.formatMessage({ defaultMessage: 'Members can book desks.' })}
      visibility="desksVisibilityType"
    >
      {(settings) => (
        <>
          <SectionBookingDays bookable="deskBooking" settings={settings} />
          <SectionBookingPeriod bookable="deskBooking" settings={settings} />
        </>
      )}
    </FeatureSettings>
  );
}
