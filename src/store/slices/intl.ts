/*
 * Holds the current locale with its messages and changes them on a single action, starting from
 * the default locale.
 */
import type { MessageFormatElement } from 'react-intl';
import type { UnknownAction } from 'redux';
import { getLocaleDefault, type LocaleKey } from '@/utils/locales';
import type { Action } from '../actions';

export type Messages = Record<string, MessageFormatElement[]>;

export interface IntlState {
  defaultLocale: LocaleKey;
  locale: LocaleKey;
  /** Absent where the built-in texts are the locale's own. */
  messages?: Messages;
}

export interface IntlActions {
  INTL_LOCALE_UPDATE: { meta: { locale: LocaleKey; messages?: Messages } };
}

export const getIntlState = (locale: LocaleKey, messages?: Messages): IntlState => ({
  defaultLocale: getLocaleDefault(),
  locale,
  messages,
});

/** Follows the device alone: neither saved nor ever emptied. */
export function intlReducers(state = getIntlState(getLocaleDefault()), untypedAction: UnknownAction): IntlState {
  const action = untypedAction as Action;
  // The same locale again keeps the state, even if the action brings other messages.
  if (action.type !== 'INTL_LOCALE_UPDATE' || action.meta.locale === state.locale) return state;
  // Locale and messages are replaced together, so an update without messages leaves none of the
  // former language behind.
  return getIntlState(action.meta.locale, action.meta.messages);
}
