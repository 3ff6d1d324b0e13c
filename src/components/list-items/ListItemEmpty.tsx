/*
 * Centres a muted text, with an optional button under it, in a box as wide as its container.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { BUTTON_FULL_ANDROID_HEIGHT, EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  button?: ReactNode;
  styleHeight?: number;
  text?: ReactNode;
}

/** Says in a row or a box why nothing stands there. */
export function ListItemEmpty({ button, styleHeight = BUTTON_FULL_ANDROID_HEIGHT, text }: Props) {
  const { colors } = useTheme();
  // The height is only a minimum, by default that of one row, so a long text or a button makes the
  // box grow. A caller can pass a greater one to fill the place of something taller.
  return (
    <View style={[styles.box, { minHeight: styleHeight }]}>
      <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant} styleTextAlign="center">
        {text}
      </StyledText>
      {button}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, justifyContent: 'center', padding: EDGE, width: '100%' },
});
