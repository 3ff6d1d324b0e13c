/*
 * Frames a paged list with the rounded surface of a group and passes all its props straight on.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../utils/theme';
import { COLUMN, EDGE, RADIUS } from '../layout/sizes';
import { ListPaged, type ListProps } from '../lists/ListPaged';

/** A long list in the shape of a group; it scrolls within. */
export function SectionGroupFlatList<Item>(props: ListProps<Item>) {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <View style={[styles.content, { backgroundColor: colors.surfaceContainer }]}>
        <ListPaged {...props} />
      </View>
    </View>
  );
}

/**
 * Both boxes take flex: 1, so the list gets a bounded height to scroll in, and the hidden overflow
 * clips rows at the rounded corners.
 */
const styles = StyleSheet.create({
  column: { ...COLUMN, flex: 1, padding: EDGE },
  content: { borderRadius: RADIUS, flex: 1, overflow: 'hidden' },
});
