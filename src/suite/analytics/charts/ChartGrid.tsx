import { createContext, type ReactNode, useContext, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import { EDGE } from '@/components/layout/sizes';
import { SectionGroup } from '@/components/sections/SectionGroup';

const GridWidthContext = createContext(0);

/** Charts side by side, on as many lines as they need. */
export function ChartGrid({ children }: { children: ReactNode }) {
  // The window's width holds until it is known whether a scroll bar takes some of it.
  const [width, setWidth] = useState(useWindowDimensions().width);
  return (
    <View
      // A page that lies under another may have no width at all.
      onLayout={({ nativeEvent }) => setWidth((former) => nativeEvent.layout.width || former)}
    >
      <ButtonsGridWrapper styleMarginAndroid={0} styleMarginIOS={0} styleMarginWeb={0}>
        <GridWidthContext value={width}>{children}</GridWidthContext>
      </ButtonsGridWrapper>
    </View>
  );
}

const sizes = { medium: 540, small: 360 };

export type ChartSize = keyof typeof sizes;

/** How many charts of a size stand side by side. */
const getChartCount = (pageWidth: number, size: ChartSize) => Math.max(1, Math.trunc(pageWidth / sizes[size]));

export interface ChartProps {
  /** What time the figures are of. */
  description?: string;
  label: string;
  size?: ChartSize;
}

/** A chart under its title, with the room that it has to draw in. */
export function ChartCell({
  children,
  description,
  label,
  size = 'medium',
}: ChartProps & { children: (width: number) => ReactNode }) {
  const pageWidth = useContext(GridWidthContext);
  const count = getChartCount(pageWidth, size);
  return (
    <View style={{ width: `${100 / count}%` }}>
      <SectionGroup footer={description} header={label} isWide>
        {children(pageWidth / count - 2 * EDGE)}
      </SectionGroup>
    </View>
  );
}
