/*
 * Bundles the payment screens with a lazy import of the alternative currency requests.
 */
import type { Area } from '@/suite/area';
import { paymentScreens } from './screens';

export type { PaymentActions } from './types';

export const payments = {
  loadCreations: () => import('./alt-currencies/requests'),
  screens: paymentScreens,
} as const satisfies Area;
