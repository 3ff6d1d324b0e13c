import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../base/RowFoot';
import { type TapHandler, Touchable } from '../base/Touchable';
import { BUTTON_FULL_ANDROID_HEIGHT, BUTTON_FULL_WITH_PHOTO_HEIGHT, EDGE } from '../layout/sizes';

interface HeadProps {
  /** The cells. */
  children: ReactNode;
}

export function TableHead({ children }: HeadProps) {
  return (
    <View style={styles.head}>
      <View style={styles.cells}>{children}</View>
      <Divider start={EDGE} />
    </View>
  );
}

interface RowProps extends HeadProps {
  /** Lies over the cells and takes its own taps: in a browser a button inside a link would open the link too. */
  action?: ReactNode;
  href?: string;
  isBorderBottom?: boolean;
  label: string;
  onTap: TapHandler;
}

/** A row that opens its record. */
export function TableRow({ action, children, href, isBorderBottom, label, onTap }: RowProps) {
  return (
    <View style={styles.row}>
      <Touchable accessibilityLabel={label} href={href} onTap={onTap} style={[StyleSheet.absoluteFill, styles.touch]} />
      <View style={styles.content}>
        <View style={[styles.cells, styles.untouched]}>{children}</View>
        {action}
      </View>
      {isBorderBottom && <Divider start={EDGE} />}
    </View>
  );
}

// Cells keep half the distance from their neighbours, and so from the edge.
const SIDE = EDGE / 2;

const styles = StyleSheet.create({
  cells: { alignItems: 'center', flexDirection: 'row', height: '100%' },
  content: { flex: 1, marginHorizontal: SIDE, marginVertical: 6, pointerEvents: 'box-none' },
  head: { justifyContent: 'center', minHeight: BUTTON_FULL_ANDROID_HEIGHT, paddingHorizontal: SIDE },
  row: { height: '100%', minHeight: BUTTON_FULL_WITH_PHOTO_HEIGHT },
  touch: { outlineOffset: -2 },
  untouched: { pointerEvents: 'none' },
});
