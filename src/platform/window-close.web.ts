/**
 * Called when the window is about to close or to load anew. The browser asks the person first, until the answered
 * function is called.
 */
export function onWindowClose(listener: () => void): () => void {
  const onUnload = (event: BeforeUnloadEvent) => {
    event.preventDefault();
    listener();
  };
  window.addEventListener('beforeunload', onUnload);
  return () => window.removeEventListener('beforeunload', onUnload);
}
