import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../utils/theme';
import { COLUMN_MAX_WIDTH, EDGE, RADIUS } from '../layout/sizes';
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

const styles = StyleSheet.create({
  column: { alignSelf: 'center', flex: 1, maxWidth: COLUMN_MAX_WIDTH, padding: EDGE, width: '100%' },
  content: { borderRadius: RADIUS, flex: 1, overflow: 'hidden' },
});
