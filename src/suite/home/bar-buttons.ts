/*
 * Builds the home page's bar buttons from the flags and handlers that the caller passes in. The
 * account button is there for everybody, while the others depend on the flags.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, iconButton, menuButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const account = defineMessage({ defaultMessage: 'Account' });
const chat = defineMessage({ defaultMessage: 'Chat' });
const help = defineMessage({ defaultMessage: 'Help' });
const productSettings = defineMessage({ defaultMessage: 'Product Settings' });
const productUpdates = defineMessage({ defaultMessage: 'Product Updates' });

type HomeInput = BarInput<
  | 'hasChat'
  | 'hasHelp'
  | 'isAdminAnywhere'
  | 'isProductAdmin'
  | 'isStaff'
  | 'onAccount'
  | 'onChat'
  | 'onHelp'
  | 'onSettings'
  | 'onUpdates'
>;

/**
 * A button whose condition fails leaves a falsy entry in its place, so the list has five entries
 * whatever the flags are, and whoever reads it has to skip the falsy ones. With `isStaff` as the
 * one flag set, it holds the account button, three falsy entries and the product settings.
 */
export const getHomeButtons = (bar: HomeInput): BarButtonIf[] => [
  iconButton('NAVBAR_BUTTON_ACCOUNT_OPEN', 'account-circle', account, bar.onAccount),
  bar.hasChat && iconButton('NAVBAR_BUTTON_INTERCOM_MOBILE_OPEN', 'chat', chat, bar.onChat),
  bar.isStaff && bar.hasHelp && menuButton('NAVBAR_BUTTON_HELP_OPEN', help, bar.onHelp),
  (bar.isAdminAnywhere || bar.isProductAdmin) &&
    menuButton('NAVBAR_BUTTON_UPDATES_OPEN', productUpdates, bar.onUpdates),
  bar.isStaff && menuButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_OPEN', productSettings, bar.onSettings),
];
