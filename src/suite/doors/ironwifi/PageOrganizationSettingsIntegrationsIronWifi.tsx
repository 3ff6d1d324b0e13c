/*
 * Shows a location's IronWiFi account with its captive portals below, and opens the modals that
 * connect the account and add or edit portals. The portals are a list inside the integration's
 * record, so the portal modals report back through `changePortals`, which rewrites that list.
 * Connecting an account leads straight on to the modal for adding a portal, unless the connect
 * modal reports itself closed.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { ValueRows } from '@/suite/integrations/ValueRows';
import { SectionCaptivePortals } from './SectionCaptivePortals';
import type { CaptivePortal, IronWifiAccount } from './types';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsIronWifi'>;

/** Who gets onto the location's Wi-Fi. */
export default function PageOrganizationSettingsIntegrationsIronWifi({ organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const integration = useLocationIntegration<IronWifiAccount>('ironwifi', organizationId);

  // Takes a function instead of a finished list, so that a modal's result is applied to the list
  // that `integration.change` passes in, not to one captured when the modal opened. A record
  // without a list counts as empty, so the first portal added gives a list of one.
  const changePortals = (getPortals: (portals: CaptivePortal[]) => CaptivePortal[]) =>
    integration.change(({ iwCaptivePortals = [] }) => ({ iwCaptivePortals: getPortals(iwCaptivePortals) }));
  const addPortal = () =>
    openModal('ModalSettingsIntegrationIronWifiCaptivePortalConnect', {
      // Appends without looking for a duplicate id, so the new portal comes last.
      onDone: (added) => changePortals((portals) => [...portals, added]),
      organizationId,
    });
  const editPortal = (iwCaptivePortal: CaptivePortal) =>
    openModal('ModalSettingsIntegrationIronWifiCaptivePortalUpdate', {
      iwCaptivePortal,
      // An id that isn't in the list removes nothing.
      onDisconnected: (id) => changePortals((portals) => portals.filter((portal) => portal.id !== id)),
      // Swaps the record at its old position, so the order on screen holds: saving B in A, B, C
      // gives A, the new B, C. An id that isn't in the list adds nothing.
      onDone: (saved) => changePortals((portals) => portals.map((portal) => (portal.id === saved.id ? saved : portal))),
      organizationId,
    });
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'IronWiFi is a cloud-based authentication platform for wireless and wired networks. This integration ensures a seamless Internet experience for your customers, fully automates Wi-Fi authentication and enhances your network security. You can grant permanent access to administrators and members of any location. In addition, automatic time-based access can be granted to members on a plan, visitors who check-in at the reception, event attendees, and bookers of rooms and desks. Customers get online in seconds by logging in quickly and securely, no passwords to ask or memorize.',
      })}
      footer={({ iwCaptivePortals = [] }) => (
        <SectionCaptivePortals
          onAddTap={addPortal}
          onPortalTap={editPortal}
          organizationId={organizationId}
          portals={iwCaptivePortals}
        />
      )}
      integration={integration}
      onConnect={(onDone) =>
        openModal('ModalSettingsIntegrationIronWifiConnect', {
          // The account is passed on before `addPortal` opens the next modal, because portals are
          // stored in the account's record. With `isClosed` true no further modal opens.
          onDone: (account, isClosed) => {
            onDone(account, isClosed);
            if (!isClosed) addPortal();
          },
          organizationId,
        })
      }
    >
      {({ username }) => <ValueRows rows={[{ label: 'Username', value: username }]} />}
    </IntegrationPage>
  );
}
