/*
 * Lays the network's gradient behind the home page and gives its top colour to the theme of what
 * is inside.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemeSource } from '../../../utils/theme';
import { useBrand } from './useBrand';

/** The network's own colours behind the home page; without them the app's. */
export function HomeBackground({ children }: { children: ReactNode }) {
  const { gradient } = useBrand();
  // The wrapper depends on the colours, so the children mount anew when these arrive or go.
  if (!gradient) return children;
  return (
    <ThemeSource color={gradient[0]}>
      <LinearGradient colors={gradient} style={styles.fill}>
        {children}
      </LinearGradient>
    </ThemeSource>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
