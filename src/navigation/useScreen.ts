import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffectEvent, useRef } from 'react';
import type { Entry } from './entries';
import { closeScreen, isOpen, popToRoot, pushPage, replaceProps, showModal } from './stacks';
import type { ModalName, OpenProps, PageName, PropsArgument } from './table';

export function createScreen({ id, openers = [] }: Pick<Entry, 'id' | 'openers'>) {
  const own = [id, ...openers];
  let closesItself = false;
  /**
   * Whoever goes back before an answer has come doesn't want what it would have opened. A screen that closes itself may
   * still open what comes next.
   */
  const isLeft = () => !closesItself && !isOpen(id);
  return {
    /**
     * Takes out just this screen, whatever lies above it, and runs `then` once it has gone. An action or form that
     * awaits it stays busy until then, so that nobody sends it again while the screen leaves.
     */
    close: (then?: () => void) =>
      new Promise<void>((resolve) => {
        closesItself = true;
        const onGone = () => {
          then?.();
          resolve();
        };
        if (!closeScreen(id, onGone)) resolve();
      }),
    openModal<Name extends ModalName>(name: Name, ...[props]: PropsArgument<OpenProps<Name>>) {
      if (!isLeft()) showModal({ name, openers: own, props: { ...(props as object) } });
    },
    openPage<Name extends PageName>(name: Name, ...[props]: PropsArgument<OpenProps<Name>>) {
      if (!isLeft()) pushPage({ name, openers: own, props: { ...(props as object) } });
    },
    /** Back home. */
    popToRoot: () => popToRoot(id),
    /** Changes the query that the page was opened with, such as the selected tab, and the address bar with it. */
    setQuery: (query: Record<string, string | undefined>) => replaceProps(id, query),
  };
}

export type Screen = ReturnType<typeof createScreen>;

export const ScreenContext = createContext<Screen | undefined>(undefined);

/** What a screen can open and close, bound to the screen that asks. */
export function useScreen(): Screen {
  const screen = useContext(ScreenContext);
  if (!screen) throw new Error('Only a screen, and what is drawn in it, can open others.');
  return screen;
}

/** Runs each time the screen comes into view: when it opens, and when what covered it has gone. */
export function useAppeared(onAppeared: () => void) {
  const appeared = useEffectEvent(onAppeared);
  useFocusEffect(useCallback(() => appeared(), []));
}

/** Runs whenever the screen comes back into view, but not when it opens. */
export function useReappeared(onReappeared: () => void) {
  const hasAppeared = useRef(false);
  useAppeared(() => {
    if (hasAppeared.current) onReappeared();
    hasAppeared.current = true;
  });
}

/** Whether nothing covers the screen: no page, no modal. */
export const useIsInView = useIsFocused;
