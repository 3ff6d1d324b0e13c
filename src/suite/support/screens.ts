import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const supportScreens = {
  PageOrganizationSupportMain: {
    access: ['support'],
    load: () => import('./PageOrganizationSupportMain'),
    path: '/suite/organizations/:organizationId/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    hasLargeTitle: true,
  },
  PageOrganizationSupportTicketMain: {
    access: ['signedIn', 'support'],
    load: () => import('./PageOrganizationSupportTicketMain'),
    path: '/suite/organizations/:organizationId/support/:ticketId',
    title: defineMessage({ id: 'support-ticket', defaultMessage: 'Ticket' }),
    isPerUser: true,
  },
  PageOrganizationSettingsSupport: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsSupport'),
    path: '/suite/organizations/:organizationId/settings/support',
    title: defineMessage({ defaultMessage: 'Support' }),
  },
  ModalOrganizationSupportManagersUpdate: {
    load: () => import('./ModalOrganizationSupportManagersUpdate'),
    title: defineMessage({ defaultMessage: 'Select Support Managers' }),
  },
  ModalOrganizationSupportTicketCreate: {
    load: () => import('./ModalOrganizationSupportTicketCreate'),
    title: defineMessage({ defaultMessage: 'Create Ticket' }),
  },
} as const satisfies Screens;
