/*
 * Lists a location's captive portals as buttons, offers a button for connecting another, and
 * prints the hosts that the network equipment has to let through. The portals and both tap
 * handlers come from the parent, so nothing is changed here. Just the network, which supplies the
 * first host, is read from the store.
 */
import { useIntl } from 'react-intl';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextNoteSecondary } from '@/components/texts/TextNoteSecondary';
import { useAppSelector } from '@/store/store';
import { ColumnHeader } from '@/suite/integrations/VendorBody';
import { getNetworkByOrganizationId } from '@/suite/organizations/selectors';
import { assetHosts, getHostAppWithPort } from '@/utils/environment';
import { getAccessSummary } from './access';
import type { CaptivePortal } from './types';

interface Props {
  onAddTap: () => void;
  onPortalTap: (portal: CaptivePortal) => void;
  organizationId: string;
  /**
   * Read-only because the list belongs to the parent, which changes it after a callback.
   */
  portals: readonly CaptivePortal[];
}

/** The portals of the location, and what its network has to let through for them. */
export function SectionCaptivePortals({ onAddTap, onPortalTap, organizationId, portals }: Props) {
  const intl = useIntl();
  const network = useAppSelector((state) => getNetworkByOrganizationId(state, organizationId));
  // A custom domain wins over the subdomain, and an empty one counts as none because of `||`.
  // Without it, subdomain `north` and app host `host:3000` give `north.host:3000`. While the store
  // has no such network, the result is a falsy value, not a host.
  const hostOfNetwork = network && (network.customDomain || `${network.subdomain}.${getHostAppWithPort()}`);
  // Drops the first entry when the network is missing, which would otherwise be printed as "-
  // undefined". The asset hosts are then still listed.
  const hosts = [hostOfNetwork, ...assetHosts].filter(Boolean);
  return (
    <>
      <ColumnHeader label={intl.formatMessage({ defaultMessage: 'Captive Portals' })} />
      {portals.length > 0 && (
        <SectionGroup>
          {portals.map((portal, index) => (
            <ListItemButton3Lines
              isBorderBottom={index < portals.length - 1}
              key={portal.id}
              line1Text={portal.name}
              line2Text={portal.nasname}
              line3Text={getAccessSummary(intl, portal)}
              onTap={() => onPortalTap(portal)}
            />
          ))}
        </SectionGroup>
      )}
      <SectionButton
        label={intl.formatMessage({ defaultMessage: 'Connect Captive Portal' })}
        onTap={onAddTap}
        typeAndroid="filled-tonal"
      />
      <TextNoteSecondary>
        {intl.formatMessage({
          defaultMessage:
            'The following IP addresses must be added to the network access controller settings to enable authentication:',
        })}
        {hosts.map((host) => `\n- ${host}`).join('')}
      </TextNoteSecondary>
    </>
  );
}
