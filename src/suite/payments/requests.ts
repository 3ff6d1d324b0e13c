import { v1 as createId } from 'uuid';
import { plain } from '../../store/request';
import type { PaymentOption, Price } from './types';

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

/** The ways in which it can be paid, and its price for that person. */
export const fetchPaymentOptionsGet = plain({
  path: () => '/payments/v1.1/methods',
  query: (purchase: Purchase) => ({ ...purchase }),
  answer: ({ paymentMethods, price }: { paymentMethods: Omit<PaymentOption, 'id'>[]; price?: Price | null }) => ({
    paymentMethods: paymentMethods.map((option): PaymentOption => ({ ...option, id: createId() })),
    price: price ?? {},
  }),
});
