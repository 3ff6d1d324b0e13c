/*
 * Gives administrators one edit button, and false instead of a list to others.
 */
import { type BarButtonIf, type BarInput, editButton } from '../../../components';

export const getInformationButtons = (bar: BarInput<'isAdmin' | 'isOpening' | 'onEdit'>): BarButtonIf[] | false =>
  bar.isAdmin && [editButton('NAVBAR_BUTTON_INFORMATION_EDIT', bar.onEdit, !bar.isOpening)];
