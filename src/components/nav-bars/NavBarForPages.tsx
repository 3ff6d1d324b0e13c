import { useLayoutEffect } from 'react';
import { type Bar, type BarButton, useScreenFrame } from './ScreenFrame';

/** A button, or what is left of a condition that doesn't hold. */
export type BarButtonIf = BarButton | false | null | undefined;

interface Props extends Omit<Bar, 'leftButtons' | 'rightButtons'> {
  rightButtons?: readonly BarButtonIf[];
}

/**
 * Draws nothing in the page: it keeps the screen's top bar equal to its properties.
 * An absent title leaves the title alone; absent buttons are removed.
 */
export function NavBarForPages({ rightButtons = [], ...bar }: Props) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => setBar({ ...bar, rightButtons: rightButtons.filter((button) => !!button) }));
  return null;
}

/** The same for a modal, which may also change its way out. */
export function NavBarForModals({ leftButtons, ...bar }: Props & Pick<Bar, 'leftButtons'>) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => {
    if (leftButtons) setBar({ leftButtons });
  });
  return <NavBarForPages {...bar} />;
}

export default NavBarForPages;
