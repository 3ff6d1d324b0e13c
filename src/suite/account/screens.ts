import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const accountScreens = {
  PageAccountCalendarSync: {
    path: '/suite/account/calendar',
    title: defineMessage({ id: 'suite-page-account-calendar-sync-title', defaultMessage: 'Calendar Sync' }),
    look: 'settings',
  },
  PageAccountMain: {
    path: '/suite/account',
    look: 'settings',
  },
  PageAccountPaymentMethods: {
    path: '/suite/account/cards',
    title: defineMessage({ defaultMessage: 'Payment Methods' }),
    look: 'settings',
  },
  PageAccountPrivacyAndSecurity: {
    path: '/suite/account/security',
    title: defineMessage({
      id: 'suite-page-account-privacy-and-security-title',
      defaultMessage: 'Privacy and Security',
    }),
    look: 'settings',
  },
  PageProfileUserMain: {
    load: () => import('./PageProfileUserMain'),
    path: '/suite/profile/:userId',
    look: 'view',
  },
  ModalAccountEmailEdit: {},
  ModalAccountPrivacy: {},
  ModalAccountProfile: {},
  ModalApplicationWelcome: {
    load: () => import('./ModalApplicationWelcome'),
    look: 'plain',
    guard: 'none',
    isLocked: true,
  },
  ModalAuthPopup: { load: () => import('./ModalAuthPopup'), look: 'plain', guard: 'none' },
} as const satisfies Screens;
