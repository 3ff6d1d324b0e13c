import { Platform, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

interface Props extends ScrollViewProps {
  extraScrollHeightIOS?: number;
}

const DISTANCE = 24;

/** Scrolls so that the focused input stays above the keyboard. */
export function KeyboardScrollView({ extraScrollHeightIOS = DISTANCE, ...rest }: Props) {
  return <KeyboardAwareScrollView {...rest} bottomOffset={Platform.OS === 'ios' ? extraScrollHeightIOS : DISTANCE} />;
}
