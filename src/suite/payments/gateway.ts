import { Platform } from 'react-native';
import type { Organization } from '@/suite/organizations/types';
import { paymentTypeIsGateway } from './payment-types';
import type { PaymentType } from './types';

interface GatewayPayment {
  locale: string;
  paymentType: PaymentType | null | undefined;
  paymentsRequestId: string | null | undefined;
  /** The gateway's page. */
  paymentUrl: string | null | undefined;
}

/** Where one payment is made; nothing when there is nothing to pay at a gateway. */
export function getPaymentUrlByPaymentMethodType({
  locale,
  paymentsRequestId,
  paymentType,
  paymentUrl,
}: GatewayPayment): string | undefined {
  if (!paymentTypeIsGateway(paymentType) || !paymentsRequestId || !paymentUrl) return undefined;
  const url = `${paymentUrl}?paymentsRequestId=${paymentsRequestId}&locale=${locale}`;
  return paymentType === 'PAYMENT_TYPE_KAKAOPAY' ? `${url}&platform=${Platform.OS}` : url;
}

/** Whether cards and bank accounts can be saved at a location at all. */
export const isPaymentMethodsAvailable = (
  organization: Pick<Organization, 'stripeConnectionStatus' | 'wayforpayConnectionStatus'> | undefined,
) =>
  [organization?.stripeConnectionStatus, organization?.wayforpayConnectionStatus].includes(
    'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  );

/** Where a new card is entered, or one that is still pending is verified. */
export const getPaymentMethodSetupUrl = (locale: string, paymentMethodSetupId: string, setupUrl: string) =>
  `${setupUrl}?paymentMethodSetupId=${paymentMethodSetupId}&locale=${locale}`;
