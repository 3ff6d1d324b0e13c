/*
 * Shows the main menu of the network's settings: pages, integrations and, for those with edit
 * permission, deletion of the network. `NetworkSettings` supplies the record, and `Menu` derives
 * from its `deleteDate` and the permission whether deletion is offered or reported as under way.
 * The sections below it are independent and read what else they need from the store. Taps lead to
 * other pages, to the website or, after a confirmation, to the delete request.
 */
import { defineMessage, useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonExternal } from '@/components/buttons/ButtonExternal';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { ButtonExternalWrapper } from '@/components/buttons/ButtonsRowColumn';
import { alertSuccess } from '@/components/feedback/alerts';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { menuButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { ButtonFullIntegration } from '@/suite/integrations/ButtonFullIntegration';
import { networkVendors } from '@/suite/integrations/vendors';
import { fetchNetworkDelete } from '@/suite/organizations/requests';
import { getIsProductEditor, getNetworkId } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { websiteUrl } from '@/utils/environment';
import { NetworkSettings } from './NetworkSettings';

/**
 * Declared outside the components because the menu button takes the message itself, while the
 * question formats it into a title. Both thus keep the same wording.
 */
const deleteNetwork = defineMessage({ defaultMessage: 'Delete Network' });

/** Where a network runs its own app. */
export default function PageProductSettingsMain() {
  return <NetworkSettings>{(network) => <Menu network={network} />}</NetworkSettings>;
}

function Menu({ network }: { network: Network }) {
  const intl = useIntl();
  // The comparison with `true` makes an unset permission count as none and gives `isVisible` the
  // boolean it needs.
  const hasEditPermission = useAppSelector(
    ({ settingsReducers }) => settingsReducers.hasProductSettingsEditPermission === true,
  );
  // A network with a `deleteDate` still has its record and its menu. For an editor the date swaps
  // the delete button for the warning, so the two never show together.
  const isBeingDeleted = Boolean(network.deleteDate);
  // `DeleteButton` is rendered even when it has nothing to offer, as it also draws the page's
  // navigation bar. Rendering it conditionally would take the bar away too.
  return (
    <>
      <DeleteButton isVisible={hasEditPermission && !isBeingDeleted} network={network} />
      <PageBodySafeAreaScrollView>
        {hasEditPermission && isBeingDeleted && (
          <SectionGroup
            footerWarning={intl.formatMessage({ defaultMessage: 'This network is in the process of deletion.' })}
          />
        )}
        <SectionPages />
        <SectionIntegrations network={network} />
        {websiteUrl && <MoreIntegrations address={`${websiteUrl}/integrations/`} />}
      </PageBodySafeAreaScrollView>
    </>
  );
}

function DeleteButton({ isVisible, network }: { isVisible: boolean; network: Network }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  // The message follows the awaited dispatch, so a rejected request doesn't report a deletion.
  const remove = useAction(async () => {
    await dispatch(fetchNetworkDelete({ networkId: network.id }));
    alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Network deleted.' }) });
  });
  const question = {
    text: intl.formatMessage({
      defaultMessage: 'Are you sure you want to delete this network? This action is irreversible.',
    }),
    title: intl.formatMessage(deleteNetwork),
  };
  // The tap merely asks the question. `remove.run` is handed over uncalled, for the confirmation
  // to start.
  return (
    <NavBarForPages
      rightButtons={
        isVisible && [
          menuButton('NAVBAR_BUTTON_PRODUCT_MAIN_DELETE', deleteNetwork, () => confirm(question, remove.run)),
        ]
      }
    />
  );
}

function SectionPages() {
  const intl = useIntl();
  const { openPage } = useScreen();
  const isEditor = useAppSelector(getIsProductEditor);
  // `as const` keeps the page names as literals instead of widening them to `string`, so a
  // misspelt page can be caught where `getHref` and `openPage` take it.
  const pages = [
    ['PageProductSettingsGeneral', 'settings', intl.formatMessage({ defaultMessage: 'General' })],
    ['PageProductSettingsWorkspaces', 'location-on', intl.formatMessage({ defaultMessage: 'Locations' })],
    ['PageProductSettingsAppearance', 'palette', intl.formatMessage({ defaultMessage: 'Appearance' })],
    ['PageProductSettingsMobileApps', 'phone-android', intl.formatMessage({ defaultMessage: 'Mobile Apps' })],
    ['PageProductSettingsAPI', 'vpn-key', intl.formatMessage({ defaultMessage: 'API Credentials' })],
  ] as const;
  // Filtering comes before drawing because the border test needs the final count. An editor gets 5
  // rows with borders under indexes 0 to 3; others get 4 rows with borders under 0 to 2, so the
  // last row has none either way.
  const shown = pages.filter(([page]) => isEditor || page !== 'PageProductSettingsAPI');
  return (
    <SectionGroup>
      {shown.map(([page, icon, label], index) => (
        <ButtonFull
          href={getHref(page)}
          iconLeftNameAndroid={icon}
          isBorderBottom={index < shown.length - 1}
          isSmallAndroid
          key={page}
          label={label}
          onTap={() => openPage(page)}
        />
      ))}
    </SectionGroup>
  );
}

function SectionIntegrations({ network }: { network: Network }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // Each vendor names the field of the network that holds its status, so a further entry in
  // `networkVendors` gets its row here without a change. Names serve as keys and must differ.
  const vendors = Object.values(networkVendors);
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Integrations' })}>
      {vendors.map(({ Icon, name, page, statusField }, index) => (
        <ButtonFullIntegration
          connectionStatus={network[statusField]}
          href={getHref(page)}
          Icon={Icon}
          isBorderBottom={index < vendors.length - 1}
          key={name}
          label={name}
          onTap={() => openPage(page)}
        />
      ))}
    </SectionGroup>
  );
}

function MoreIntegrations({ address }: { address: string }) {
  const intl = useIntl();
  const networkId = useAppSelector(getNetworkId);
  const track = useTrackEvent();
  // The event is sent before the website opens, and the promise of the opening is returned to the
  // button.
  const open = () => {
    track('AMPLITUDE_EVENT_PRODUCT_SETTINGS_INTEGRATIONS_MORE_OPEN_TAP', { networkId });
    return openURLEmbedded(address);
  };
  return (
    <SectionGroup>
      <ButtonExternalWrapper>
        <ButtonExternal label={intl.formatMessage({ defaultMessage: 'More Integrations' })} onTap={open} />
      </ButtonExternalWrapper>
    </SectionGroup>
  );
}
