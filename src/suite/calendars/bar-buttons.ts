/*
 * Builds the top bar's buttons for a room's calendar, or false without access. Sharing gets false
 * as its last argument while `isSharing` is set.
 */
import { defineMessage } from 'react-intl';
import { type BarButtonIf, type BarInput, iconButton, shareButton } from '../../components';

const details = defineMessage({ defaultMessage: 'Details' });

export const getRoomCalendarButtons = (
  bar: BarInput<'hasAccess' | 'isSharing' | 'onDetails' | 'onShare'>,
): BarButtonIf[] | false =>
  bar.hasAccess && [
    iconButton('NAVBAR_BUTTON_ROOM_DETAILS_OPEN', 'info-outline', details, bar.onDetails),
    shareButton('NAVBAR_BUTTON_ROOM_SHARE', bar.onShare, !bar.isSharing),
  ];
