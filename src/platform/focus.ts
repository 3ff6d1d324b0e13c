import { Platform } from 'react-native';

/** In a browser a field also loses the focus to another window, and has it again as soon as this one is back. */
export const isFocusLent = (field: unknown) => Platform.OS === 'web' && field === document.activeElement;
