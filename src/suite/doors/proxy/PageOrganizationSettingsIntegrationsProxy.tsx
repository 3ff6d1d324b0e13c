/*
 * Shows a location's Proxy account as rows of labels and values, and opens the modals that connect
 * or edit it. `useLocationIntegration` gives the integration to `IntegrationPage`, which calls the
 * function child with the account's fields.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { useSwitchText, ValueRows } from '@/suite/integrations/ValueRows';
import type { ProxyAccount } from './types';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsProxy'>;

/** Doors that members open with their phones. */
export default function PageOrganizationSettingsIntegrationsProxy({ organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const getSwitchText = useSwitchText();
  // `IntegrationPage` makes `onDone`, and both openers pass it to their modal untouched, which
  // lets the modal report back to the page. Editing hands over the whole account, because that
  // form starts from its ids and names; connecting needs no more than the location.
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'Proxy is a secure, private, and contactless access control system. You can give access to new members instantly, the moment they are added to your Community.',
      })}
      integration={useLocationIntegration<ProxyAccount>('proxy', organizationId)}
      onConnect={(onDone) => openModal('ModalSettingsIntegrationProxyConnect', { onDone, organizationId })}
      onEdit={(account, onDone) =>
        openModal('ModalSettingsIntegrationProxyUpdate', { account, onDone, organizationId })
      }
    >
      {({ groupName, isEnabled, orgName, siteName }) => (
        <ValueRows
          rows={[
            { label: 'Proxy', value: getSwitchText(isEnabled) },
            { label: 'Organization', value: orgName },
            { label: 'Site', value: siteName },
            { label: 'Group', value: groupName },
          ]}
        />
      )}
    </IntegrationPage>
  );
}
