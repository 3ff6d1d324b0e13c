/*
 * Builds the bar buttons for the list of rooms and for a single room, out of flags and handlers
 * that the caller supplies.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, deleteOnAndroid, editButton, iconButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const allRooms = defineMessage({ id: 'suite-page-organization-bookings-calendar-title', defaultMessage: 'All Rooms' });
export const addRoom = defineMessage({
  id: 'suite-page-organization-bookings-main-button-add-room',
  defaultMessage: 'Add Room',
});

/**
 * Without access the result is false and not an empty list. With access but no administrator's
 * role, the second entry is false, so whoever renders the list has to pass over such entries.
 */
export const getRoomsButtons = (
  bar: BarInput<'hasAccess' | 'isAdmin' | 'onCalendar' | 'onCreate'>,
): BarButtonIf[] | false =>
  bar.hasAccess && [
    iconButton('NAVBAR_BUTTON_ROOMS_CALENDAR_OPEN', 'dashboard', allRooms, bar.onCalendar),
    bar.isAdmin && iconButton('NAVBAR_BUTTON_ROOM_CREATE_OPEN', 'add', addRoom, bar.onCreate),
  ];

/**
 * No role is looked at here: whether somebody may edit or delete is for the caller to decide.
 */
export const getRoomButtons = (bar: BarInput<'onDelete' | 'onEdit'>): BarButtonIf[] => [
  editButton('NAVBAR_BUTTON_ROOM_EDIT_OPEN', bar.onEdit),
  deleteOnAndroid('NAVBAR_BUTTON_ROOM_DELETE', bar.onDelete),
];
