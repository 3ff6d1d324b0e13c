import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PicturePlaceholder } from '@/components/illustrations/PicturePlaceholder';
import { COLUMN, COLUMN_MAX_WIDTH, EDGE, RADIUS } from '@/components/layout/sizes';
import { useTheme } from '@/utils/theme';
import type { Vendor } from './vendors';

/** The block on the table, as a share of the picture's width, and the mark as a share of the block. */
const BLOCK = 0.178;
const MARK = 0.75;

/** A vendor's mark, under the lamp. */
export function VendorPicture({ Icon }: Pick<Vendor, 'Icon'>) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const size = (Math.min(width, COLUMN_MAX_WIDTH) - 2 * EDGE) * BLOCK;
  return (
    <View aria-hidden style={styles.column}>
      <View style={[styles.picture, { backgroundColor: colors.secondaryContainer }]}>
        <PicturePlaceholder scene="vendor" />
        <View style={[styles.block, { borderRadius: size / 4, height: size, width: size }]}>
          <Icon size={size * MARK} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Marks are drawn for white, in the evening too.
  block: {
    alignItems: 'center',
    backgroundColor: '#ffffff',
    bottom: '31%',
    justifyContent: 'center',
    position: 'absolute',
  },
  column: { ...COLUMN, paddingHorizontal: EDGE, paddingTop: EDGE / 2 },
  picture: { alignItems: 'center', aspectRatio: 2, borderRadius: RADIUS, overflow: 'hidden' },
});
