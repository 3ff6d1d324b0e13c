/*
 * Draws a menu of settings pages, the general one first and then one for each entry of
 * areaSettings. getRow builds what the rows have in common, and ButtonFullFeature adds a badge
 * that reads On or Off. That state is read from the organization passed in on each render, so
 * nothing is kept here.
 */
import { useIntl } from 'react-intl';
import { areaSettings } from '@/areas';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { StatusBadge } from '@/components/icons/StatusBadge';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { screens } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import { useTheme } from '@/utils/theme';

/** Leads to the settings of each feature, and says whether it is on. */
export function SectionFeatures({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  // href and onTap take the same page and id, and have to stay in step. The label is the title of
  // the page in screens.
  const getRow = (page: 'PageOrganizationSettingsGeneral' | (typeof areaSettings)[number]['page']) => ({
    href: getHref(page, { organizationId }),
    isSmallAndroid: true,
    isSmallIOS: true,
    label: intl.formatMessage(screens[page].title),
    onTap: () => openPage(page, { organizationId }),
  });
  // An area that names no isEnabled field counts as on. For the others just a value of true does,
  // so a missing field shows Off.
  return (
    <SectionGroup hideMarginTop>
      <ButtonFull {...getRow('PageOrganizationSettingsGeneral')} iconLeftNameAndroid="settings" isBorderBottom />
      {areaSettings.map(({ icon, page, ...feature }, index) => (
        <ButtonFullFeature
          {...getRow(page)}
          iconLeftNameAndroid={icon}
          isBorderBottom={index < areaSettings.length - 1}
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
