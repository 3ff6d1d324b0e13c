import { useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import type { PhotoResult } from '@/components/media/usePhotoPicker';
import { EXCEPTION_FILE_IS_NOT_VALID } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { useAppDispatch } from '@/store/store';
import { uploadFile } from '@/store/upload';
import { isFilled } from '@/utils/checks';
import { fetchTicketCommentCreate, fetchTicketCommentDelete } from './requests';

/** What is written, shown and taken back in the log of a ticket. A comment is a text or a file. */
export function useTicketComments(ticketId: string) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');

  const textSending = useAction(async () => {
    if (!isFilled(text)) return;
    await dispatch(fetchTicketCommentCreate({ ticketActivity: { text, ticketRef: ticketId } }));
    // What was typed meanwhile is the next comment.
    setText((latest) => (latest === text ? '' : latest));
  });

  const fileSending = useAction(async (result: PhotoResult) => {
    if ('errorType' in result) throw getErrorWithType(result.errorType);
    const stored = await uploadFile(result, { of: 'ticket' }).catch(() => undefined);
    if (!stored) throw getErrorWithType(EXCEPTION_FILE_IS_NOT_VALID);
    await dispatch(
      fetchTicketCommentCreate({ ticketActivity: { mediaKey: stored.key, text: null, ticketRef: ticketId } }),
    );
  });

  const removal = useAction(
    (ticketActivityId: string) => dispatch(fetchTicketCommentDelete({ ticketActivityId, ticketId })),
    { key: (ticketActivityId) => ticketActivityId },
  );

  return {
    isSending: textSending.isRunning || fileSending.isRunning,
    remove: removal.run,
    sendFile: fileSending.run,
    sendText: textSending.run,
    setText,
    text,
  };
}
