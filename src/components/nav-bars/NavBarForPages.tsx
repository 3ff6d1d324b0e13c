import { useLayoutEffect } from 'react';
import { type Bar, type BarButton, useScreenFrame } from './ScreenFrame';

/** A button, or what is left of a condition that doesn't hold. */
export type BarButtonIf = BarButton | false | null | undefined;

interface Props extends Omit<Bar, 'rightButtons'> {
  rightButtons?: readonly BarButtonIf[];
}

/**
 * Draws nothing in the page: it keeps the screen's top bar equal to its properties. Without a title the bar shows the
 * one that the screen was opened with.
 */
export function NavBarForPages({ rightButtons = [], ...bar }: Props) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => setBar({ ...bar, rightButtons: rightButtons.filter((button) => !!button) }));
  return null;
}

export { NavBarForPages as NavBarForModals };

export default NavBarForPages;
