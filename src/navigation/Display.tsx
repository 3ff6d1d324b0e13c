import { Fragment, type ReactNode, useContext, useState } from 'react';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyScriptAbsent } from '@/components/bodies/PageBodyScriptAbsent';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useScreenFrame } from '@/components/nav-bars/ScreenFrame';
import { later, useLater } from '@/platform/later';
import { getModule } from './load';
import { SurroundingsContext } from './surroundings';
import type { ScreenName } from './table';

interface Props {
  children: ReactNode;
  /** What can be opened from here. */
  screens?: readonly ScreenName[];
}

/** Whether a page is a display, and what makes it one: it stays so, also after its person has signed in again. */
export function useDisplay(): [isDisplay: boolean, showDisplay: () => void] {
  const { isFullScreen } = useScreenFrame();
  const [isAsked, setIsAsked] = useState(false);
  return [isAsked || isFullScreen, () => setIsAsked(true)];
}

/**
 * Makes of a page a display for strangers, which there is no way back from. It begins with the code of all its screens:
 * months later the server may no longer have it.
 */
export function Display({ children, screens = [] }: Props) {
  const [code] = useState(() => later(() => Promise.all(screens.map((name) => getModule(name).load()))));
  const { missing, module } = useLater(code);
  // What crashes is shown anew within the display.
  const Boundary = useContext(SurroundingsContext)?.Boundary ?? Fragment;
  if (missing) return <PageBodyScriptAbsent missing={missing} />;
  if (!module) return <PageBodyLoader />;
  return (
    <>
      <NavBarForPages isFullScreen />
      <Boundary>{children}</Boundary>
    </>
  );
}
