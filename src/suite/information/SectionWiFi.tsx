/*
 * Lists the Wi-Fi networks of a location and lets members join them from the device. `SectionWiFi`
 * gathers the names and decides whether there is anything to show; `Networks` draws the location's
 * own network first and then a group for each other name. The connect buttons share one `wifi`
 * object from `useWifi`, so they agree on which network is joined. Its `look` is called on changes
 * of the app's state, because the phone may have switched networks meanwhile.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { AppStateListenerNative } from '@/components/feedback/AppStateListenerNative';
import { share } from '@/components/feedback/share';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemShare } from '@/components/list-items/ListItemShare';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { isWifiAvailable } from '@/platform/wifi';
import { isAnswerLost } from '@/store/errors';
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
  const request = useRequest(fetchIntegrationsIronWifiNetworksSSIDsGet, { organizationId });
  // Empty until there is an answer. The location's own network is left out because it has a group
  // of its own: with 'Old Brewery' as `wifiSSID`, an answer of 'Old Brewery' and 'Guests' leaves
  // 'Guests'.
  const otherNames = (request.answer ?? []).filter((name) => name !== wifiSSID);
  // A location without an account for more networks is refused, and lacks none.
  const isIncomplete = request.error !== undefined && isAnswerLost(request.error);
  // A member sees the section if there is an own network, another name, or a lost answer that may
  // have held names. The hooks have to stay above this return, since React needs them to run in
  // the same order at every render.
  if (!isMember || (isStringTrimmedEmpty(wifiSSID) && !otherNames.length && !isIncomplete)) return null;
  return (
    <Networks
      failure={isIncomplete && <ListFailure request={request} />}
      organization={organization}
      otherNames={otherNames}
    />
  );
}

interface NetworksProps {
  /** Says that there may be other networks. */
  failure: ReactNode;
  organization: Organization;
  otherNames: readonly string[];
}

function Networks({ failure, organization, otherNames }: NetworksProps) {
  const intl = useIntl();
  const wifi = useWifi(organization);
  const dispatch = useAppDispatch();
  const { wifiPassword, wifiSSID } = organization;
  // Undefined leaves out the name, password and button of the own network together. The group can
  // still appear for `failure` alone.
  const ownName = wifiSSID && isFilled(wifiSSID) ? wifiSSID : undefined;
  /** Without its password the device would take the network for an open one. */
  const fetchPassword = async () => {
    // A password of null is an answer too and is returned at once; only undefined, which means not
    // known, leads to a request.
    if (wifiPassword !== undefined) return wifiPassword;
    // Reads the password from the answer, as `organization` in this closure still has the old
    // props after the dispatch.
    return (await dispatch(fetchOrganizationGet({ organizationId: organization.id }))).organization.wifiPassword;
  };
  return (
    <>
      <AppStateListenerNative onAppStateChange={wifi.look} />
      {(ownName || failure) && (
        <SectionGroup header="Wi-Fi">
          {ownName && (
            <>
              <NetworkName hasRowBelow={isWifiAvailable || Boolean(wifiPassword)} name={ownName} />
              {wifiPassword && (
                <ListItemShare
                  iconLeftNameAndroid="vpn-key"
                  isBorderBottom={isWifiAvailable}
                  label={intl.formatMessage({ defaultMessage: 'Password' })}
                  onIconTap={() => share({ text: wifiPassword })}
                  value={wifiPassword}
                />
              )}
              <ConnectButton fetchPassword={fetchPassword} name={ownName} wifi={wifi} />
            </>
          )}
          {failure}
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

/**
 * The caller knows what follows the name: a password or a connect button for the own network, only
 * the button for others. Where the device can't join networks and there is no password, the name
 * is the last row and gets no border.
 */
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
  // Callers rely on the same `isWifiAvailable` for their borders, so a change of this condition
  // has to be made there too.
  if (!isWifiAvailable) return null;
  // Only the button whose name matches the joined network is disabled and says Connected.
  // `wifi.isJoining` isn't tied to a name, so while one network is being joined the other buttons
  // show as loading too.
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
