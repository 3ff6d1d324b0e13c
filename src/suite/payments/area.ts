import type { Area } from '@/suite/area';
import { paymentScreens } from './screens';

export type { PaymentActions } from './types';

export const payments = {
  screens: paymentScreens,
} as const satisfies Area;
