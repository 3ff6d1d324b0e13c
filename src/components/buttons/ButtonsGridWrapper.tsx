import type { ReactNode } from 'react';
import { type DimensionValue, Platform, StyleSheet, View } from 'react-native';
import { useFontScale } from '@/utils/fonts';
import { getButtonSmallMaxWidth, getScreenMobileMaxWidth } from '../layout/sizes';
import { useFullWidth } from '../nav-bars/LargeTitle';

/** Such as "8px" or "4px 12px". */
type Margin = string | 0;

interface GridProps {
  children?: ReactNode;
  styleMarginAndroid?: Margin;
  styleMarginIOS?: Margin;
  styleMarginWeb?: Margin;
}

function parseMargin(margin: Margin) {
  const [vertical = 0, horizontal = vertical] = String(margin)
    .split(' ')
    .map((size) => Number.parseFloat(size));
  return { paddingHorizontal: horizontal, paddingVertical: vertical };
}

/** Tiles side by side, on as many lines as they need. */
export function ButtonsGridWrapper({ children, styleMarginAndroid, styleMarginIOS, styleMarginWeb }: GridProps) {
  useFullWidth();
  const margin = Platform.select({ default: styleMarginAndroid, ios: styleMarginIOS, web: styleMarginWeb });
  return <View style={[styles.grid, parseMargin(margin ?? '8px')]}>{children}</View>;
}

interface CellProps {
  children?: ReactNode;
  /** The width of the page. */
  screenWidth: number;
  styleMaxWidth?: number;
}

const CELL_MAX_WIDTH = getScreenMobileMaxWidth() - 16;

const getShare = (count: number): DimensionValue => `${100 / count}%`;

const getCellCount = (screenWidth: number, styleMaxWidth = CELL_MAX_WIDTH) =>
  screenWidth <= getScreenMobileMaxWidth() ? 1 : Math.ceil((screenWidth - 16) / styleMaxWidth);

/** The share of its line that a cell takes. */
export const getCellWidth = (screenWidth: number, styleMaxWidth?: number) =>
  getShare(getCellCount(screenWidth, styleMaxWidth));

export const getCellSmallCount = (screenWidth: number) =>
  Math.max(1, Math.ceil((screenWidth - 24) / getButtonSmallMaxWidth()));

/** Large texts get as much room as they would on a smaller screen. */
const useScaledWidth = (width: number) => width / Math.max(1, useFontScale());

export function ButtonsGridCellWrapper({ children, screenWidth, styleMaxWidth }: CellProps) {
  const width = getCellWidth(useScaledWidth(screenWidth), styleMaxWidth);
  return <View style={{ width }}>{children}</View>;
}

/** How many cells stand side by side. */
export const useCellCount = (screenWidth: number) => getCellCount(useScaledWidth(screenWidth));

/** How many small cells stand side by side. */
export const useCellSmallCount = (screenWidth: number) => getCellSmallCount(useScaledWidth(screenWidth));

export function ButtonsGridCellSmallWrapper({ children, screenWidth }: Omit<CellProps, 'styleMaxWidth'>) {
  const width = getShare(useCellSmallCount(screenWidth));
  return <View style={{ width }}>{children}</View>;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexGrow: 0, flexShrink: 0, flexWrap: 'wrap' },
});
