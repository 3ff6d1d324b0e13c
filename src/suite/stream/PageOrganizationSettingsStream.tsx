/*
 * Shows the Stream settings of an organization: one switch for the whole feature and four rows
 * that choose who may see, post and comment. `OrganizationSettings` supplies the `settings` object
 * to its child function, and the rows read their values from it and send their changes back
 * through it. The page itself keeps no state.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { getVisibilityLabel } from '@/suite/organizations/visibility-texts';
import { OrganizationSettings, type Settings } from '@/suite/settings/OrganizationSettings';
import { getStreamChanges, type StreamField, streamLevels } from '@/suite/settings/rules';
import { SectionFeature } from '@/suite/settings/SectionFeature';

export default function PageOrganizationSettingsStream(props: ScreenProps<'PageOrganizationSettingsStream'>) {
  const intl = useIntl();
  // Used twice: as the label of the switch and in place of {page} in the footer, so both have the
  // same word in each language.
  const stream = intl.formatMessage({ defaultMessage: 'Stream' });
  return (
    <OrganizationSettings {...props}>
      {(settings) => (
        <SectionFeature
          {...settings.toggle('streamEnabled')}
          iconLeftNameAndroid="visibility"
          label={stream}
          textHelper={intl.formatMessage({
            id: 'suite-page-organization-settings-stream-desc',
            defaultMessage: 'Members can discover Stream.',
          })}
        >
          <SectionGroup
            footer={intl.formatMessage({ defaultMessage: 'Select who can see the {page} page.' }, { page: stream })}
          >
            <SelectLevel
              field="streamVisibilityType"
              label={intl.formatMessage({ defaultMessage: 'Visibility' })}
              settings={settings}
            />
          </SectionGroup>
          <SectionGroup header={intl.formatMessage({ defaultMessage: 'Permissions' })}>
            <SelectLevel
              field="streamPostPermissionType"
              isBorderBottom
              label={intl.formatMessage({ defaultMessage: 'Posting' })}
              settings={settings}
            />
            <SelectLevel
              field="streamCommentsVisibilityType"
              isBorderBottom
              label={intl.formatMessage({ defaultMessage: 'Viewing Comments' })}
              settings={settings}
            />
            <SelectLevel
              field="streamCommentPermissionType"
              label={intl.formatMessage({ defaultMessage: 'Commenting' })}
              settings={settings}
            />
          </SectionGroup>
        </SectionFeature>
      )}
    </OrganizationSettings>
  );
}

/**
 * These two props go to the list item unchanged through `row`; the other two are used up in
 * `SelectLevel`.
 */
interface SelectLevelProps extends Pick<ComponentProps<typeof ListItemSelect>, 'isBorderBottom' | 'label'> {
  /**
   * Names the setting that the row reads and changes; the type admits only fields that
   * `getStreamChanges` accepts.
   */
  field: StreamField;
  settings: Settings;
}

/**
 * Ties one stream field to a choice among `streamLevels`. A chosen level isn't written directly:
 * `getStreamChanges` gets it together with all current values and works out the changes, so rules
 * between the four fields belong there and not in the row. The selected level is looked up in
 * `streamLevels`, so a saved value outside that list, or none, gives `undefined` and no level is
 * marked.
 */
function SelectLevel({ field, settings, ...row }: SelectLevelProps) {
  const intl = useIntl();
  return (
    <ListItemSelect
      {...row}
      items={getSelectItems(streamLevels, (level) => getVisibilityLabel(intl, level))}
      modeAndroid="dialog"
      onChange={(level) => settings.change(getStreamChanges(settings.values, field, level))}
      selected={streamLevels.find((level) => level === settings.values[field])}
    />
  );
}
