/*
 * Lists the screens for adding and editing a currency; each is imported only when its `load` is
 * called.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * `satisfies` checks the entries without widening their names to those of `Screens`.
 */
export const paymentScreens = {
  ModalOrganizationAlternativeCurrencyAdd: {
    load: () => import('./alt-currencies/ModalOrganizationAlternativeCurrencyAdd'),
    title: defineMessage({ defaultMessage: 'New Currency' }),
  },
  ModalOrganizationAlternativeCurrencyEdit: {
    load: () => import('./alt-currencies/ModalOrganizationAlternativeCurrencyEdit'),
    title: defineMessage({ defaultMessage: 'Edit Currency' }),
  },
} as const satisfies Screens;
