import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const roomScreens = {
  PageOrganizationRoomDetails: {
    path: '/suite/organizations/:organizationId/rooms/:roomId/details',
    title: defineMessage({
      id: 'suite-page-organization-bookings-property-details-main-title',
      defaultMessage: 'Room',
    }),
    look: 'view',
  },
  PageOrganizationRoomsMain: {
    path: '/suite/organizations/:organizationId/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
    look: 'largeTitleView',
  },
  ModalOrganizationRoomCreate: {},
  ModalOrganizationRoomEdit: {},
} as const satisfies Screens;
