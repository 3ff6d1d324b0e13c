/*
 * Builds the settings page of one feature from a switch, a choice of who sees it and whatever else
 * the caller adds. `OrganizationSettings` supplies a single `settings` object, and the switch, the
 * choice and the `children` function all work on it, so they edit the same record.
 */
import type { ReactNode } from 'react';
import type { MaterialIconName } from '@/components/icons/MaterialIcon';
import { SectionVisibility } from '@/suite/organizations/SectionVisibility';
import type { Organization, VisibilityType } from '@/suite/organizations/types';
import { OrganizationSettings, type Settings } from './OrganizationSettings';
import { SectionFeature } from './SectionFeature';

interface Props {
  /** What else is set while the feature is on. */
  children?: (settings: Settings) => ReactNode;
  choices?: readonly VisibilityType[];
  defaults?: Partial<Organization>;
  icon?: MaterialIconName;
  /**
   * The name of a field and not its value, for instance `roomBookingEnabled`. The type admits only
   * fields of the record that end in `Enabled`.
   */
  isEnabled: Extract<keyof Organization, `${string}Enabled`>;
  label: string;
  organizationId: string;
  textHelper: string;
  /**
   * Also a field's name, such as `roomsVisibilityType`.
   */
  visibility: Extract<keyof Organization, `${string}VisibilityType`>;
}

/** The settings of a feature that is on or off, and that some people see. */
export function FeatureSettings({
  children,
  choices,
  defaults,
  icon,
  isEnabled,
  label,
  organizationId,
  textHelper,
  visibility,
}: Props) {
  return (
    <OrganizationSettings defaults={defaults} organizationId={organizationId}>
      {(settings) => (
        <SectionFeature
          {...settings.toggle(isEnabled)}
          iconLeftNameAndroid={icon}
          label={label}
          textHelper={textHelper}
        >
          <SectionVisibility {...settings.select(visibility)} choices={choices} modeAndroid="dialog" />
          {children?.(settings)}
        </SectionFeature>
      )}
    </OrganizationSettings>
  );
}
