/*
 * Shows one connected captive portal and lets the user change its access rules or disconnect it.
 * The form starts from the rules copied out of the portal passed in, and saving hands the saved
 * record to `onDone`, while disconnecting hands the portal's id to `onDisconnected`. Both paths
 * report to the caller first and close the modal afterwards, and they share one busy flag.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { ValueRows } from '@/suite/integrations/ValueRows';
import { AccessFields } from './AccessFields';
import {
  fetchIntegrationsIronWifiCaptivePortalDisconnect,
  fetchIntegrationsIronWifiCaptivePortalUpdate,
} from './requests';
import type { AccessRules, CaptivePortal } from './types';

interface Props {
  iwCaptivePortal: CaptivePortal;
  onDisconnected: (iwCaptivePortalId: string) => void;
  onDone: (iwCaptivePortal: CaptivePortal) => void;
  organizationId: string;
}

/**
 * Picks the rule fields one by one, so that `id`, `name`, `nasname` and `isUsed` stay out of the
 * form's values. A rule added to `AccessRules` has to be listed here too, which the return type
 * enforces.
 */
const getRules = (portal: CaptivePortal): AccessRules => ({
  accessPeriod: portal.accessPeriod,
  accessType: portal.accessType,
  deskBookingAccess: portal.deskBookingAccess,
  eventUserAccess: portal.eventUserAccess,
  planAccess: portal.planAccess,
  roomBookingAccess: portal.roomBookingAccess,
  visitAccess: portal.visitAccess,
});

export default function ModalSettingsIntegrationIronWifiCaptivePortalUpdate(props: Props) {
  const { iwCaptivePortal, onDisconnected, onDone, organizationId } = props;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { close } = useScreen();
  const form = useForm({ initial: getRules(iwCaptivePortal) });
  // The form's values go unused, because the request takes the form's `edit` and the portal's id
  // instead.
  const save = () =>
    form.submit(async (_, edit) => {
      const { id: iwCaptivePortalId } = iwCaptivePortal;
      const change = fetchIntegrationsIronWifiCaptivePortalUpdate({ edit, iwCaptivePortalId, organizationId });
      // If the request rejects, neither `onDone` nor `close` is reached, so the caller's list
      // stays as it was and the modal isn't closed from here.
      onDone((await dispatch(change)).saved);
      await close();
    });
  const disconnection = useAction(async () => {
    await fetchIntegrationsIronWifiCaptivePortalDisconnect({ iwCaptivePortalId: iwCaptivePortal.id });
    onDisconnected(iwCaptivePortal.id);
    await close();
  });
  const name = { integration: 'Captive Portal' };
  // Both texts fill the same placeholder, so the title reads "Disconnect Captive Portal" in
  // English. `confirm` gets this question along with `disconnection.run`.
  const question = {
    text: intl.formatMessage({ defaultMessage: 'Are you sure you want to disconnect {integration}?' }, name),
    title: intl.formatMessage({ defaultMessage: 'Disconnect {integration}' }, name),
  };
  // Either action blocks both controls, so a save can't be started during a disconnection, nor the
  // other way round.
  const isBusy = form.isBusy || disconnection.isRunning;
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_INTEGRATION_IRONWIFI_CAPTIVE_PORTAL_UPDATE_SAVE', save, !isBusy)]}
      />
      <ModalBodyScrollView>
        <ValueRows
          rows={[
            { label: 'Name', value: iwCaptivePortal.name },
            { label: 'Network', value: iwCaptivePortal.nasname },
          ]}
        />
        <AccessFields form={form} />
        <SectionDelete
          isDisabled={isBusy}
          label={intl.formatMessage({ defaultMessage: 'Disconnect Captive Portal' })}
          onTap={() => confirm(question, disconnection.run)}
        />
      </ModalBodyScrollView>
    </>
  );
}
