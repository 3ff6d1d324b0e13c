/*
 * Offers the payment method screens as one area of the suite.
 */
import type { Area } from '@/suite/area';
import { paymentMethodScreens } from './screens';

export const paymentMethods = {
  screens: paymentMethodScreens,
} as const satisfies Area;
