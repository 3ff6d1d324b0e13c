/*
 * Lists the account screens as data, so that naming a screen needs none of its code. An entry
 * joins a dynamic `load` with what is known beforehand, such as a path, a title, a `guard` or the
 * events under `opened`. The keys are the names by which screens are opened, as `signInByLink`
 * does with `ModalAuthPopup`; `as const satisfies Screens` checks the entries yet keeps their
 * literal types.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const accountScreens = {
  PageAccountCalendarSync: {
    guard: 'login',
    // The import sits in a function, so the module is asked for when `load` is called rather than
    // together with this table.
    load: () => import('./PageAccountCalendarSync'),
    path: '/suite/account/calendar',
    title: defineMessage({ id: 'suite-page-account-calendar-sync-title', defaultMessage: 'Calendar Sync' }),
  },
  PageAccountMain: {
    guard: 'login',
    load: () => import('./PageAccountMain'),
    opened: ['AMPLITUDE_EVENT_ACCOUNT_MAIN_OPENED'],
    path: '/suite/account',
  },
  PageAccountPrivacyAndSecurity: {
    guard: 'login',
    load: () => import('./PageAccountPrivacyAndSecurity'),
    path: '/suite/account/security',
    title: defineMessage({
      id: 'suite-page-account-privacy-and-security-title',
      defaultMessage: 'Privacy and Security',
    }),
  },
  PageProfileUserMain: {
    load: () => import('./PageProfileUserMain'),
    path: '/suite/profile/:userId',
  },
  ModalAccountEmailEdit: {
    load: () => import('./ModalAccountEmailEdit'),
    opened: ['AMPLITUDE_EVENT_ACCOUNT_EMAIL_OPEN'],
    title: defineMessage({ defaultMessage: 'Email' }),
  },
  ModalAccountPrivacy: {
    load: () => import('./profile/ModalAccountPrivacy'),
    title: defineMessage({ id: 'suite-page-account-privacy-title', defaultMessage: 'Privacy' }),
  },
  ModalAccountProfile: {
    load: () => import('./profile/ModalAccountProfile'),
    title: defineMessage({
      id: 'suite-page-account-main-profile-description',
      defaultMessage: 'Name, Phone Number, About',
    }),
  },
  ModalApplicationWelcome: {
    load: () => import('./welcome/ModalApplicationWelcome'),
    guard: 'none',
    isLocked: true,
  },
  ModalAuthPopup: { load: () => import('./sign-in/ModalAuthPopup'), guard: 'none' },
} as const satisfies Screens;
