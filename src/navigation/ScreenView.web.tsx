import { useFocusEffect } from '@react-navigation/native';
import { type FocusEvent, useCallback, useRef } from 'react';
import whiteLabel from '../../config/white-label.json';
import type { ScreenViewProps } from './ScreenView';

/**
 * Tells the browser what a phone's system knows of a screen: its title, that it is a modal, and where the keyboard and
 * the screen reader go on when it opens or what covered it has gone.
 */
export function ScreenView({ children, isModal, name }: ScreenViewProps) {
  const view = useRef<HTMLElement>(null);
  const lastFocused = useRef<HTMLElement>(null);

  const label = name || whiteLabel.config.name;

  useFocusEffect(
    useCallback(() => {
      document.title = label;
    }, [label]),
  );

  useFocusEffect(
    useCallback(() => {
      const hasFocus = () => view.current?.contains(document.activeElement);
      // The page that the app starts with is read from its beginning, as any other.
      if (!navigator.userActivation?.hasBeenActive || hasFocus()) return;
      lastFocused.current?.focus({ preventScroll: true });
      if (!hasFocus()) view.current?.focus({ preventScroll: true });
    }, []),
  );

  const keepFocused = ({ currentTarget, target }: FocusEvent<HTMLElement>) => {
    // A dialog that the screen has opened stands elsewhere in the document.
    if (target instanceof HTMLElement && currentTarget.contains(target)) lastFocused.current = target;
  };

  const Region = isModal ? 'section' : 'main';
  return (
    <Region
      aria-label={label}
      aria-modal={isModal || undefined}
      onFocus={keepFocused}
      ref={view}
      role={isModal ? 'dialog' : undefined}
      style={style}
      tabIndex={-1}
    >
      {children}
    </Region>
  );
}

const style = { display: 'flex', flex: 1, flexDirection: 'column', minHeight: 0, outline: 'none' } as const;
