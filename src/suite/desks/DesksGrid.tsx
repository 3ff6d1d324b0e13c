/*
 * Cuts the desks into lines of as many cells as the window's width allows and gives those lines to
 * a paged list, which draws each as one row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCellCount } from '@/components/buttons/ButtonsGridWrapper';
import { EDGE } from '@/components/layout/sizes';
import { ListPaged, type ListProps } from '@/components/lists/ListPaged';
import { DESK_HEIGHT } from './ButtonDesk';
import type { Desk } from './types';

/**
 * Split in halves of 4 around each cell, so neighbours stand 8 apart; a line's side padding is 4
 * less than `EDGE` to make up for the outer half.
 */
const GAP = 8;

interface Props<Item> extends Omit<ListProps<Item>, 'getRowHeight' | 'items' | 'renderRow'> {
  desks: readonly Item[];
  renderDesk: (desk: Item) => ReactNode;
}

/** As many desks side by side as fit. Of hundreds only those in view are drawn. */
export function DesksGrid<Item extends Desk>({ desks, renderDesk, ...list }: Props<Item>) {
  const count = useCellCount(useWindowDimensions().width);
  // With 7 desks and 3 to a line, 7 / 3 rounds up to 3 lines of 3, 3 and 1. No desks give no
  // lines. The first desk's id identifies its line.
  const lines = Array.from({ length: Math.ceil(desks.length / count) }, (_, index) => {
    const line = desks.slice(index * count, (index + 1) * count);
    return { desks: line, id: line[0]?.id };
  });
  return (
    <ListPaged
      {...list}
      getRowHeight={() => DESK_HEIGHT + GAP}
      items={lines}
      renderRow={({ item }) => (
        <View style={styles.line}>
          {item.desks.map((desk) => (
            <View key={desk.id} style={[styles.cell, { width: `${100 / count}%` }]}>
              {renderDesk(desk)}
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  cell: { padding: GAP / 2 },
  line: { flex: 1, flexDirection: 'row', paddingHorizontal: EDGE - GAP / 2 },
});
