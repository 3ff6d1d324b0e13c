import { Platform } from 'react-native';

export const getPhotoDiameter = () => (Platform.OS === 'android' ? 120 : 150);

const white = '#ffffff';
const ink = '#1c1b1f';

/** Each disc with the letter that reads best on it. The same in the light and the dark: people are the brightest thing. */
const placeholderColors = [
  ['#a8492b', white],
  ['#4ECDE6', ink],
  ['#FF63B8', ink],
  ['#1c6d3d', white],
  ['#AF5CF7', ink],
  ['#755b00', white],
] as const;

/** The disc and its letter, always the same for the same name. */
export const getDiscColors = (label: string) =>
  placeholderColors[(label.charCodeAt(0) || 0) % placeholderColors.length] ?? placeholderColors[0];

/** The whole first character, also where it takes two code units. */
export const getFirstLetterToUpper = (text: string) => ([...text][0] ?? '').toUpperCase();
