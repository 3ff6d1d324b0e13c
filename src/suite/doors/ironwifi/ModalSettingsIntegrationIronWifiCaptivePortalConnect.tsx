/*
 * Connects a captive portal to a location in three steps, each shown once the one before is done:
 * pick a network, pick one of its portals, set who is let in. A single form holds both ids next to
 * the access rules, and its values decide which lists are requested and which sections appear. On
 * submit the portal is sent, the answer goes to onDone, and the modal closes.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { useForm } from '@/components/helpers/useForm';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useRequest } from '@/store/useRequest';
import { ListItemPick } from '@/suite/integrations/ListItemPick';
import { AccessFields, initialRules } from './AccessFields';
import {
  fetchIntegrationsIronWifiCaptivePortalConnect,
  fetchIronWifiCaptivePortalsGet,
  fetchIronWifiNetworksGet,
} from './requests';
import type { CaptivePortal } from './types';

interface Props {
  onDone: (iwCaptivePortal: CaptivePortal) => void;
  organizationId: string;
}

/**
 * Null alone stands for nothing picked, which is also how both ids start.
 */
const isChosen = (id: string | null) => id !== null;

/** Puts a portal before the location's Wi-Fi. */
export default function ModalSettingsIntegrationIronWifiCaptivePortalConnect({ onDone, organizationId }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const form = useForm({
    initial: { ...initialRules, id: null as string | null, iwNetworkId: null as string | null },
    rules: { iwNetworkId: isChosen, id: isChosen },
  });
  // Picking a network sets id back to null in the same change, because a portal was chosen from
  // the list of the network before. That also hides the access fields until a new portal is
  // picked.
  const { id, iwNetworkId } = form.values;
  const networks = useRequest(fetchIronWifiNetworksGet, { organizationId });
  // Without a network there is nothing to list portals for, so the arguments stay undefined. They
  // hold the network's id, so another network asks for another list.
  const portals = useRequest(fetchIronWifiCaptivePortalsGet, iwNetworkId ? { iwNetworkId, organizationId } : undefined);
  // The network's id only served to find the portal, so it is taken out here and not sent; the
  // rules go along with the portal's id. The order matters: a failed request throws before onDone
  // and close, so the modal stays open and nobody is told of a portal that wasn't connected.
  const connect = () =>
    form.submit(async ({ id: portalId, iwNetworkId: _, ...rules }) => {
      const iwCaptivePortal = { ...rules, id: portalId ?? '' };
      onDone(await fetchIntegrationsIronWifiCaptivePortalConnect({ iwCaptivePortal, organizationId }));
      await close();
    });
  // Fills the field's name into the error, so "Network" gives "Select a Network."
  const getError = (value: string) => intl.formatMessage({ defaultMessage: 'Select a {value}.' }, { value });
  return (
    <ModalBodyColumn>
      <ModalBodyScrollView>
        <SectionGroup
          footer={intl.formatMessage({
            defaultMessage: 'Network is what your users connect to. It is required to select a captive portal.',
          })}
        >
          <ListItemPick
            {...form.select('iwNetworkId')}
            isValidAndroid={form.isValid('iwNetworkId')}
            label="Network"
            list={networks}
            onChange={(picked) => form.change({ id: null, iwNetworkId: picked })}
            textErrorAndroid={getError('Network')}
          />
        </SectionGroup>
        {iwNetworkId && (
          <SectionGroup
            footer={intl.formatMessage({
              defaultMessage:
                'Captive Portal is required to authenticate users in your network. Users type their email and receive a confirmation code to log in.',
            })}
          >
            <ListItemPick
              {...form.select('id')}
              isValidAndroid={form.isValid('id')}
              label="Captive Portal"
              list={portals}
              textErrorAndroid={getError('Captive Portal')}
            />
          </SectionGroup>
        )}
        {id && <AccessFields form={form} />}
      </ModalBodyScrollView>
      <FooterSubmit form={form} label={intl.formatMessage({ defaultMessage: 'Connect' })} onTap={connect} />
    </ModalBodyColumn>
  );
}
