/*
 * Lists a location's features and integrations, followed by a link to more integrations on the
 * website. The location is read once, by its id, and handed down to each section. The link appears
 * only if the environment has a website address.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonExternal } from '@/components/buttons/ButtonExternal';
import { ButtonExternalWrapper } from '@/components/buttons/ButtonsRowColumn';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { useTrackEvent } from '@/store/useUsageEvents';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { websiteUrl } from '@/utils/environment';
import { SectionFeatures } from './SectionFeatures';
import { SectionIntegrations } from './SectionIntegrations';

export default function PageOrganizationSettingsMain({ organizationId }: ScreenProps<'PageOrganizationSettingsMain'>) {
  const organization = useOrganization(organizationId);
  return (
    <PageBodySafeAreaScrollView>
      <SectionFeatures organization={organization} />
      <SectionIntegrations organization={organization} />
      {websiteUrl && <MoreIntegrations address={`${websiteUrl}/integrations/`} organization={organization} />}
    </PageBodySafeAreaScrollView>
  );
}

/**
 * A component of its own, so its hooks run only when there is an address to open. The caller adds
 * `/integrations/` to the website's address, which therefore must not end in a slash itself.
 */
function MoreIntegrations({ address, organization }: { address: string; organization: Organization }) {
  const intl = useIntl();
  const track = useTrackEvent();
  const open = () => {
    // The event is recorded before the page opens, so it doesn't depend on whether opening
    // succeeds.
    track('AMPLITUDE_EVENT_SETTINGS_INTEGRATIONS_MORE_OPEN', {
      networkId: organization.networkRef,
      organizationId: organization.id,
    });
    return openURLEmbedded(address);
  };
  return (
    <SectionGroup>
      <ButtonExternalWrapper isPaddingLeftAndroid>
        <ButtonExternal label={intl.formatMessage({ defaultMessage: 'More Integrations' })} onTap={open} />
      </ButtonExternalWrapper>
    </SectionGroup>
  );
}
