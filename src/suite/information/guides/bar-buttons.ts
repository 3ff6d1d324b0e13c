/*
 * Builds the edit and delete buttons for administrators and gives `false` to others; both buttons
 * also depend on no deletion being under way.
 */
import { type BarInput, deleteOnAndroid, editButton } from '../../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../../components/nav-bars/ScreenFrame';

export const getGuideButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_INFORMATION_GUIDE_EDIT', bar.onEdit, !bar.isDeleting),
    deleteOnAndroid('NAVBAR_BUTTON_INFORMATION_GUIDE_DELETE', bar.onDelete, !bar.isDeleting),
  ];
