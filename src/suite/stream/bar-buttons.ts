/*
 * Chooses the buttons of the navigation bar from facts about the reader and the post. A button
 * that isn't for this reader stands as false in the list, so the order of the others is fixed.
 * Nothing is remembered here: the caller passes the facts and handlers anew when they change.
 */
import { defineMessage } from 'react-intl';
import {
  type BarInput,
  deleteInMenu,
  editInMenu,
  iconButton,
  menuButton,
  notOnAndroid,
  shareButton,
  textButton,
} from '../../components/nav-bars/bar-buttons';
import type { BarButton, BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const cancel = defineMessage({ defaultMessage: 'Cancel' });
/**
 * Has the same id as the message in PageOrganizationStreamMain.tsx, so both default texts must
 * stay alike.
 */
const createPost = defineMessage({
  id: 'suite-page-organization-stream-main-button-activity-create',
  defaultMessage: 'Create Post',
});
const pin = defineMessage({ defaultMessage: 'Pin to Stream' });
const remove = defineMessage({ defaultMessage: 'Delete' });
const unpin = defineMessage({ defaultMessage: 'Unpin from Stream' });

/**
 * For those who may not post the whole result is false and not an empty list.
 */
export const getStreamButtons = (bar: BarInput<'mayPost' | 'onCreate'>): BarButtonIf[] | false =>
  bar.mayPost && [notOnAndroid(textButton('NAVBAR_BUTTON_STREAM_MAIN_ACTIVITY_OPEN', createPost, bar.onCreate))];

type PostInput = BarInput<
  | 'isAdmin'
  | 'isDeleting'
  | 'isOwner'
  | 'isPinned'
  | 'isPinning'
  | 'isSharing'
  | 'onDelete'
  | 'onEdit'
  | 'onPin'
  | 'onShare'
  | 'onUnpin'
>;

/**
 * Deleting is for the author and administrators, editing for the author alone, pinning for
 * administrators alone, and sharing has no condition. Of pin and unpin one is offered, by the
 * state of the post. The last argument turns false while the action runs; isDeleting does so for
 * editing too, as the post is about to go.
 */
export const getPostButtons = (bar: PostInput): BarButtonIf[] => [
  (bar.isOwner || bar.isAdmin) && deleteInMenu('NAVBAR_BUTTON_STREAM_ACTIVITY_DELETE', bar.onDelete, !bar.isDeleting),
  bar.isOwner && editInMenu('NAVBAR_BUTTON_STREAM_ACTIVITY_EDIT', bar.onEdit, !bar.isDeleting),
  bar.isAdmin &&
    (bar.isPinned
      ? menuButton('NAVBAR_BUTTON_STREAM_ACTIVITY_UNPIN', unpin, bar.onUnpin, !bar.isPinning)
      : menuButton('NAVBAR_BUTTON_STREAM_ACTIVITY_PIN', pin, bar.onPin, !bar.isPinning)),
  shareButton('NAVBAR_BUTTON_STREAM_ACTIVITY_SHARE', bar.onShare, !bar.isSharing),
];

/** Both sides of the bar while a comment is selected, on Android. */
export const getSelectedCommentButtons = (
  bar: BarInput<'onCancel' | 'onDelete'>,
): { leftButtons: BarButton[]; rightButtons: BarButton[] } => ({
  leftButtons: [iconButton('NAVBAR_BUTTON_STREAM_ACTIVITY_COMMENT_CANCEL_ANDROID', 'clear', cancel, bar.onCancel)],
  rightButtons: [iconButton('NAVBAR_BUTTON_STREAM_ACTIVITY_COMMENT_DELETE_ANDROID', 'delete', remove, bar.onDelete)],
});
