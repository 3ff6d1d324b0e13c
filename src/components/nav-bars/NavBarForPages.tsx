import { useLayoutEffect } from 'react';
import { type Bar, useScreenFrame } from './ScreenFrame';

/**
 * Draws nothing in the page: it keeps the screen's top bar equal to its properties.
 * An absent title leaves the title alone; absent buttons are removed.
 */
export function NavBarForPages({ rightButtons, ...bar }: Omit<Bar, 'leftButtons'>) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => setBar({ ...bar, rightButtons }));
  return null;
}

/** The same for a modal, which may also change its way out. */
export function NavBarForModals(bar: Bar) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => setBar(bar));
  return null;
}

export default NavBarForPages;
