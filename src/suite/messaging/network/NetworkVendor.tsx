/*
 * Shows a messenger whose settings live on the network record itself rather than in a separate
 * account. NetworkSettings supplies the network, and Details then picks one of two views by the
 * connection status: a way to connect, or the current values with a way to edit. Both ways go
 * through the caller's onEdit, which gets the network and a title. Product admins get the buttons,
 * others a text in their place.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import { useSwitchText, ValueRows } from '@/suite/integrations/ValueRows';
import {
  AskToChange,
  AskToConnect,
  ButtonConnect,
  SectionAccountHeader,
  VendorBody,
} from '@/suite/integrations/VendorBody';
import { networkVendors } from '@/suite/integrations/vendors';
import { getIsProductAdmin } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { NetworkSettings } from '@/suite/product/NetworkSettings';

interface Props {
  children?: ReactNode;
  description: string;
  /** What the vendor calls the network by. */
  getCode: (network: Network) => string | null | undefined;
  getIsEnabled: (network: Network) => boolean | undefined;
  labelCode: string;
  /**
   * The title tells the two uses apart: "Connect Account" before there is a connection and "Edit
   * Account" after it.
   */
  onEdit: (network: Network, titleText: string) => void;
  vendor: 'intercom' | 'zendesk';
}

/** A messenger that is switched on in the network's own record. */
export function NetworkVendor({ description, vendor, ...details }: Props) {
  // Needed here as well as in Details, because the failure is shown only to those who can change
  // the settings.
  const canChange = useAppSelector(getIsProductAdmin);
  return (
    <NetworkSettings>
      {(network, failure) => (
        <VendorBody description={description} vendor={networkVendors[vendor]}>
          {canChange && failure}
          <Details {...details} network={network} vendor={vendor} />
        </VendorBody>
      )}
    </NetworkSettings>
  );
}

interface DetailsProps extends Omit<Props, 'description'> {
  network: Network;
}

function Details({ children, network, vendor, ...props }: DetailsProps) {
  const intl = useIntl();
  const canChange = useAppSelector(getIsProductAdmin);
  const getSwitchText = useSwitchText();
  const { name, statusField } = networkVendors[vendor];
  // The field to read differs by vendor, so its name comes from the vendor's entry. A network that
  // has no such field counts as not connected.
  const { [statusField]: status = 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED' } = network;
  if (status === 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED') {
    const connect = () => props.onEdit(network, intl.formatMessage({ defaultMessage: 'Connect Account' }));
    return canChange ? <ButtonConnect onTap={connect} /> : <AskToConnect />;
  }
  // This may be undefined for a connected vendor. The code row needs exactly true; otherwise the
  // row is false and only the switch row carries a value.
  const isEnabled = props.getIsEnabled(network);
  const edit = () => props.onEdit(network, intl.formatMessage({ defaultMessage: 'Edit Account' }));
  return (
    <>
      <SectionAccountHeader onEditTap={canChange ? edit : undefined} />
      <ValueRows
        rows={[
          { label: name, value: getSwitchText(isEnabled) },
          isEnabled === true && { label: props.labelCode, value: props.getCode(network) },
        ]}
      />
      {isEnabled && children}
      {!canChange && <AskToChange />}
    </>
  );
}
