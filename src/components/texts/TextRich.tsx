/*
 * Splits plain text into tokens with `parseText` and draws each as words, a link or whatever the
 * caller's renderer returns. `TextRich` does so for strings among its children and wraps the
 * result in one `Text`; `renderTokens` gives the same pieces without a wrapper. Hashtags and
 * mentions depend on their renderers alone, and `hasLinks` governs the other links.
 */
import { Children, type ComponentType, Fragment, type ReactNode } from 'react';
import type { TextProps } from 'react-native';
import { parseText, type TextToken } from '@/utils/text-tokens';
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { openURLInAppOrEmbedded, prependHttp } from '../feedback/openURL';
import { TextUniversalFootnote } from './TextUniversalFootnote';

export interface TextTokenRenderers {
  /** Addresses and phone numbers can be tapped. */
  hasLinks?: boolean;
  /** `hashtag` is without its "#"; `value` is as written. */
  renderHashtag?: (token: { hashtag: string; value: string }) => ReactNode;
  /** `mention` is what follows "@". */
  renderMention?: (token: { mention: string; value: string }) => ReactNode;
}

interface Props extends TextProps, TextTokenRenderers {
  Text?: ComponentType<TextProps>;
}

const schemes = { email: 'mailto:', phone: 'tel:' } as const;

function renderToken(token: TextToken, { hasLinks, renderHashtag, renderMention }: TextTokenRenderers): ReactNode {
  const { type, value } = token;
  // Without a renderer, or when it returns null or undefined, the token stays as written, so no
  // words get lost.
  if (type === 'hashtag') return renderHashtag?.({ hashtag: token.name, value }) ?? value;
  if (type === 'mention') return renderMention?.({ mention: token.name, value }) ?? value;
  if (type === 'text' || !hasLinks) return value;
  if (type === 'link') {
    return (
      <ActionLinkBlue href={prependHttp(value)} hrefOpenMobile={openURLInAppOrEmbedded}>
        {value}
      </ActionLinkBlue>
    );
  }
  // Only emails and phone numbers are left here. Spaces are taken out of the address but stay in
  // what is shown: "+1 23 45" leads to "tel:+12345".
  return <ActionLinkBlue href={schemes[type] + value.replaceAll(' ', '')}>{value}</ActionLinkBlue>;
}

export const renderTokens = (text: string, renderers: TextTokenRenderers): ReactNode =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
  parseText(text).map((token, index) => <Fragment key={index}>{renderToken(token, renderers)}</Fragment>);

/** A text whose hashtags and mentions are drawn by the caller. */
export function TextRich({
  children,
  hasLinks,
  renderHashtag,
  renderMention,
  Text = TextUniversalFootnote,
  ...rest
}: Props) {
  // Only strings that are direct children are parsed. Elements pass through as they are, with any
  // text inside them untouched.
  return (
    <Text {...rest}>
      {Children.map(children, (child) =>
        typeof child === 'string' ? renderTokens(child, { hasLinks, renderHashtag, renderMention }) : child,
      )}
    </Text>
  );
}
