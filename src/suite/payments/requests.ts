import { v1 as createId } from 'uuid';
import { plain } from '@/store/request';
import { paymentTypeIsExternal, paymentTypeIsOffered } from './payment-types';
import type { PaymentOption, PaymentOptions, Price } from './types';

/** What is about to be paid, and for whom, as far as the service needs to know. */
interface Purchase {
  billRef?: string;
  companyRef?: string;
  creditOptionRef?: string;
  deskRef?: string;
  eventRef?: string;
  membershipRef?: string;
  organizationRef?: string;
  roomRef?: string;
  serviceOptionRef?: string;
  userRef?: string;
}

interface Answer {
  paymentMethods: Omit<PaymentOption, 'id'>[];
  price?: Price | null;
}

/** The ways in which it can be paid, and its price for that person. */
export const fetchPaymentOptionsGet = plain({
  path: '/payments/v1.1/methods',
  list: 'paymentMethods',
  query: (purchase: Purchase) => ({ ...purchase }),
  answer: ({ paymentMethods, price }: Answer, { deskRef, roomRef }): PaymentOptions => ({
    paymentMethods: paymentMethods
      // Only whoever books a room or a desk for somebody can have been paid outside the app.
      .filter(({ type }) => paymentTypeIsOffered(type) && (deskRef || roomRef || !paymentTypeIsExternal(type)))
      .map((option) => ({ ...option, id: createId() })),
    price: price ?? {},
  }),
});
