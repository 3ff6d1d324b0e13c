import { Children, type ComponentType, Fragment, type ReactNode } from 'react';
import type { TextProps } from 'react-native';
import { TextUniversalFootnote } from './TextUniversalFootnote';

export interface TextTokenRenderers {
  /** `hashtag` is without its "#"; `value` is as written. */
  renderHashtag?: (token: { hashtag: string; value: string }) => ReactNode;
  /** `mention` is what follows "@". */
  renderMention?: (token: { mention: string; value: string }) => ReactNode;
}

interface Props extends TextProps, TextTokenRenderers {
  Text?: ComponentType<TextProps>;
}

// Not inside a word, an address or a character code.
const tokenPattern = /(?<![\p{L}\p{N}_/&.])([#@][\p{L}\p{N}_-]+)/u;

function renderTokens(text: string, { renderHashtag, renderMention }: TextTokenRenderers): ReactNode {
  return text.split(tokenPattern).map((value, index) => {
    // The pattern's own matches stand at the odd places.
    const isToken = index % 2 === 1;
    const name = value.slice(1);
    const drawn = value.startsWith('#')
      ? renderHashtag?.({ hashtag: name, value })
      : renderMention?.({ mention: name, value });
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
    return <Fragment key={index}>{isToken ? (drawn ?? value) : value}</Fragment>;
  });
}

/** A text whose hashtags and mentions are drawn by the caller. */
export function TextRich({ children, renderHashtag, renderMention, Text = TextUniversalFootnote, ...rest }: Props) {
  return (
    <Text {...rest}>
      {Children.map(children, (child) =>
        typeof child === 'string' ? renderTokens(child, { renderHashtag, renderMention }) : child,
      )}
    </Text>
  );
}
