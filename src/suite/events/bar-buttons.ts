/*
 * Builds the lists of navigation bar buttons for the event screens out of flags and handlers,
 * without any state of its own. A condition that fails leaves a falsy entry in the list, or false
 * in place of the whole list, so no filtering happens here.
 */
import { defineMessage } from 'react-intl';
import {
  type BarInput,
  deleteInMenu,
  editInMenu,
  iconButton,
  menuButton,
  notOnAndroid,
  onAndroid,
  shareButton,
} from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const allEvents = defineMessage({
  id: 'suite-page-organization-events-button-events-all',
  defaultMessage: 'All Events',
});
const cancel = defineMessage({ defaultMessage: 'Cancel' });
const cancelTicket = defineMessage({ defaultMessage: 'Cancel Ticket' });
const createEvent = defineMessage({
  id: 'suite-page-organization-events-button-add-event',
  defaultMessage: 'Create Event',
});
const moveToAttendees = defineMessage({ defaultMessage: 'Move to attendees' });

/**
 * Whoever isn't an administrator gets false, not an empty list, so callers must accept both.
 */
export const getEventsButtons = (bar: BarInput<'isAdmin' | 'onAll' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [
    notOnAndroid(iconButton('NAVBAR_BUTTON_EVENT_CREATE_OPEN', 'add', createEvent, bar.onCreate)),
    menuButton('NAVBAR_BUTTON_EVENTS_ALL_OPEN', allEvents, bar.onAll),
  ];

/**
 * hasAccess doesn't remove the button: it goes in as the last argument, where other buttons here
 * get !bar.isChanging.
 */
export const getEventsAllButtons = (bar: BarInput<'hasAccess' | 'isAdmin' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [
    notOnAndroid(iconButton('NAVBAR_BUTTON_EVENT_CREATE_OPEN', 'add', createEvent, bar.onCreate, bar.hasAccess)),
  ];

type EventInput = BarInput<
  'isAdmin' | 'isCanceled' | 'isChanging' | 'isSharing' | 'onCancel' | 'onDelete' | 'onEdit' | 'onShare'
>;

/**
 * Sharing is there for everyone and depends on isSharing alone. Deleting, canceling and editing
 * are for administrators and share isChanging, so one running change counts for all three. Once an
 * event is canceled, the entry for canceling goes, while deleting and editing stay.
 */
export const getEventButtons = (bar: EventInput): BarButtonIf[] => [
  shareButton('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_SHARE', bar.onShare, !bar.isSharing),
  bar.isAdmin && deleteInMenu('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_DELETE', bar.onDelete, !bar.isChanging),
  bar.isAdmin &&
    !bar.isCanceled &&
    menuButton('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_CANCEL', cancel, bar.onCancel, !bar.isChanging),
  bar.isAdmin && editInMenu('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_EDIT', bar.onEdit, !bar.isChanging),
];

/**
 * The entry for moving somebody to the attendees needs isHost as well.
 */
export const getEventAttendeeButtons = (
  bar: BarInput<'isAdmin' | 'isChanging' | 'isHost' | 'onCancel' | 'onMakeAttendee'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    onAndroid(menuButton('NAVBAR_BUTTON_EVENT_USER_DELETE', cancelTicket, bar.onCancel, !bar.isChanging)),
    bar.isHost &&
      menuButton('NAVBAR_BUTTON_EVENT_USER_MAKE_ATTENDEE', moveToAttendees, bar.onMakeAttendee, !bar.isChanging),
  ];
