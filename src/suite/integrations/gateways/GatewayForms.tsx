/*
 * Connects and edits payment gateways, with the vendor key choosing the fields, the texts and the
 * save button's id. GatewayConnect hands the gateway's fields to the shared ConnectForm.
 * GatewayUpdate holds the switches in a form, and saving passes the edit to useAccountChange.
 * PaymentSwitches draws the switches for both this form and the Stripe one, so a change to it
 * shows in both.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { ConnectForm } from '../ConnectForm';
import type { ConnectProps, UpdateProps } from '../types';
import { useAccountChange } from '../useAccountChange';
import { locationVendors } from '../vendors';
import { type GatewayAccount, type GatewayKey, gateways } from './gateways';
import { getPayments, type Payments, payments } from './payments';

interface OfGateway {
  vendor: GatewayKey;
}

export function GatewayConnect({ onDone, organizationId, vendor }: ConnectProps<GatewayAccount> & OfGateway) {
  return <ConnectForm fields={gateways[vendor].fields} onDone={onDone} scope={{ organizationId }} vendor={vendor} />;
}

export function GatewayUpdate({ account, onDone, organizationId, vendor }: UpdateProps<GatewayAccount> & OfGateway) {
  const intl = useIntl();
  // refundEnabled is in the form of every gateway, though its switch is drawn only where the
  // gateway has hasRefunds. Comparing with true turns a missing flag into false.
  const form = useForm({ initial: { ...getPayments(account), refundEnabled: account.refundEnabled === true } });
  const { update } = useAccountChange(vendor, { organizationId }, onDone);
  // The second argument, changed, becomes the account here, where the Stripe modal takes the
  // first.
  const save = () => form.submit((_, edit) => update(edit, (_fields, changed) => ({ account: changed })));
  // For kakaopay this gives NAVBAR_BUTTON_INTEGRATION_KAKAOPAY_UPDATE_SAVE.
  const buttonId = `NAVBAR_BUTTON_INTEGRATION_${vendor.toUpperCase()}_UPDATE_SAVE`;
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(buttonId, save, form.canSubmit)]} />
      <ModalBodyScrollView>
        <PaymentSwitches form={form} vendor={vendor} />
        {'hasRefunds' in gateways[vendor] && (
          <SectionGroupSwitch
            {...form.toggle('refundEnabled')}
            label={intl.formatMessage({ defaultMessage: 'Refunds' })}
            textHelper={intl.formatMessage({
              defaultMessage: 'Enable automatic refunds for canceled bookings and tickets.',
            })}
          />
        )}
      </ModalBodyScrollView>
    </>
  );
}

interface SwitchesProps {
  /**
   * Only toggle is asked for, so that a form with more values than Payments, such as the one with
   * refundEnabled, can be passed too.
   */
  form: Pick<ReturnType<typeof useForm<Payments>>, 'toggle'>;
  vendor: GatewayKey | 'stripe';
}

/** What members may pay for through the account. */
export function PaymentSwitches({ form, vendor }: SwitchesProps) {
  const intl = useIntl();
  const footer = intl.formatMessage(
    { defaultMessage: 'Members will be able to pay via {integration} for selected services.' },
    { integration: locationVendors[vendor].name },
  );
  // payments has six entries, so the border is drawn for indexes 0 to 4 and left out for the last,
  // 5.
  return (
    <SectionGroup footer={footer} header={intl.formatMessage({ defaultMessage: 'Payments' })}>
      {payments.map(([key, label], index) => (
        <ListItemSwitch
          {...form.toggle(key)}
          isBorderBottom={index < payments.length - 1}
          key={key}
          label={intl.formatMessage(label)}
        />
      ))}
    </SectionGroup>
  );
}
