import { lazy, Suspense } from 'react';
import { openDialog } from '../../platform/dialog';

// Gestures and animations weigh as much as the app's whole first screen.
const ImageViewer = lazy(() => import('./ImageViewer'));

interface Options {
  media: readonly { url: string }[];
  selectedIndex?: number;
}

/** Shows pictures over the whole window, beginning with the chosen one. */
export function openImages({ media, selectedIndex = 0 }: Options) {
  openDialog(
    (close) => (
      <Suspense>
        <ImageViewer onClose={close} selectedIndex={selectedIndex} urls={media.map(({ url }) => url)} />
      </Suspense>
    ),
    { isFull: true, onDismiss: () => undefined },
  );
}
