/** Tells scrolling forms where the keyboard is. */
export { KeyboardProvider } from 'react-native-keyboard-controller';
