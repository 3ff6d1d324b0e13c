import { type RefObject, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAction } from '@/components/helpers/useAction';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { isFilled } from '@/utils/checks';
import type { Activity, ActivityReaction } from '../types';
import { getMentionSlug, getTextWithMentionsByUserId, type Mention } from './mentions';
import type { Comments } from './useComments';

interface Draft {
  mentions: readonly Mention[];
  /** The comment that it answers. */
  parentReactionRef?: string;
  text: string;
}

/** What was typed, without the name of whoever it answered until now. */
function getTyped({ mentions: [answered], text }: Draft) {
  const start = answered ? `@${answered.slug} ` : '';
  return text.startsWith(start) ? text.slice(start.length) : text;
}

/** The comment that is being written; `onSent` runs when it is drawn among the others. */
export function useCommentDraft(
  comments: Comments,
  field: RefObject<{ focus: () => void } | null>,
  onSent: () => void,
) {
  const intl = useIntl();
  const [draft, setDraft] = useState<Draft>({ mentions: [], text: '' });

  const sending = useAction(async (activity: Activity) => {
    const { mentions, parentReactionRef, text } = draft;
    if (!isFilled(text)) return;
    await comments.add(getTextWithMentionsByUserId(mentions, text), parentReactionRef, activity);
    // What was typed meanwhile is the next comment, which answers nobody unless they were chosen meanwhile too.
    setDraft((latest) => ({
      ...latest,
      parentReactionRef: latest.parentReactionRef === parentReactionRef ? undefined : latest.parentReactionRef,
      text: latest.text === text ? '' : latest.text,
    }));
    requestAnimationFrame(onSent);
  });

  const reply = ({ id: parentReactionRef, user, userRef }: ActivityReaction) => {
    const slug = getMentionSlug(getUserFullNameForMembershipActivated(intl, user));
    setDraft((latest) =>
      userRef && slug
        ? {
            mentions: [{ id: userRef, slug }, ...latest.mentions],
            parentReactionRef,
            text: `@${slug} ${getTyped(latest)}`,
          }
        : { ...latest, parentReactionRef },
    );
    field.current?.focus();
  };

  return {
    isMentioned: (name: string) => draft.mentions.some(({ slug }) => slug === name),
    isSending: sending.isRunning,
    reply,
    send: sending.run,
    setText: (text: string) => setDraft((latest) => ({ ...latest, text })),
    text: draft.text,
  };
}

export type CommentDraft = ReturnType<typeof useCommentDraft>;
