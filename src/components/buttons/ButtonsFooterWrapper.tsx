import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EDGE, getScreenMobileMaxWidth } from '../layout/sizes';

/** The bar at the foot of a screen with its main button. */
export function ButtonsFooterWrapper({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, EDGE) }]}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingHorizontal: EDGE, paddingTop: 8, width: '100%' },
  column: { alignItems: 'stretch', gap: 8, maxWidth: getScreenMobileMaxWidth(), width: '100%' },
});
