/*
 * Builds the nav bar buttons for the list of packages and for a single one. Both builders give
 * false instead of a list to anyone but an administrator.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, deleteOnAndroid, editButton, iconButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const createCreditOption = defineMessage({ defaultMessage: 'Create Credit Option' });

export const getCreditOptionsButtons = (bar: BarInput<'isAdmin' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [iconButton('NAVBAR_BUTTON_COMMUNITY_CREDIT_OPTION_CREATE', 'add', createCreditOption, bar.onCreate)];

/**
 * While a deletion runs, both buttons get false as their last argument, the edit as well as the
 * delete.
 */
export const getCreditOptionButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_CREDIT_OPTION_DETAILS_CREDIT_OPTION_EDIT', bar.onEdit, !bar.isDeleting),
    deleteOnAndroid('NAVBAR_BUTTON_CREDIT_OPTION_DETAILS_CREDIT_OPTION_DELETE', bar.onDelete, !bar.isDeleting),
  ];
