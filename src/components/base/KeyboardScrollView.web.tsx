import { ScrollView, type ScrollViewProps } from 'react-native';

interface Props extends ScrollViewProps {
  extraScrollHeightIOS?: number;
}

/** A browser keeps the focused input in sight by itself. */
export function KeyboardScrollView({ extraScrollHeightIOS: _, ...rest }: Props) {
  return <ScrollView {...rest} />;
}
