import { ModalBodyScrollView } from '../../components/bodies/ModalBodyScrollView';
import { saveButton } from '../../components/nav-bars/bar-buttons';
import { NavBarForModals } from '../../components/nav-bars/NavBarForPages';
import { PaymentSwitches, usePaymentsForm } from './gateways/GatewayForms';
import { type StripeAccount, StripeOwner } from './gateways/StripeOwner';
import type { UpdateProps } from './types';
import { useAccountChange } from './useAccountChange';

export default function ModalSettingsIntegrationStripeUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<StripeAccount>) {
  const form = usePaymentsForm(account);
  const { update } = useAccountChange('stripe', { organizationId }, onDone);
  const save = () => form.submit(({ refundEnabled: _, ...payments }) => update({ account: payments }));
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_INTEGRATION_STRIPE_UPDATE_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyScrollView>
        <StripeOwner account={account} />
        <PaymentSwitches form={form} vendor="stripe" />
      </ModalBodyScrollView>
    </>
  );
}
