import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const supportScreens = {
  PageOrganizationSupportMain: {
    path: '/suite/organizations/:organizationId/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    hasLargeTitle: true,
  },
  PageOrganizationSupportTicketMain: {
    path: '/suite/organizations/:organizationId/support/:ticketId',
    title: defineMessage({ defaultMessage: 'Ticket' }),
    isPerUser: true,
  },
  ModalOrganizationSupportManagersUpdate: {},
  ModalOrganizationSupportTicketCreate: {},
} as const satisfies Screens;
