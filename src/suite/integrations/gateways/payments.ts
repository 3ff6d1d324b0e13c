/*
 * Keeps the list of payment flags and two ways to read them from an account: getPayments gives
 * booleans for a form, and usePaymentRows gives texts for a page.
 */
import { defineMessage, useIntl } from 'react-intl';
import { useSwitchText, type ValueRow } from '../ValueRows';
import type { GatewayAccount } from './gateways';

/** What members can pay for, in the order in which it is shown. */
export const payments = [
  ['roomBookingEnabled', defineMessage({ defaultMessage: 'Room Booking' })],
  ['deskBookingEnabled', defineMessage({ defaultMessage: 'Desk Booking' })],
  ['eventEnabled', defineMessage({ defaultMessage: 'Events' })],
  ['serviceEnabled', defineMessage({ defaultMessage: 'Shop' })],
  ['creditsEnabled', defineMessage({ defaultMessage: 'Credits' })],
  ['chargeCardEnabled', defineMessage({ defaultMessage: 'Bills' })],
] as const;

/**
 * An account with only eventEnabled set to true gives true for that and false for the other five.
 * A new flag must be added both here and in payments, as PaymentSwitches toggles the form by the
 * keys in payments.
 */
export const getPayments = (account: GatewayAccount) => ({
  chargeCardEnabled: account.chargeCardEnabled === true,
  creditsEnabled: account.creditsEnabled === true,
  deskBookingEnabled: account.deskBookingEnabled === true,
  eventEnabled: account.eventEnabled === true,
  roomBookingEnabled: account.roomBookingEnabled === true,
  serviceEnabled: account.serviceEnabled === true,
});

export type Payments = ReturnType<typeof getPayments>;

/** What members pay for through the account, where it can only be read. */
export function usePaymentRows(account: GatewayAccount, hasRefunds = false): ValueRow[] {
  const intl = useIntl();
  const getSwitchText = useSwitchText();
  const rows = payments.map(([key, label]) => ({
    label: intl.formatMessage(label),
    value: getSwitchText(account[key]),
  }));
  const refunds = {
    label: intl.formatMessage({ defaultMessage: 'Refunds' }),
    value: getSwitchText(account.refundEnabled),
  };
  // Refunds come last, and are left out unless the caller asks for them.
  return hasRefunds ? [...rows, refunds] : rows;
}
