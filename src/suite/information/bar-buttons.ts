/*
 * Gives admins the edit button, disabled while the bar is opening something, and returns false for
 * others.
 */
import { type BarInput, editButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

export const getInformationButtons = (bar: BarInput<'isAdmin' | 'isOpening' | 'onEdit'>): BarButtonIf[] | false =>
  bar.isAdmin && [editButton('NAVBAR_BUTTON_INFORMATION_EDIT', bar.onEdit, !bar.isOpening)];
