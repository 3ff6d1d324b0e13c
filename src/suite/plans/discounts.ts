import { defineMessage } from 'react-intl';

/** What a plan makes cheaper, in the order in which people read it. */
export const discounts = [
  {
    iconNameIOS: 'square.split.bottomrightquarter',
    key: 'RoomBooking',
    label: defineMessage({ defaultMessage: 'Rooms' }),
  },
  { iconNameIOS: 'rectangle.grid.2x2', key: 'DeskBooking', label: defineMessage({ defaultMessage: 'Desks' }) },
  { iconNameIOS: 'ticket', key: 'Event', label: defineMessage({ defaultMessage: 'Events' }) },
  { iconNameIOS: 'bag', key: 'Service', label: defineMessage({ defaultMessage: 'Shop' }) },
  { iconNameIOS: 'star.fill', key: 'Credits', label: defineMessage({ defaultMessage: 'Credits' }) },
] as const;
