/*
 * Draws an amount in large type in the light of a lamp, with an optional note beneath it and
 * optional children in a foot below. The lamp is an SVG string built from the theme's colours. It
 * lies behind the text at a fixed size, and the wall cuts off what is too wide.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgPicture } from '@/components/illustrations/SvgPicture';
import { COLUMN, EDGE, RADIUS } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';

/**
 * The picture is drawn at the same size as its view box, so one unit in the paths is one unit of
 * layout, on narrow cards too.
 */
const WIDTH = 820;
const HEIGHT = 420;
/**
 * Also the lamp's negative margin: on a wall 360 wide the picture starts at 180 - 410 = -230,
 * which puts the lamp at 180, the middle.
 */
const MIDDLE = WIDTH / 2;

/** The light goes on past the widest card, which cuts it off. */
const getLampSvg = (shade: string, light: string, opacity: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="100%" height="100%">
    <path d="M${MIDDLE - 22} 42H${MIDDLE + 22}L${WIDTH + 17} ${HEIGHT}H-17z" fill="${light}" fill-opacity="${opacity}"/>
    <path d="M${MIDDLE} 0V20" stroke="${shade}" stroke-width="2"/>
    <path d="M${MIDDLE - 22} 42a22 22 0 0 1 44 0z" fill="${shade}"/>
  </svg>`;

interface Props {
  /** Such as "✦ 12". */
  amount: string;
  /** Stands below the light. */
  children?: ReactNode;
  note?: string;
}

/** The one amount that a page is about, under a lamp. */
export function CreditsLamp({ amount, children, note }: Props) {
  const { colors, isDark } = useTheme();
  // The colours go into the markup as they are, so the theme has to give them in a form that SVG
  // understands.
  const svg = isDark ? getLampSvg(colors.primary, colors.primary, 0.16) : getLampSvg(colors.primary, '#ffffff', 0.54);
  return (
    <View style={styles.column}>
      <View style={[styles.card, { backgroundColor: colors.surfaceContainer }]}>
        <View style={[styles.wall, { backgroundColor: colors.secondaryContainer, minHeight: children ? 160 : 184 }]}>
          <SvgPicture height={HEIGHT} style={styles.lamp} svg={svg} width={WIDTH} />
          <StyledText material="textAppearanceDisplayMedium" style={styles.amount} styleTextAlign="center">
            {amount}
          </StyledText>
          {note && (
            <StyledText
              material="textAppearanceBodyMedium"
              styleColor={colors.onSecondaryContainer}
              styleTextAlign="center"
            >
              {note}
            </StyledText>
          )}
        </View>
        {children && <View style={styles.foot}>{children}</View>}
      </View>
    </View>
  );
}

/**
 * The text starts at 82, which is 40 below the lamp's rim at 42. The light is about 130 wide there
 * and widens further down.
 */
const styles = StyleSheet.create({
  amount: { fontVariant: ['tabular-nums'], fontWeight: '500' },
  card: { borderRadius: RADIUS, overflow: 'hidden' },
  column: { ...COLUMN, paddingBottom: 8, paddingHorizontal: EDGE, paddingTop: 8 },
  foot: { padding: EDGE },
  lamp: { left: '50%', marginLeft: -MIDDLE, position: 'absolute', top: 0 },
  wall: {
    alignItems: 'center',
    gap: 4,
    overflow: 'hidden',
    paddingBottom: EDGE,
    paddingHorizontal: EDGE,
    paddingTop: 82,
  },
});
