const isField = (target: EventTarget | null) => target instanceof Element && target.matches('input, textarea');

/**
 * Called when Escape is let go outside a field, where the key belongs to suggestions and the browser's own pickers.
 * A dialog above the screens keeps it to itself.
 */
export function onEscapeKey(listener: () => void): () => void {
  const onKeyUp = ({ key, target }: KeyboardEvent) => {
    if (key === 'Escape' && !isField(target)) listener();
  };
  window.addEventListener('keyup', onKeyUp);
  return () => window.removeEventListener('keyup', onKeyUp);
}
