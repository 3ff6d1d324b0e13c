import { useRef, useState } from 'react';
import { v1 as createId } from 'uuid';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import type { PhotoResult, PickedImage } from '@/components/media/usePhotoPicker';
import { EXCEPTION_FILE_NOT_FOUND } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { type StoredFile, uploadFile } from '@/store/upload';
import type { ActivityAttachments } from '../types';

/** A photo or video of a post that is being written. */
export interface MediaItem {
  id: string;
  mime?: string | null;
  previewUri: string;
  /** Where it lies, once it has been uploaded. */
  stored?: StoredFile;
}

async function store(image: PickedImage): Promise<StoredFile> {
  const stored = await uploadFile(image, { of: 'stream' });
  if (!stored) throw getErrorWithType(EXCEPTION_FILE_NOT_FOUND);
  return stored;
}

/** Files are uploaded as soon as they are picked, side by side. */
export function useMedia(initial: ActivityAttachments['media']) {
  const alertError = useErrorAlert();
  const [items, setItems] = useState<readonly MediaItem[]>(() =>
    (initial ?? []).map(({ key, mime, url }) => ({ id: createId(), mime, previewUri: url, stored: { key, url } })),
  );
  // What sends the post reads them after a wait.
  const latest = useRef(items);
  const uploads = useRef(new Map<string, Promise<boolean>>());
  const change = (edit: (former: readonly MediaItem[]) => readonly MediaItem[]) => {
    latest.current = edit(latest.current);
    setItems(latest.current);
  };

  const remove = (id: string) => {
    uploads.current.delete(id);
    change((former) => former.filter((item) => item.id !== id));
  };

  /** Answers whether the post can do with what has become of the file. */
  const upload = (id: string, image: PickedImage): Promise<boolean> =>
    store(image).then(
      (stored) => {
        change((former) => former.map((item) => (item.id === id ? { ...item, stored } : item)));
        uploads.current.delete(id);
        return true;
      },
      (error) => {
        // Nobody misses a file that was taken out meanwhile.
        if (!latest.current.some((item) => item.id === id)) return true;
        remove(id);
        alertError(error);
        return false;
      },
    );

  return {
    add: (result: PhotoResult) => {
      if ('errorType' in result) return alertError(getErrorWithType(result.errorType));
      const id = createId();
      const previewUri = result.base64 ?? result.pathNative;
      change((former) => [...former, { id, mime: result.mime, previewUri }]);
      uploads.current.set(id, upload(id, result));
    },
    getStored: () => latest.current.flatMap(({ stored }) => stored ?? []),
    items,
    remove,
    /** Answers whether all files have arrived. */
    waitForUploads: async () => (await Promise.all(uploads.current.values())).every(Boolean),
  };
}
