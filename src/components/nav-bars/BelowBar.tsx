import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

/**
 * For what stands still at the head of a page: on iOS a bar with a large title or a search lies over the page, and only
 * what scrolls keeps clear of it by itself.
 */
export function BelowBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  if (Platform.OS !== 'ios') return children;
  return (
    // Knows of the bar; the app's own one stands outside the screens.
    <SafeAreaProvider>
      <SafeAreaView edges={['top']} style={styles.fill}>
        {/* The large title follows what scrolls first on the page, which a row of tabs mustn't be. */}
        <View collapsable={false} />
        <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
