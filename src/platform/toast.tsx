import { useEffect } from 'react';
import { createLiveValue } from './live-value';
import { ToastCard, type ToastText } from './ToastCard';

const shownMsec = 2500;

/** A record, because equal texts shown one after the other are two toasts. */
const current = createLiveValue<{ text: ToastText } | undefined>(undefined);

/** Shows a short confirmation over everything; a newer one takes its place. */
export function showToast(text: ToastText) {
  current.set({ text });
}

/** Draws the toasts. Stands once, above all screens. */
export function ToastHost() {
  const toast = current.useValue();
  useEffect(() => {
    if (!toast) return undefined;
    const timer = setTimeout(() => current.set(undefined), shownMsec);
    return () => clearTimeout(timer);
  }, [toast]);
  return toast ? <ToastCard text={toast.text} /> : null;
}
