/*
 * Fills the space behind its children with a gradient from the network's configuration, or with
 * the theme's plain background.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/store/store';
import { getGradient } from '@/utils/colors';
import { ThemeGround, useTheme } from '@/utils/theme';

/** The network's own colours behind the home page, if it has chosen both; else the app's. */
export function HomeBackground({ children }: { children: ReactNode }) {
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  const gradient = getGradient(appConfig?.themeBackgroundColorTop, appConfig?.themeBackgroundColorBottom);
  const { background } = useTheme().colors;
  // The ground is told the gradient's first colour, or undefined when there is no gradient. The
  // plain background is passed twice because a gradient takes at least two colours.
  return (
    <ThemeGround color={gradient?.[0]}>
      <LinearGradient colors={gradient ?? [background, background]} style={styles.fill}>
        {children}
      </LinearGradient>
    </ThemeGround>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
