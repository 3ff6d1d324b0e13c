import { Text, type TextProps, type TextStyle } from 'react-native';

export interface TextFittingProps extends Omit<TextProps, 'style'> {
  children: string;
  style: TextStyle;
  /** How much room it has. */
  styleWidth: number;
}

/** Smaller than this it is cut. */
const SMALLEST_SCALE = 0.85;

/** One line that becomes a little smaller where it doesn't fit. */
export function TextFitting({ styleWidth: _, ...rest }: TextFittingProps) {
  return <Text adjustsFontSizeToFit minimumFontScale={SMALLEST_SCALE} numberOfLines={1} {...rest} />;
}
