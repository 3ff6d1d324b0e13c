import { parseText } from '@/utils/text-tokens';

/** Somebody in a comment: written as "@" and the slug, sent as "@" and the id. */
export interface Mention {
  id: string;
  slug: string;
}

/** A name as one word, which can follow "@". */
export const getMentionSlug = (name: string) => name.replace(/[^\p{L}\p{M}\p{N}_]+/gu, '-').replace(/^-+|-+$/g, '');

/** Only whole words: of "@Annabel" nothing is Ann's. */
export const getTextWithMentionsByUserId = (mentions: readonly Mention[], text: string) =>
  parseText(text)
    .map((token) => {
      const mention = token.type === 'mention' && mentions.find(({ slug }) => slug === token.name);
      return mention ? `@${mention.id}` : token.value;
    })
    .join('');
