import { Platform } from 'react-native';

/** In a browser a field also loses the focus to another window, and has it again as soon as this one is back. */
export const isFocusLent = (field: unknown) => Platform.OS === 'web' && field === document.activeElement;

/**
 * Browsers take the focus from what is disabled, and so their place from people who go by keys: what has the focus is
 * disabled only once they have gone on. Until then it has to ignore them by itself.
 */
export const isDisabledYet = (isDisabled: boolean, isFocused: boolean) =>
  isDisabled && !(Platform.OS === 'web' && isFocused);
