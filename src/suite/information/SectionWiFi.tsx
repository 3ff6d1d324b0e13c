import { useIntl } from 'react-intl';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { AppStateListenerNative } from '@/components/feedback/AppStateListenerNative';
import { share } from '@/components/feedback/share';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemShare } from '@/components/list-items/ListItemShare';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { isWifiAvailable } from '@/platform/wifi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchIntegrationsIronWifiNetworksSSIDsGet } from '@/suite/integrations/requests';
import { fetchOrganizationGet } from '@/suite/organizations/requests';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { isFilled, isStringTrimmedEmpty } from '@/utils/checks';
import { useWifi } from './useWifi';

/** The location's networks, for members of any location of its network. */
export function SectionWiFi({ organization }: { organization: Organization }) {
  const { id: organizationId, wifiSSID } = organization;
  const isMember = useAppSelector((state) => Boolean(getMembershipByOrganizationIdAndUserId(state, organizationId)));
  const { answer: names = [] } = useRequest(fetchIntegrationsIronWifiNetworksSSIDsGet, { organizationId });
  const otherNames = names.filter((name) => name !== wifiSSID);
  if (!isMember || (isStringTrimmedEmpty(wifiSSID) && !otherNames.length)) return null;
  return <Networks organization={organization} otherNames={otherNames} />;
}

function Networks({ organization, otherNames }: { organization: Organization; otherNames: readonly string[] }) {
  const intl = useIntl();
  const wifi = useWifi(organization);
  const dispatch = useAppDispatch();
  const { wifiPassword, wifiSSID } = organization;
  /** Without its password the device would take the network for an open one. */
  const fetchPassword = async () => {
    if (wifiPassword !== undefined) return wifiPassword;
    return (await dispatch(fetchOrganizationGet({ organizationId: organization.id }))).organization.wifiPassword;
  };
  return (
    <>
      <AppStateListenerNative onAppStateChange={wifi.look} />
      {wifiSSID && isFilled(wifiSSID) && (
        <SectionGroup header="Wi-Fi">
          <NetworkName hasRowBelow={isWifiAvailable || Boolean(wifiPassword)} name={wifiSSID} />
          {wifiPassword && (
            <ListItemShare
              iconLeftNameAndroid="vpn-key"
              isBorderBottom={isWifiAvailable}
              label={intl.formatMessage({ defaultMessage: 'Password' })}
              onIconTap={() => share({ text: wifiPassword })}
              value={wifiPassword}
            />
          )}
          <ConnectButton fetchPassword={fetchPassword} name={wifiSSID} wifi={wifi} />
        </SectionGroup>
      )}
      {otherNames.map((name) => (
        <SectionGroup key={name}>
          <NetworkName hasRowBelow={isWifiAvailable} name={name} />
          <ConnectButton name={name} wifi={wifi} />
        </SectionGroup>
      ))}
    </>
  );
}

function NetworkName({ hasRowBelow, name }: { hasRowBelow: boolean; name: string }) {
  const intl = useIntl();
  return (
    <ListItemLabelValue
      iconLeftNameAndroid="signal-wifi-4-bar"
      isBorderBottom={hasRowBelow}
      label={intl.formatMessage({
        id: 'suite-page-organization-information-main-wifi-ssid',
        defaultMessage: 'Network Name',
      })}
      value={name}
    />
  );
}

interface ConnectProps {
  /** Absent for networks that are open. */
  fetchPassword?: () => Promise<string | null | undefined>;
  name: string;
  wifi: ReturnType<typeof useWifi>;
}

function ConnectButton({ fetchPassword, name, wifi }: ConnectProps) {
  const intl = useIntl();
  if (!isWifiAvailable) return null;
  const isJoined = wifi.joinedName === name;
  return (
    <ButtonsRowColumn isPaddingLeftAndroid>
      <ButtonFullListItem
        isDisabled={isJoined}
        isLoading={wifi.isJoining}
        label={
          isJoined
            ? intl.formatMessage({
                id: 'suite-page-organization-information-main-wifi-connected',
                defaultMessage: 'Connected',
              })
            : intl.formatMessage({ defaultMessage: 'Connect' })
        }
        onTap={() => wifi.join(name, fetchPassword)}
      />
    </ButtonsRowColumn>
  );
}
