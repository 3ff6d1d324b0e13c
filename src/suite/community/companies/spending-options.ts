import { defineMessage } from 'react-intl';

/**
 * What a company's members may put on its bill. `isAllowed` comes with the company's plan; where it is on, the
 * company's managers say by `key` whether it holds for everybody else.
 */
export const spendingOptions = [
  { isAllowed: 'billCreditsEnabled', key: 'billMembersCredits', label: defineMessage({ defaultMessage: 'Credits' }) },
  {
    isAllowed: 'billDeskBookingEnabled',
    key: 'billMembersDeskBooking',
    label: defineMessage({ defaultMessage: 'Desk Booking' }),
  },
  { isAllowed: 'billEventEnabled', key: 'billMembersEvent', label: defineMessage({ defaultMessage: 'Event' }) },
  {
    isAllowed: 'billRoomBookingEnabled',
    key: 'billMembersRoomBooking',
    label: defineMessage({ defaultMessage: 'Room Booking' }),
  },
  { isAllowed: 'billServiceEnabled', key: 'billMembersService', label: defineMessage({ defaultMessage: 'Shop' }) },
] as const;
