import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { TextWrapper } from './TextWrapper';

interface Props {
  children: ReactNode;
  isPaddingLeftAndroid?: boolean;
}

/** A text with a bar at its start that marks it as a translation. */
export function TextTranslatedWrapper({ children, isPaddingLeftAndroid }: Props) {
  const { colors } = useTheme();
  return (
    <TextWrapper isPaddingLeftAndroid={isPaddingLeftAndroid}>
      <View style={[styles.frame, { borderColor: colors.surfaceVariant }]}>{children}</View>
    </TextWrapper>
  );
}

const styles = StyleSheet.create({ frame: { borderStartWidth: 4, flex: 1, paddingStart: 8 } });
