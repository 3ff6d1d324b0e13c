import { useIntl } from 'react-intl';
import { ButtonFull } from '../../components/buttons/ButtonFull';
import { StatusBadge } from '../../components/icons/StatusBadge';
import type { RowProps } from '../../components/list-items/row-props';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { getHref } from '../../navigation/links';
import { useScreen } from '../../navigation/useScreen';
import { useTheme } from '../../utils/theme';
import type { Organization } from '../organizations/types';

/** Leads to the settings of each feature, and says whether it is on. */
export function SectionFeatures({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  const { benefitsEnabled, deskBookingEnabled, eventsEnabled, roomBookingEnabled, servicesEnabled } = organization;
  const { streamEnabled, supportEnabled, visitorsEnabled } = organization;
  const rows = [
    [
      'PageOrganizationSettingsRooms',
      'meeting-room',
      intl.formatMessage({ defaultMessage: 'Rooms' }),
      roomBookingEnabled,
    ],
    [
      'PageOrganizationSettingsDesks',
      'event-seat',
      intl.formatMessage({ defaultMessage: 'Desks' }),
      deskBookingEnabled,
    ],
    [
      'PageOrganizationSettingsMembership',
      'person-outline',
      intl.formatMessage({ defaultMessage: 'Membership' }),
      true,
    ],
    ['PageOrganizationSettingsCommunity', 'people-outline', intl.formatMessage({ defaultMessage: 'Community' }), true],
    ['PageOrganizationSettingsStream', 'mms', intl.formatMessage({ defaultMessage: 'Stream' }), streamEnabled],
    [
      'PageOrganizationSettingsEvents',
      'local-activity',
      intl.formatMessage({ defaultMessage: 'Events' }),
      eventsEnabled,
    ],
    [
      'PageOrganizationSettingsBenefits',
      'loyalty',
      intl.formatMessage({ defaultMessage: 'Benefits' }),
      benefitsEnabled,
    ],
    [
      'PageOrganizationSettingsServices',
      'work-outline',
      intl.formatMessage({ defaultMessage: 'Shop' }),
      servicesEnabled,
    ],
    ['PageOrganizationSettingsVisitors', 'badge', intl.formatMessage({ defaultMessage: 'Visitors' }), visitorsEnabled],
    ['PageOrganizationSettingsSupport', 'live-help', intl.formatMessage({ defaultMessage: 'Support' }), supportEnabled],
  ] as const;
  return (
    <SectionGroup hideMarginTop>
      <ButtonFull
        href={getHref('PageOrganizationSettingsGeneral', { organizationId })}
        iconLeftNameAndroid="settings"
        isBorderBottom
        isSmallAndroid
        isSmallIOS
        label={intl.formatMessage({ defaultMessage: 'General' })}
        onTap={() => openPage('PageOrganizationSettingsGeneral', { organizationId })}
      />
      {rows.map(([page, icon, label, isEnabled = false], index) => (
        <ButtonFullFeature
          href={getHref(page, { organizationId })}
          iconLeftNameAndroid={icon}
          isBorderBottom={index < rows.length - 1}
          isEnabled={isEnabled}
          key={page}
          label={label}
          onTap={() => openPage(page, { organizationId })}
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
      isSmallAndroid
      isSmallIOS
      renderValue={(value) => <StatusBadge color={isEnabled ? colors.green : colors.outline}>{value}</StatusBadge>}
      value={isEnabled ? intl.formatMessage({ defaultMessage: 'On' }) : intl.formatMessage({ defaultMessage: 'Off' })}
    />
  );
}
