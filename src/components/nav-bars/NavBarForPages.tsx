import { useLayoutEffect } from 'react';
import { type Bar, type BarButtonIf, useScreenFrame } from './ScreenFrame';

interface Props extends Omit<Bar, 'rightButtons'> {
  rightButtons?: readonly BarButtonIf[] | false;
}

/**
 * Draws nothing in the page: it keeps the screen's top bar equal to its properties. Without a title the bar shows the
 * one that the screen was opened with, and what goes from the page takes its buttons with it.
 */
export function NavBarForPages({ rightButtons, ...bar }: Props) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => setBar({ ...bar, rightButtons: (rightButtons || []).filter((button) => !!button) }));
  useLayoutEffect(() => () => setBar({}), [setBar]);
  return null;
}

export { NavBarForPages as NavBarForModals };
