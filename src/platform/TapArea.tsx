import { Pressable, type PressableProps } from 'react-native';
import { isPressDropped } from './useTapFilter';

/** Whatever can be pressed, except by the second tap of a double tap that was meant for what lay there before. */
export const TapArea = ({ onPress, ...rest }: PressableProps) => (
  <Pressable {...rest} onPress={onPress && ((event) => isPressDropped(event) || onPress(event))} />
);
