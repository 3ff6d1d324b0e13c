/*
 * Draws a sample button on a sample background in the colours it is given, whether saved or still
 * being typed. The accent colour goes through the app's own theme calculation, so the button and
 * its label get the shades the theme derives from it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { EDGE, getScreenMobileMaxWidth, RADIUS } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import type { Network } from '@/suite/organizations/types';
import { getGradient, parseColor } from '@/utils/colors';
import { getTheme, useTheme } from '@/utils/theme';

/** What the service takes while a network has chosen none. */
export const ACCENT_COLOR_DEFAULT = '#1e88e5';

export type ThemeColors = Pick<Network, 'themeAccentColor' | 'themeBackgroundColorBottom' | 'themeBackgroundColorTop'>;

/** How the network's colours look together. What can't be drawn as a colour is shown as the default. */
export function AppearancePreview(props: ThemeColors) {
  const intl = useIntl();
  const { colors, isDark } = useTheme();
  // The default replaces a missing accent as well as one that `parseColor` can't read. `isDark`
  // follows the current theme, so the sample matches the mode the app is in.
  const { onPrimary, primary } = getTheme(parseColor(props.themeAccentColor) ?? ACCENT_COLOR_DEFAULT, isDark).colors;
  // Without a gradient, the same surface colour is used for both stops, which draws an even
  // ground.
  const gradient = getGradient(props.themeBackgroundColorTop, props.themeBackgroundColorBottom);
  return (
    <View style={styles.box}>
      <LinearGradient colors={gradient ?? [colors.surfaceContainer, colors.surfaceContainer]} style={styles.ground}>
        <View style={[styles.button, { backgroundColor: primary }]}>
          <StyledText material="textAppearanceLabelLarge" styleColor={onPrimary}>
            {intl.formatMessage({ defaultMessage: 'Preview' })}
          </StyledText>
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: EDGE, paddingVertical: 8 },
  button: { borderRadius: 20, height: 40, justifyContent: 'center', paddingHorizontal: 20 },
  ground: {
    alignItems: 'center',
    borderRadius: RADIUS,
    height: 220,
    justifyContent: 'center',
    maxWidth: getScreenMobileMaxWidth(),
    width: '100%',
  },
});
