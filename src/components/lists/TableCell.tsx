/*
 * Lays out the cells of a table and the tappable titles above them. Titles and cells take the same
 * `styleWidth` and `isAtEnd`, and columns line up only if both get equal values. The sorting
 * itself is held by the caller: a title compares itself with `sortBy` and reports taps.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { MaterialIcon } from '../icons/MaterialIcon';
import { StyledText } from '../texts/StyledText';

interface Props {
  children?: ReactNode;
}

interface CellProps extends Props {
  /** Amounts stand under each other at the cell's end. */
  isAtEnd?: boolean;
  /** Such as "25%". */
  styleWidth?: DimensionValue;
}

export function TableCell({ children, isAtEnd, styleWidth }: CellProps) {
  // Children stand below each other here, so `alignItems` is what moves them to the end; in a
  // title, which is a row, `justifyContent` does it.
  return <View style={[styles.cell, isAtEnd && styles.cellAtEnd, { width: styleWidth }]}>{children}</View>;
}

/** The content of a cell, side by side. */
export function TableCellRow({ children }: Props) {
  return <View style={styles.row}>{children}</View>;
}

/** Two lines of a cell. */
export function TableCellColumn({ children }: Props) {
  return <View style={styles.column}>{children}</View>;
}

interface HeaderProps<Column extends string> extends CellProps {
  column: Column;
  onSortByTap: (column: Column) => void;
  /**
   * `column` is any string: when it matches no title, none is marked. `order` is read without
   * regard to case, and whatever isn't "desc" shows the upward arrow.
   */
  sortBy: { column: string; order: string };
}

/** A column's title; a tap sorts by it. */
export function TableCellHeader<Column extends string>({
  children,
  column,
  isAtEnd,
  onSortByTap,
  sortBy,
  styleWidth,
}: HeaderProps<Column>) {
  const { colors } = useTheme();
  const isSorted = sortBy.column === column;
  const color = isSorted ? colors.primary : colors.onSurfaceVariant;
  // A tap hands over just the column, also when it is sorted by already: whether the order then
  // turns is up to `onSortByTap`.
  return (
    <Touchable
      isSelected={isSorted}
      onTap={() => onSortByTap(column)}
      style={[styles.cell, styles.header, isAtEnd && styles.headerAtEnd, { width: styleWidth }]}
    >
      <StyledText
        material="textAppearanceTitleSmall"
        numberOfLines={2}
        style={styles.title}
        styleColor={color}
        styleTextAlign={isAtEnd ? 'right' : undefined}
      >
        {children}
      </StyledText>
      {isSorted && (
        <MaterialIcon
          color={color}
          name={sortBy.order.toLowerCase() === 'desc' ? 'arrow-downward' : 'arrow-upward'}
          size={16}
        />
      )}
    </Touchable>
  );
}

/**
 * `paddingStart` and `paddingEnd` win over the `paddingHorizontal` of `cell`, so a title keeps 8
 * on the side it is aligned to and 0 on the other. The title shrinks, which leaves the arrow its
 * room.
 */
const styles = StyleSheet.create({
  cell: { justifyContent: 'center', paddingHorizontal: 8 },
  cellAtEnd: { alignItems: 'flex-end' },
  column: { justifyContent: 'center' },
  // A title may go as far as where the next cell begins.
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 4,
    justifyContent: 'flex-start',
    minHeight: 48,
    paddingEnd: 0,
  },
  headerAtEnd: { justifyContent: 'flex-end', paddingEnd: 8, paddingStart: 0 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  title: { flexShrink: 1 },
});
