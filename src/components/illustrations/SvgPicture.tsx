import { useDeferredValue } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type JsxAST, parse, SvgAst } from 'react-native-svg';

export interface SvgPictureProps {
  height: number | '100%';
  style?: StyleProp<ViewStyle>;
  svg: string;
  width: number | '100%';
}

let last: { drawing: JsxAST | null; svg: string } | undefined;

/** Cards that stand beside each other show the same picture. */
function read(svg: string) {
  if (last?.svg !== svg) last = { drawing: parse(svg), svg };
  return last.drawing;
}

/** Draws SVG text once everything else stands; an ornament, so screen readers pass over it. */
export function SvgPicture({ svg, ...props }: SvgPictureProps) {
  const isDue = useDeferredValue(true, false);
  return isDue && <SvgAst ast={read(svg)} override={{ ...props, accessible: false }} />;
}
