import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EDGE } from '../layout/sizes';

/** The box of one big button inside a body. Nested boxes stack their buttons. */
export function ButtonsBigWrapper({ children }: { children: ReactNode }) {
  return <View style={styles.box}>{children}</View>;
}

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 8, maxWidth: '100%', paddingHorizontal: EDGE } });
