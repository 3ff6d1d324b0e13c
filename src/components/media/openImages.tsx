import { lazy, Suspense } from 'react';
import { openDialog } from '@/platform/dialog';

// Gestures and animations weigh as much as the app's whole first screen.
const ImageViewer = lazy(() => import('./ImageViewer'));

export interface ViewedFile {
  /** Without it the file is taken for a picture. */
  mime?: string | null;
  url: string;
}

interface Options {
  media: readonly ViewedFile[];
  selectedIndex?: number;
}

/** Shows pictures and videos over the whole window, beginning with the chosen one. */
export function openImages({ media, selectedIndex = 0 }: Options) {
  openDialog(
    (close) => (
      <Suspense>
        <ImageViewer media={media} onClose={close} selectedIndex={selectedIndex} />
      </Suspense>
    ),
    { isFull: true, onDismiss: () => undefined },
  );
}
