/*
 * Builds the support buttons of the navigation bar, depending on what the person may do.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, menuButton, notOnAndroid, textButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const createTicket = defineMessage({ defaultMessage: 'Create Ticket' });
const selectManagers = defineMessage({ defaultMessage: 'Select Support Managers' });

/**
 * Without access the result is false and not an empty list. For a member who isn't an
 * administrator the first entry is false, and the ticket button stays out of the context menu.
 */
export const getSupportButtons = (
  bar: BarInput<'hasAccess' | 'isAdmin' | 'onManagers' | 'onTicketCreate'>,
): BarButtonIf[] | false =>
  bar.hasAccess && [
    bar.isAdmin && menuButton('NAVBAR_BUTTON_SUPPORT_MANAGERS_OPEN', selectManagers, bar.onManagers),
    notOnAndroid({
      ...textButton('NAVBAR_BUTTON_SUPPORT_NEW_TICKET_OPEN', createTicket, bar.onTicketCreate),
      showInContextMenu: bar.isAdmin,
    }),
  ];
