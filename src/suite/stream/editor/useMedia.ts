import { useRef, useState } from 'react';
import { v1 as createId } from 'uuid';
import type { MediaItem } from '@/components/media/MediaList';
import { type PhotoResult, type PickedImage, sharedMedia, usePhotoPicker } from '@/components/media/usePhotoPicker';
import { useUploadAlert } from '@/components/media/useUploadAlert';
import { EXCEPTION_FILE_NOT_FOUND } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { type StoredFile, uploadFile } from '@/store/upload';
import type { ActivityAttachments } from '../types';

/** A photo or video of a post that is being written. */
interface PostMedia extends MediaItem {
  /** As it was picked; absent in a post that is edited. */
  image?: PickedImage;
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
  const alertError = useUploadAlert();
  const { isPicking, openCamera, openLibrary } = usePhotoPicker();
  const [items, setItems] = useState<readonly PostMedia[]>(() =>
    (initial ?? []).map(({ key, mime, url }) => ({ id: createId(), mime, previewUri: url, stored: { key, url } })),
  );
  // What sends the post reads them after a wait.
  const latest = useRef(items);
  const uploads = useRef(new Map<string, Promise<boolean>>());
  const change = (edit: (former: readonly PostMedia[]) => readonly PostMedia[]) => {
    latest.current = edit(latest.current);
    setItems(latest.current);
  };
  const mark = (id: string, part: Pick<PostMedia, 'stored' | 'upload'>) =>
    change((former) => former.map((item) => (item.id === id ? { ...item, ...part } : item)));

  /** Answers whether the post can do with what has become of the file. */
  const upload = (id: string, image: PickedImage): Promise<boolean> =>
    store(image).then(
      (stored) => {
        mark(id, { stored, upload: undefined });
        return true;
      },
      (error) => {
        // Nobody misses a file that was taken out meanwhile.
        if (!latest.current.some((item) => item.id === id)) return true;
        mark(id, { upload: 'failed' });
        alertError(error);
        return false;
      },
    );

  const begin = ({ id, image }: PostMedia) => {
    if (!image) return;
    mark(id, { upload: 'running' });
    const running = upload(id, image);
    uploads.current.set(id, running);
    void running.then(() => uploads.current.delete(id));
  };
  const retry = (isMeant: (item: PostMedia) => boolean) =>
    latest.current.filter((item) => item.upload === 'failed' && isMeant(item)).forEach(begin);

  const add = (result: PhotoResult) => {
    if ('errorType' in result) return alertError(getErrorWithType(result.errorType));
    const item = { id: createId(), image: result, mime: result.mime, previewUri: result.base64 ?? result.pathNative };
    change((former) => [...former, item]);
    begin(item);
  };

  return {
    choose: () => openLibrary({ ...sharedMedia, multiple: true }, add),
    getStored: () => latest.current.flatMap(({ stored }) => stored ?? []),
    isPicking,
    items,
    remove: (id: string) => {
      uploads.current.delete(id);
      change((former) => former.filter((item) => item.id !== id));
    },
    retry: (id: string) => retry((item) => item.id === id),
    take: () => openCamera(sharedMedia, add),
    /** Answers whether all files have arrived. Those that hadn't are tried again: whoever sends the post wants them in. */
    waitForUploads: async () => {
      retry(() => true);
      return (await Promise.all(uploads.current.values())).every(Boolean);
    },
  };
}
