import { Platform } from 'react-native';

interface Work {
  /** For what saves itself, only not yet. */
  save?: () => void;
}

const works = new Set<Work>();

/** A browser's window is gone before a save could end. Whoever stays, once the browser has asked them, finds it saved. */
function onWindowClose(event: BeforeUnloadEvent) {
  event.preventDefault();
  for (const { save } of works) save?.();
}

/**
 * Called while something that somebody typed would be lost with the page; what it answers is called when it's over.
 * Meanwhile browsers ask before they close the window or load it anew.
 */
export function addUnsavedWork(save?: () => void) {
  const work = { save };
  works.add(work);
  if (Platform.OS === 'web') window.addEventListener('beforeunload', onWindowClose);
  return () => {
    works.delete(work);
    if (Platform.OS === 'web' && !works.size) window.removeEventListener('beforeunload', onWindowClose);
  };
}

export const hasUnsavedWork = () => works.size > 0;
