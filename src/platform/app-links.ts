type Listener = (url: string) => void;

const listeners = new Set<Listener>();

/** Links into the app's own pages that were tapped inside the app. */
export function onAppLink(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function openAppLink(url: string) {
  for (const listener of listeners) listener(url);
}
