/*
 * Lets somebody choose who can see the community page: admins, members or networkMembers.
 * OrganizationSettings receives the screen's props and calls back with select, whose result for
 * communityVisibilityType is spread into SectionVisibility. The helper text is translated in two
 * steps, first the page's name and then the sentence around it.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { SectionVisibility } from '@/suite/organizations/SectionVisibility';
import { OrganizationSettings } from '@/suite/settings/OrganizationSettings';

/** The community can't be switched off. */
export default function PageOrganizationSettingsCommunity(props: ScreenProps<'PageOrganizationSettingsCommunity'>) {
  const intl = useIntl();
  return (
    <OrganizationSettings {...props}>
      {({ select }) => (
        <SectionVisibility
          {...select('communityVisibilityType')}
          choices={['admins', 'members', 'networkMembers']}
          iconLeftNameAndroid="visibility"
          modeAndroid="dialog"
          textHelper={intl.formatMessage(
            { defaultMessage: 'Select who can see the {page} page.' },
            { page: intl.formatMessage({ defaultMessage: 'Community' }) },
          )}
        />
      )}
    </OrganizationSettings>
  );
}
