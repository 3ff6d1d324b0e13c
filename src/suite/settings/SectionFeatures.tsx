import { useIntl } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { StatusBadge } from '@/components/icons/StatusBadge';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import { useTheme } from '@/utils/theme';
import { settingsScreens } from './screens';

/** What is always on has no switch. */
const features = [
  { icon: 'meeting-room', isEnabled: 'roomBookingEnabled', page: 'PageOrganizationSettingsRooms' },
  { icon: 'event-seat', isEnabled: 'deskBookingEnabled', page: 'PageOrganizationSettingsDesks' },
  { icon: 'person-outline', page: 'PageOrganizationSettingsMembership' },
  { icon: 'people-outline', page: 'PageOrganizationSettingsCommunity' },
  { icon: 'mms', isEnabled: 'streamEnabled', page: 'PageOrganizationSettingsStream' },
  { icon: 'local-activity', isEnabled: 'eventsEnabled', page: 'PageOrganizationSettingsEvents' },
  { icon: 'loyalty', isEnabled: 'benefitsEnabled', page: 'PageOrganizationSettingsBenefits' },
  { icon: 'work-outline', isEnabled: 'servicesEnabled', page: 'PageOrganizationSettingsServices' },
  { icon: 'badge', isEnabled: 'visitorsEnabled', page: 'PageOrganizationSettingsVisitors' },
  { icon: 'live-help', isEnabled: 'supportEnabled', page: 'PageOrganizationSettingsSupport' },
] as const;

/** Leads to the settings of each feature, and says whether it is on. */
export function SectionFeatures({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  const getRow = (page: 'PageOrganizationSettingsGeneral' | (typeof features)[number]['page']) => ({
    href: getHref(page, { organizationId }),
    isSmallAndroid: true,
    isSmallIOS: true,
    label: intl.formatMessage(settingsScreens[page].title),
    onTap: () => openPage(page, { organizationId }),
  });
  return (
    <SectionGroup hideMarginTop>
      <ButtonFull {...getRow('PageOrganizationSettingsGeneral')} iconLeftNameAndroid="settings" isBorderBottom />
      {features.map(({ icon, page, ...feature }, index) => (
        <ButtonFullFeature
          {...getRow(page)}
          iconLeftNameAndroid={icon}
          isBorderBottom={index < features.length - 1}
          isEnabled={!('isEnabled' in feature) || organization[feature.isEnabled] === true}
          key={page}
        />
      ))}
    </SectionGroup>
  );
}

function ButtonFullFeature({ isEnabled, ...row }: RowProps & { isEnabled: boolean }) {
  const intl = useIntl();
  const { colors } = useTheme();
  return (
    <ButtonFull
      {...row}
      renderValue={(value) => <StatusBadge color={isEnabled ? colors.green : colors.outline}>{value}</StatusBadge>}
      value={isEnabled ? intl.formatMessage({ defaultMessage: 'On' }) : intl.formatMessage({ defaultMessage: 'Off' })}
    />
  );
}
