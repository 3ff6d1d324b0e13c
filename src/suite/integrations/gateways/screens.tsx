/*
 * Gives each gateway that is connected by keys a page, a connect modal and an update modal under
 * names of their own. Each is a thin wrapper that passes its props on and fixes the vendor key, by
 * which the shared components find the rest.
 */
import type { ComponentProps } from 'react';
import { GatewayConnect, GatewayUpdate } from './GatewayForms';
import { GatewayPage } from './GatewayPage';

/**
 * vendor is taken out of the props because each wrapper sets it, and does so after the spread, so
 * that nothing passed in can replace it.
 */
type PageProps = Omit<ComponentProps<typeof GatewayPage>, 'vendor'>;
type ConnectProps = Omit<ComponentProps<typeof GatewayConnect>, 'vendor'>;
type UpdateProps = Omit<ComponentProps<typeof GatewayUpdate>, 'vendor'>;

// The gateways that are connected by keys differ by their texts alone.

export const PageOrganizationSettingsIntegrationsFlow = (props: PageProps) => <GatewayPage {...props} vendor="flow" />;
export const PageOrganizationSettingsIntegrationsKakaoPay = (props: PageProps) => (
  <GatewayPage {...props} vendor="kakaopay" />
);
export const PageOrganizationSettingsIntegrationsPayBox = (props: PageProps) => (
  <GatewayPage {...props} vendor="paybox" />
);
export const PageOrganizationSettingsIntegrationsWayForPay = (props: PageProps) => (
  <GatewayPage {...props} vendor="wayforpay" />
);

/**
 * GatewayPage puts the modals' names together from modalNames, so renaming one means changing both
 * places.
 */
export const ModalSettingsIntegrationFlowConnect = (props: ConnectProps) => <GatewayConnect {...props} vendor="flow" />;
export const ModalSettingsIntegrationKakaoPayConnect = (props: ConnectProps) => (
  <GatewayConnect {...props} vendor="kakaopay" />
);
export const ModalSettingsIntegrationPayBoxConnect = (props: ConnectProps) => (
  <GatewayConnect {...props} vendor="paybox" />
);
export const ModalSettingsIntegrationWayForPayConnect = (props: ConnectProps) => (
  <GatewayConnect {...props} vendor="wayforpay" />
);

export const ModalSettingsIntegrationFlowUpdate = (props: UpdateProps) => <GatewayUpdate {...props} vendor="flow" />;
/**
 * The one update modal with a refund switch, as only the kakaopay entry has hasRefunds.
 */
export const ModalSettingsIntegrationKakaoPayUpdate = (props: UpdateProps) => (
  <GatewayUpdate {...props} vendor="kakaopay" />
);
export const ModalSettingsIntegrationPayBoxUpdate = (props: UpdateProps) => (
  <GatewayUpdate {...props} vendor="paybox" />
);
export const ModalSettingsIntegrationWayForPayUpdate = (props: UpdateProps) => (
  <GatewayUpdate {...props} vendor="wayforpay" />
);
