import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { EDGE, RADIUS } from '../layout/sizes';

/** Stands in place of a carousel that is loading, failed or empty, and is as high as it would be. */
export function SectionPlaceholderWrapper({ children }: { children?: ReactNode }) {
  const { colors } = useTheme();
  return <View style={[styles.box, { backgroundColor: colors.surfaceContainer }]}>{children}</View>;
}

const styles = StyleSheet.create({
  box: {
    borderRadius: RADIUS,
    flexGrow: 1,
    justifyContent: 'center',
    marginBottom: EDGE,
    marginHorizontal: EDGE,
    overflow: 'hidden',
  },
});
