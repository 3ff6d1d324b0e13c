import { useState } from 'react';
import { v1 as createId } from 'uuid';
import { useAction } from '@/components/helpers/useAction';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import type { MediaItem } from '@/components/media/MediaList';
import type { PhotoResult, PickedImage } from '@/components/media/usePhotoPicker';
import { useUnsavedWork } from '@/components/nav-bars/ScreenFrame';
import { EXCEPTION_FILE_IS_NOT_VALID } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { useAppDispatch } from '@/store/store';
import { uploadFile } from '@/store/upload';
import { isFilled } from '@/utils/checks';
import { fetchTicketCommentCreate, fetchTicketCommentDelete } from './requests';

interface UnsentFile {
  id: string;
  image: PickedImage;
  /** Where it lies, once it has been uploaded. */
  key?: string;
}

async function store(image: PickedImage): Promise<string> {
  const stored = await uploadFile(image, { of: 'ticket' }).catch(() => undefined);
  if (!stored) throw getErrorWithType(EXCEPTION_FILE_IS_NOT_VALID);
  return stored.key;
}

/** Photos and videos, each a comment of its own. What couldn't be sent waits for another try. */
function useTicketFiles(ticketId: string) {
  const dispatch = useAppDispatch();
  const alertError = useErrorAlert();
  const [files, setFiles] = useState<readonly UnsentFile[]>([]);
  useUnsavedWork(files.length > 0);
  const remove = (id: string) => setFiles((former) => former.filter((file) => file.id !== id));

  const sending = useAction(
    async ({ id, image, key }: UnsentFile) => {
      const mediaKey = key ?? (await store(image));
      // Another try is known by its key, if the answer to this one gets lost.
      setFiles((former) => former.map((file) => (file.id === id ? { ...file, key: mediaKey } : file)));
      await dispatch(fetchTicketCommentCreate({ ticketActivity: { mediaKey, text: null, ticketRef: ticketId } }));
      remove(id);
    },
    { key: ({ id }) => id },
  );

  return {
    isSending: sending.isRunning,
    items: files.map(
      ({ id, image }): MediaItem => ({
        id,
        mime: image.mime,
        previewUri: image.base64 ?? image.pathNative,
        upload: sending.isRunningFor(id) ? 'running' : 'failed',
      }),
    ),
    remove,
    retry: (id: string) => {
      const file = files.find((each) => each.id === id);
      if (file) void sending.run(file);
    },
    send: (result: PhotoResult) => {
      if ('errorType' in result) return alertError(getErrorWithType(result.errorType));
      const file = { id: createId(), image: result };
      setFiles((former) => [...former, file]);
      void sending.run(file);
    },
  };
}

/** What is written, shown and taken back in the log of a ticket. A comment is a text or a file. */
export function useTicketComments(ticketId: string) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const files = useTicketFiles(ticketId);

  const textSending = useAction(async () => {
    if (!isFilled(text)) return;
    await dispatch(fetchTicketCommentCreate({ ticketActivity: { text, ticketRef: ticketId } }));
    // What was typed meanwhile is the next comment.
    setText((latest) => (latest === text ? '' : latest));
  });

  const removal = useAction(
    (ticketActivityId: string) => dispatch(fetchTicketCommentDelete({ ticketActivityId, ticketId })),
    { key: (ticketActivityId) => ticketActivityId },
  );

  return {
    files,
    isSending: textSending.isRunning || files.isSending,
    remove: removal.run,
    sendText: textSending.run,
    setText,
    text,
  };
}
