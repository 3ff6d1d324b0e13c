import { type RefObject, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInput } from 'react-native';
import { useAction } from '../../../components/helpers/useAction';
import { isFilled } from '../../../utils/checks';
import { getUserFullNameForMembershipActivated } from '../../people/names';
import type { Activity, ActivityReaction } from '../types';
import { getMentionSlug, getTextWithMentionsByUserId, type Mention } from './mentions';
import type { Comments } from './useComments';

interface Draft {
  mentions: readonly Mention[];
  /** The comment that it answers. */
  parentReactionRef?: string;
  text: string;
}

/** The comment that is being written. */
export function useCommentDraft(comments: Comments, field: RefObject<TextInput | null>) {
  const intl = useIntl();
  const [draft, setDraft] = useState<Draft>({ mentions: [], text: '' });

  const sending = useAction(async (activity: Activity) => {
    const { mentions, parentReactionRef, text } = draft;
    if (!isFilled(text)) return;
    await comments.add(getTextWithMentionsByUserId(mentions, text), parentReactionRef, activity);
    // What was typed meanwhile is the next comment, which answers nobody unless they were chosen meanwhile too.
    setDraft((latest) => ({
      mentions: latest.mentions,
      parentReactionRef: latest.mentions === mentions ? undefined : latest.parentReactionRef,
      text: latest.text === text ? '' : latest.text,
    }));
  });

  const reply = ({ id: parentReactionRef, user, userRef }: ActivityReaction) => {
    const slug = getMentionSlug(getUserFullNameForMembershipActivated(intl, user));
    setDraft(({ text }) =>
      userRef && slug
        ? { mentions: [{ id: userRef, slug }], parentReactionRef, text: `@${slug} ` }
        : { mentions: [], parentReactionRef, text },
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
