/*
 * Holds the state of one order and takes it from the tap to its end. The form's values go to
 * useCheckout, which is given the ways to create the order, to see whether it is paid and to find
 * what was charged. Since creating doesn't tell which order was made, the last two fetch the
 * person's orders and look at the newest. For gateway payments the ids of earlier orders are noted
 * before creating, and fetchIsPaid relies on that.
 */
import { useRef, useState } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { getErrorWithFields } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getCharged, getSumToPay, isMadeSince } from '@/suite/payments/charged';
import { paymentTypeIsGateway } from '@/suite/payments/payment-types';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { getUserRef } from '@/suite/people/selectors';
import { parseDateToTimestamp } from '@/utils/dates';
import { getPaid } from '../payment-texts';
import { fetchServiceApplicationCreate, fetchServiceApplicationsGet } from '../requests';
import type { Service, ServiceApplication } from '../types';
import { getPriceCredits } from './prices';

interface Options {
  organizationId: string;
  service: Service;
  serviceOptionId: string | undefined;
}

/**
 * Stands for orders without a payment step. It has no paymentMethodId, so none is sent.
 */
const free: PaymentOption = { id: 'free', type: 'PAYMENT_TYPE_FREE' };

const orderedTexts = defineMessages({
  withEmail: { defaultMessage: 'The order is successful. The confirmation email is on its way.' },
  withoutEmail: { defaultMessage: 'The order is successful.' },
});

export const getOrderedText = ({ confirmationEmailEnabled }: Service) =>
  confirmationEmailEnabled ? orderedTexts.withEmail : orderedTexts.withoutEmail;

interface Values {
  comment: string;
  paymentMethod: PaymentOption | undefined;
  quantity: number;
}

/**
 * An empty list gives undefined. When two dates are equal, the one that comes earlier in the list
 * stays.
 */
const getNewest = (orders: readonly ServiceApplication[]) =>
  orders.reduce<ServiceApplication | undefined>(
    (newest, order) =>
      newest && parseDateToTimestamp(newest.createDate) >= parseDateToTimestamp(order.createDate) ? newest : order,
    undefined,
  );

/** A new order: its form, and the roads from the tap to the end. */
export function useOrder({ organizationId, service, serviceOptionId }: Options) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const userRef = useAppSelector(getUserRef);
  const organization = useOrganization(organizationId);
  const [isPlaced, setIsPlaced] = useState(false);
  const isBought = service.applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE';
  // A purchase starts without a method, which keeps the button blocked until one is set. Other
  // orders start with the free one and can be sent at once.
  const form = useForm<Values>({ initial: { comment: '', paymentMethod: isBought ? undefined : free, quantity: 1 } });

  // Asks for the orders afresh on each call, as an older list could miss the one just made.
  const fetchOrders = async () =>
    (await fetchServiceApplicationsGet({ organizationRef: organizationId, userRef })).serviceApplications;
  // The service doesn't say which order it has made: it is the person's newest, unless that was there before. Not only
  // the newest is remembered, as the service deletes orders that nobody pays.
  const formerIds = useRef<ReadonlySet<string>>(new Set());
  // With a and b noted before, a newest order c is the new one and its status counts. If b is
  // still the newest, the new order can't be found, and this throws a 404 error, so that "not
  // there" isn't mistaken for "not paid".
  const fetchIsPaid = async () => {
    const newest = getNewest(await fetchOrders());
    if (!newest || formerIds.current.has(newest.id)) throw getErrorWithFields(null, 404);
    return newest.transaction?.status === 'APPROVED';
  };

  const create = async ({ comment, quantity }: Values, { paymentMethodId, type }: PaymentOption) => {
    // Has to finish before the order is created. Taken afterwards, the set would contain the new
    // order, and fetchIsPaid would reject it as an old one.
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

  const { paymentMethod, quantity } = form.values;
  const option = service.options.find(({ id }) => id === serviceOptionId);
  const checkout = useCheckout(form, {
    create,
    // Gives undefined when there is no order, or when the newest can't be tied to this try. If the
    // payment is known to have gone through, the date isn't checked.
    fetchCharged: async ({ isPaid }, sentDate) => {
      const order = getNewest(await fetchOrders());
      // One of an earlier try, whose answer got lost, is older.
      return order && (isPaid || isMadeSince(order.createDate, sentDate)) ? getCharged(getPaid(order)) : undefined;
    },
    fetchIsPaid,
    // Covers orders that end without the "paid" state; the returned flag joins the two.
    onBought: () => {
      setIsPlaced(true);
      return undefined;
    },
    sumToPay: getSumToPay(
      paymentMethod,
      { credits: getPriceCredits(option, quantity), money: (option?.moneyPriceDiscounted ?? 0) * quantity },
      organization,
    ),
    textBought: intl.formatMessage(getOrderedText(service)),
  });
  // The checkout's own fields are passed on, so callers deal with this hook alone.
  return { ...checkout, form, isBought, isPlaced: isPlaced || checkout.payment.state === 'paid' };
}

export type OrderForm = ReturnType<typeof useOrder>['form'];
