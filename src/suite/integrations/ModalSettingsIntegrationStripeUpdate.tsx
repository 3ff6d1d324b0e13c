/*
 * Edits which services members can pay for through a connected Stripe account. The form starts
 * from the flags that getPayments reads off the account, PaymentSwitches draws them under the
 * owner's name and email, and saving sends the edit through useAccountChange.
 */
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { PaymentSwitches } from './gateways/GatewayForms';
import { getPayments } from './gateways/payments';
import { type StripeAccount, StripeOwner } from './gateways/StripeOwner';
import type { UpdateProps } from './types';
import { useAccountChange } from './useAccountChange';

export default function ModalSettingsIntegrationStripeUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<StripeAccount>) {
  // Refunds can't be set here, as getPayments leaves refundEnabled out.
  const form = useForm({ initial: getPayments(account), record: account });
  const { update } = useAccountChange('stripe', { organizationId }, onDone);
  const save = () => form.submit((_, edit) => update(edit, (fields) => ({ account: fields })));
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
