import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useFontScale } from '@/utils/fonts';
import { useCellCount } from '../buttons/ButtonsGridWrapper';
import { EDGE } from '../layout/sizes';
import { useFullWidth } from '../nav-bars/LargeTitle';
import { ListPaged, type ListProps } from './ListPaged';

interface Props<Item> extends Omit<ListProps<Item>, 'getRowHeight' | 'renderRow'> {
  /** Between two cells. */
  gap: number;
  /** How high a cell of this width is while texts have their usual size; with `isRowMeasured` an estimate. */
  getCellHeight: (width: number) => number;
  renderCell: (item: Item) => ReactNode;
}

/** As many cells side by side as the page has room for. Of hundreds only those near the view are drawn. */
export function GridPaged<Item extends { id: string }>({
  gap,
  getCellHeight,
  isRowMeasured = false,
  items,
  ListHeaderComponent = <View style={{ height: EDGE / 2 - gap / 2 }} />,
  renderCell,
  ...list
}: Props<Item>) {
  useFullWidth();
  const { width } = useWindowDimensions();
  const scale = Math.max(1, useFontScale());
  const count = useCellCount(width);
  const lines = Array.from({ length: Math.ceil(items.length / count) }, (_, index) => {
    const cells = items.slice(index * count, (index + 1) * count);
    return { cells, id: cells[0]?.id };
  });
  // The list multiplies its heights by the scale of the texts.
  const lineHeight = getCellHeight((width - 2 * EDGE + gap) / count - gap) + gap / scale;
  return (
    <ListPaged
      {...list}
      getRowHeight={() => lineHeight}
      isRowMeasured={isRowMeasured}
      items={lines}
      ListHeaderComponent={ListHeaderComponent}
      renderRow={({ item }) => (
        <View style={[styles.line, { paddingHorizontal: EDGE - gap / 2 }]}>
          {item.cells.map((cell) => (
            <View key={cell.id} style={{ padding: gap / 2, width: `${100 / count}%` }}>
              {renderCell(cell)}
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 } });
