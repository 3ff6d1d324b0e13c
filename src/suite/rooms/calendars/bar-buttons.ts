/*
 * Builds the buttons at the top of a room's calendar from the state and callbacks it is given, and
 * holds no state itself.
 */
import { defineMessage } from 'react-intl';
import { Platform } from 'react-native';
import { isScreenTabletSize } from '../../../components/helpers/isScreenTabletSize';
import { type BarInput, iconButton, menuButton, shareButton } from '../../../components/nav-bars/bar-buttons';
import type { BarButton } from '../../../components/nav-bars/ScreenFrame';

const details = defineMessage({ defaultMessage: 'Details' });
const roomDisplay = defineMessage({ defaultMessage: 'Room Display' });

/** A browser can't be locked to the room's door. */
const canBeDisplay = () => Platform.OS !== 'web' && isScreenTabletSize();

/**
 * Details can be reached in both cases, through the menu or the icon. The display is offered to
 * administrators on tablet-sized screens outside the browser. Sharing comes last, and its final
 * argument is false while a share is running.
 */
export const getRoomCalendarButtons = (
  bar: BarInput<'isAdmin' | 'isSharing' | 'onDetails' | 'onDisplay' | 'onShare'>,
): BarButton[] => [
  ...(bar.isAdmin && canBeDisplay()
    ? [
        menuButton('NAVBAR_BUTTON_ROOM_DETAILS_OPEN', details, bar.onDetails),
        menuButton('NAVBAR_BUTTON_ROOM_DISPLAY_OPEN', roomDisplay, bar.onDisplay),
      ]
    : [iconButton('NAVBAR_BUTTON_ROOM_DETAILS_OPEN', 'info-outline', details, bar.onDetails)]),
  shareButton('NAVBAR_BUTTON_ROOM_SHARE', bar.onShare, !bar.isSharing),
];
