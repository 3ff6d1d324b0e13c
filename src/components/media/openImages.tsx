import { DialogCard } from '@/platform/DialogCard';
import { openDialog } from '@/platform/dialog';
import { later, useLater } from '@/platform/later';
import { ScriptAbsent } from '@/platform/ScriptAbsent';
import { Loader } from '../base/Loader';
import type { ImageViewerProps } from './ImageViewer';

// Gestures and animations weigh as much as the app's whole first screen.
const viewer = later(() => import('./ImageViewer'));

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
  openDialog((close) => <ImageViewer media={media} onClose={close} selectedIndex={selectedIndex} />, {
    isFull: true,
    onDismiss: () => undefined,
  });
}

function ImageViewer(props: ImageViewerProps) {
  const { missing, module } = useLater(viewer);
  if (module) return <module.default {...props} />;
  const content = missing ? <ScriptAbsent missing={missing} onCancel={props.onClose} /> : <Loader styleHeight={120} />;
  return <DialogCard content={content} onDismiss={props.onClose} />;
}
