import { Platform } from 'react-native';

export const getPhotoDiameter = () => (Platform.OS === 'android' ? 120 : 150);

/** The same in the light and the dark: people are the brightest thing on a page. */
const placeholderColors = ['#ba1a1a', '#4ECDE6', '#FF63B8', '#1c6d3d', '#AF5CF7', '#755b00'] as const;

/** Always the same colour for the same name. */
export const getBackgroundColor = (label: string) =>
  placeholderColors[(label.charCodeAt(0) || 0) % placeholderColors.length];

/** The whole first character, also where it takes two code units. */
export const getFirstLetterToUpper = (text: string) => ([...text][0] ?? '').toUpperCase();
