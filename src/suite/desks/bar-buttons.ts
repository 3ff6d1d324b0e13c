/*
 * Works out the navigation bar buttons of the desk screens from plain state and callbacks. Each
 * function gives false instead of a list when the user lacks the right to the buttons. Single
 * entries can be false as well: for a past booking that may be deleted, the list is false followed
 * by the delete button.
 */
import { defineMessage } from 'react-intl';
import {
  type BarInput,
  deleteOnAndroid,
  editButton,
  iconButton,
  textButton,
} from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const addDesk = defineMessage({ id: 'suite-page-organization-desks-button-add-desk', defaultMessage: 'Add Desk' });
const bookings = defineMessage({ defaultMessage: 'Desk Bookings' });
const desks = defineMessage({ defaultMessage: 'Desks' });

/** One button that changes between the two views. */
export const getDesksButtons = (
  bar: BarInput<'hasAccess' | 'isViewBookings' | 'onBookings' | 'onDesks'>,
): BarButtonIf[] | false =>
  bar.hasAccess && [
    bar.isViewBookings
      ? iconButton('NAVBAR_BUTTON_DESKS_MAIN_VIEW_DESK_BOOKINGS', 'view-list', desks, bar.onDesks)
      : iconButton('NAVBAR_BUTTON_DESKS_MAIN_VIEW_DESKS', 'list', bookings, bar.onBookings),
  ];

/**
 * An administrator gets this button even where desk booking is off, as hasDeskBooking is passed on
 * to the button instead of deciding whether there is one.
 */
export const getDesksAllButtons = (bar: BarInput<'hasDeskBooking' | 'isAdmin' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [
    {
      ...textButton('NAVBAR_BUTTON_DESKS_ALL_DESK_CREATE', addDesk, bar.onCreate, bar.hasDeskBooking),
      iconAndroid: 'add',
    },
  ];

/**
 * Both buttons stay in the list during a deletion, and are told about it through their last
 * argument.
 */
export const getDeskButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_DESK_DETAILS_DESK_EDIT', bar.onEdit, !bar.isDeleting),
    deleteOnAndroid('NAVBAR_BUTTON_DESK_DETAILS_DESK_DELETE', bar.onDelete, !bar.isDeleting),
  ];

/** A past booking can still be deleted, but not changed. */
export const getDeskBookingButtons = (
  bar: BarInput<'isLoading' | 'isOver' | 'mayDelete' | 'mayEdit' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.mayEdit && [
    !bar.isOver && editButton('NAVBAR_BUTTON_DESK_BOOKING_DETAILS_EDIT', bar.onEdit, !bar.isLoading),
    bar.mayDelete && deleteOnAndroid('NAVBAR_BUTTON_DESK_BOOKING_DETAILS_DELETE', bar.onDelete, !bar.isLoading),
  ];
