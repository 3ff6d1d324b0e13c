import { useRef, useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import { useIsOpen } from '@/components/helpers/useIsOpen';
import { takeTyped } from '@/components/inputs/short-codes';
import { useUnsavedWork } from '@/components/nav-bars/ScreenFrame';
import { isAnswerLost } from '@/store/errors';
import type { StoredFile } from '@/store/upload';
import type { Edit } from '@/utils/changes';
import { isFilled } from '@/utils/checks';
import type { ActivityDraft, LinkPreview } from '../types';
import { useLinkPreviews } from './useLinkPreviews';
import { useMedia } from './useMedia';

type Content = Pick<ActivityDraft, 'attachments' | 'text'>;

const getContent = (files: readonly StoredFile[], og: LinkPreview | null | undefined, text: string): Content => ({
  attachments: { media: files.map(({ key, url }) => ({ key, url })), og: og ?? undefined },
  text,
});

/** A post that is being written or changed: its text, its files, and the page that it links to. */
export function usePostEditor(initial: Content, send: (content: Content, edit: Edit<Content>) => Promise<unknown>) {
  const [before] = useState(() =>
    getContent(initial.attachments?.media ?? [], initial.attachments?.og, initial.text ?? ''),
  );
  const [text, setText] = useState(initial.text ?? '');
  const links = useLinkPreviews(initial.attachments?.og, initial.text ?? '');
  const media = useMedia(initial.attachments?.media);
  const [start] = useState({ items: media.items, text });
  useUnsavedWork(text !== start.text || media.items !== start.items);
  const latestText = useRef(text);
  const isOpen = useIsOpen();
  /** A try whose answer got lost may have changed it all the same: to put something back is a change, too. */
  const isInDoubt = useRef(false);

  const sending = useAction(async () => {
    // Without one of its files the post isn't what its author wants to send.
    const isComplete = await media.waitForUploads();
    if (!isComplete) return;
    const og = await links.fetchPreview();
    if (!isOpen.current) return;
    const after = getContent(media.getStored(), og, latestText.current);
    await send(after, { after, before: isInDoubt.current ? {} : before }).catch((error) => {
      isInDoubt.current ||= isAnswerLost(error);
      throw error;
    });
  });

  return {
    canSubmit: !sending.isRunning && !media.isPicking && (media.items.length > 0 || isFilled(text)),
    change: (typed: string) => {
      const next = takeTyped(typed);
      latestText.current = next;
      setText(next);
      links.onTextChange(next);
    },
    dismissPreview: links.dismiss,
    isBusy: sending.isRunning,
    media,
    /** Photos take its place. */
    preview: media.items.length === 0 ? links.preview : undefined,
    submit: sending.run,
    text,
  };
}

export type Editor = ReturnType<typeof usePostEditor>;
