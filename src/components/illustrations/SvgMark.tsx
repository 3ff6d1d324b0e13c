import { type StyleProp, View, type ViewStyle } from 'react-native';
import { later, useLater } from '@/platform/later';
import { Boundary } from '../helpers/Boundary';
import type { MarkName } from './marks';

const picture = later(() => import('./MarkPicture'));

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
  const { module } = useLater(picture, { isDecoration: true });
  return (
    <View style={[style, { height, width }]}>
      <Boundary>{module && <module.default {...rest} height={height} width={width} />}</Boundary>
    </View>
  );
}

/** A mark in a square. */
export function SquareMark({ name, size, style }: MarkProps & { name: MarkName }) {
  return <SvgMark height={size} name={name} style={style} width={size} />;
}
