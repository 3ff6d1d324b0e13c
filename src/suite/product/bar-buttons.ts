/*
 * Decides which bar buttons the product pages get. Each function gives false when the flags of the
 * bar forbid the action, and otherwise an array of one button wired to the bar's handler.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, editButton, menuButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const deleteNetwork = defineMessage({ defaultMessage: 'Delete Network' });

/**
 * Editing rights aren't enough here: with mayEdit and isDeleted both true the result is false, so
 * a deleted network can't be deleted twice.
 */
export const getProductSettingsButtons = (bar: BarInput<'isDeleted' | 'mayEdit' | 'onDelete'>): BarButtonIf[] | false =>
  bar.mayEdit && !bar.isDeleted && [menuButton('NAVBAR_BUTTON_PRODUCT_MAIN_DELETE', deleteNetwork, bar.onDelete)];

export const getAppearanceButtons = (bar: BarInput<'mayEdit' | 'onEdit'>): BarButtonIf[] | false =>
  bar.mayEdit && [editButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_APPEARANCE_EDIT', bar.onEdit)];

export const getGeneralButtons = (bar: BarInput<'mayEdit' | 'onEdit'>): BarButtonIf[] | false =>
  bar.mayEdit && [editButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_MAIN_EDIT', bar.onEdit)];
