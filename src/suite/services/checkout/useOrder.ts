import { useRef, useState } from 'react';
import { useForm } from '../../../components/helpers/useForm';
import { triggerHapticFeedback } from '../../../platform/haptics';
import { useAppDispatch, useAppSelector } from '../../../store/store';
import { parseDateToTimestamp } from '../../../utils/dates';
import { paymentTypeIsGateway } from '../../payments/payment-types';
import type { PaymentOption } from '../../payments/types';
import { useCheckout } from '../../payments/useCheckout';
import { getUserRef } from '../../people/selectors';
import { fetchServiceApplicationCreate, fetchServiceApplicationsGet } from '../requests';
import type { Service, ServiceApplication } from '../types';

interface Options {
  organizationId: string;
  service: Service;
  serviceOptionId: string | undefined;
}

const free: PaymentOption = { id: 'free', type: 'PAYMENT_TYPE_FREE' };

interface Values {
  comment: string;
  paymentMethod: PaymentOption | undefined;
  quantity: number;
}

const getNewest = (orders: readonly ServiceApplication[]) =>
  orders.reduce<ServiceApplication | undefined>(
    (newest, order) =>
      newest && parseDateToTimestamp(newest.createDate) >= parseDateToTimestamp(order.createDate) ? newest : order,
    undefined,
  );

/** A new order: its form, and the roads from the tap to the end. */
export function useOrder({ organizationId, service, serviceOptionId }: Options) {
  const dispatch = useAppDispatch();
  const userRef = useAppSelector(getUserRef);
  const [isPlaced, setIsPlaced] = useState(false);
  const isBought = service.applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE';
  const form = useForm<Values>({ initial: { comment: '', paymentMethod: isBought ? undefined : free, quantity: 1 } });

  const fetchOrders = async () =>
    (await fetchServiceApplicationsGet({ organizationRef: organizationId, userRef })).serviceApplications;
  // The service doesn't say which order it has made: it is the person's newest, unless that was there before. Not only
  // the newest is remembered, as the service deletes orders that nobody pays.
  const formerIds = useRef<ReadonlySet<string>>(new Set());
  const fetchIsPaidInWindow = async () => {
    const newest = getNewest(await fetchOrders());
    return newest !== undefined && !formerIds.current.has(newest.id) && newest.transaction?.status === 'APPROVED';
  };

  const create = async ({ comment, quantity }: Values, { paymentMethodId, type }: PaymentOption) => {
    if (paymentTypeIsGateway(type)) formerIds.current = new Set((await fetchOrders()).map(({ id }) => id));
    return dispatch(
      fetchServiceApplicationCreate({
        paymentMethodId,
        serviceApplication: {
          comment,
          organizationRef: organizationId,
          paymentType: type,
          quantity,
          serviceOptionRef: serviceOptionId ?? null,
          serviceRef: service.id,
        },
      }),
    );
  };

  const checkout = useCheckout(form, {
    create,
    fetchIsPaid: async ({ paymentRequest }) => !paymentRequest || fetchIsPaidInWindow(),
    onBought: () => {
      triggerHapticFeedback('notificationSuccess');
      setIsPlaced(true);
    },
  });
  return { ...checkout, form, isBought, isPlaced: isPlaced || checkout.payment.state === 'paid' };
}

export type OrderForm = ReturnType<typeof useOrder>['form'];
