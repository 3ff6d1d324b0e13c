import type { TextProps } from 'react-native';
import { StyledText } from './StyledText';

/** Also the text component of markdown. */
export function TextUniversalFootnote(props: TextProps) {
  return <StyledText {...props} human="subhead" material="textAppearanceBodyMedium" />;
}
