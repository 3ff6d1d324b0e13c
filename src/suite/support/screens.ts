/*
 * Lists the support screens with their titles and loaders and, for the pages, the path and who may
 * open them. The ticket page asks for a signed-in person on top of access to support, and the
 * settings page asks for an administrator.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The const assertion keeps the names and paths as literal types, while satisfies still checks
 * them against Screens.
 */
export const supportScreens = {
  PageOrganizationSupportMain: {
    access: ['support'],
    // Imported when the screen is needed, so that listing it here doesn't load its code.
    load: () => import('./PageOrganizationSupportMain'),
    opened: ['AMPLITUDE_EVENT_SUPPORT_MAIN_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    hasLargeTitle: true,
  },
  PageOrganizationSupportTicketMain: {
    access: ['signedIn', 'support'],
    load: () => import('./PageOrganizationSupportTicketMain'),
    opened: ['AMPLITUDE_EVENT_SUPPORT_TICKET_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/support/:ticketId',
    title: defineMessage({ id: 'support-ticket', defaultMessage: 'Ticket' }),
  },
  PageOrganizationSettingsSupport: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsSupport'),
    path: '/suite/organizations/:organizationId/settings/support',
    title: defineMessage({ defaultMessage: 'Support' }),
  },
  ModalOrganizationSupportManagersUpdate: {
    // The two modals have no path or access of their own here, unlike the pages above.
    load: () => import('./ModalOrganizationSupportManagersUpdate'),
    title: defineMessage({ defaultMessage: 'Select Support Managers' }),
  },
  ModalOrganizationSupportTicketCreate: {
    load: () => import('./ModalOrganizationSupportTicketCreate'),
    title: defineMessage({ defaultMessage: 'Create Ticket' }),
  },
} as const satisfies Screens;
