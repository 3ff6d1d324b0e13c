import { createContext, type ReactNode, useContext } from 'react';
import { LargeTitle } from '../nav-bars/LargeTitle';

const IsTitleDrawnContext = createContext(false);

/** The page's large title above what scrolls. Of nested bodies only the outermost draws it. */
export function BodyTitle({ children }: { children?: ReactNode }) {
  const isDrawn = useContext(IsTitleDrawnContext);
  return (
    <>
      {!isDrawn && <LargeTitle />}
      <IsTitleDrawnContext value>{children}</IsTitleDrawnContext>
    </>
  );
}
