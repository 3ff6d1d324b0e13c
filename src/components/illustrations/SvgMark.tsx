import { lazy, Suspense } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MarkName } from './marks';

const MarkPicture = lazy(() => import('./MarkPicture'));

export interface MarkProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

interface Props {
  /** What the drawing lies on. */
  grid?: { height: number; width: number };
  height: number;
  name: MarkName;
  style?: StyleProp<ViewStyle>;
  width: number;
}

/** The drawings come when the first one is shown; its place is kept. */
export function SvgMark({ height, style, width, ...rest }: Props) {
  return (
    <View style={[style, { height, width }]}>
      <Suspense>
        <MarkPicture {...rest} height={height} width={width} />
      </Suspense>
    </View>
  );
}

/** A mark in a square. */
export function SquareMark({ name, size, style }: MarkProps & { name: MarkName }) {
  return <SvgMark height={size} name={name} style={style} width={size} />;
}
