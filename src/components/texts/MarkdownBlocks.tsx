/*
 * Turns a markdown string into native views and texts. `parse` makes a tree of tokens with
 * `marked`; `Blocks` draws the block tokens and calls itself for quotes and, through
 * `MarkdownList`, for list items, while `drawInline` draws what stands within a line. The caller's
 * `Text` draws the runs of text, and the options travel down unchanged, apart from `depth`, which
 * grows with each nesting. Pictures that stand directly in a paragraph are lifted out of it,
 * because they are drawn as blocks of their own.
 */
import { marked, type Token, type Tokens } from 'marked';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { StyleSheet, type TextProps, type TextStyle, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { ImageByUrl } from '../media/ImageByUrl';

export interface MarkdownPicture {
  alt: string;
  url: string;
}

interface Props {
  children: string;
  /** False where no way may lead on: what a link says stands there with its address, to be read. */
  hasLinks?: boolean;
  /** Further apart, for larger letters. */
  isAiry?: boolean;
  renderPicture?: (picture: MarkdownPicture) => ReactNode;
  renderText?: (text: string) => ReactNode;
  selectable?: boolean;
  Text: ComponentType<TextProps>;
}

/**
 * The keys are token types of `marked`. A type that isn't listed gets no `Text` of its own and
 * takes the look of the text around it. `codespan` also serves for whole blocks of code.
 */
const inlineStyles: Record<string, TextStyle> = {
  codespan: { fontFamily: 'monospace' },
  del: { textDecorationLine: 'line-through' },
  em: { fontStyle: 'italic' },
  strong: { fontWeight: '700' },
};

/**
 * The lexer leaves entities as they were written, and a native text would show them so. One pass
 * replaces the known ones: "&amp;lt;" becomes "&lt;" and not "<". An unknown name stays as it is.
 */
const entities: Record<string, string> = { amp: '&', gt: '>', lt: '<', nbsp: '\u00a0', quot: '"', '#39': "'" };
const decode = (text: string) => text.replace(/&(#39|\w+);/g, (entity, name: string) => entities[name] ?? entity);

/** Content comes from other people: a link may lead to a page, a mail or a call, and run nothing. */
const isSafeLink = (href: string) => /^(https?|mailto|tel):/i.test(href);

/** Keys of nodes that have no identity but their place. */
const withKeys = <Node,>(nodes: readonly Node[], draw: (node: Node, index: number) => ReactNode) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a parsed text is drawn anew as a whole
  nodes.map((node, index) => <Fragment key={index}>{draw(node, index)}</Fragment>);

function drawInline(token: Token, drawing: Pick<Props, 'hasLinks' | 'renderText' | 'Text'>): ReactNode {
  // Inside a link only `Text` is kept, so `renderText` can't put a second thing to tap into the
  // link's words.
  const { renderText, Text } = drawing;
  // What stands in a link leads where the link does.
  const inner = token.type === 'link' ? { Text } : drawing;
  const children =
    'tokens' in token && token.tokens ? withKeys(token.tokens, (child) => drawInline(child, inner)) : null;
  // Raw tags vanish here, but the words between an opening and a closing tag are tokens of their
  // own and stay.
  switch (token.type) {
    case 'br':
      return '\n';
    case 'html':
      return null;
    case 'link': {
      // Relative addresses and other schemes fail the check: the words stay, without a link or an
      // address.
      if (!isSafeLink(token.href)) return children;
      if (drawing.hasLinks !== false) return <ActionLinkBlue href={token.href}>{children}</ActionLinkBlue>;
      // Without links, "call" leading to "tel:123" reads "call (123)". Where the words are already
      // the end of the address, as "123" would be, nothing is added, so that it isn't said twice.
      const address = token.href.replace(/^(mailto|tel):/i, '');
      return address.endsWith(token.text) ? children : [children, ` (${address})`];
    }
    default: {
      const style = inlineStyles[token.type];
      const text = decode('text' in token ? token.text : token.raw);
      // Nested tokens win over the token's own text, which would repeat them with their marks.
      // `renderText` therefore gets only plain words at the ends of the tree, not code.
      const content = children ?? (token.type === 'text' && renderText ? renderText(text) : text);
      return style ? <Text style={style}>{content}</Text> : content;
    }
  }
}

const isImage = (token: Token): token is Tokens.Image => token.type === 'image';
const isVisible = ({ raw, type }: Token) => type !== 'br' && raw.trim() !== '';

/** A picture stands on its own, also when it was written into a line. */
function splitAtPictures(tokens: readonly Token[]): Token[][] {
  // Each picture becomes a run of its own and opens a new one for what follows. The tokens "a",
  // picture, break, "b" give the runs [a], [picture], [break, b].
  const runs: Token[][] = [[]];
  for (const token of tokens) {
    if (isImage(token)) runs.push([token], []);
    else runs.at(-1)?.push(token);
  }
  // Breaks and blanks at the edges of a run would leave empty lines beside a picture, so [break,
  // b] becomes [b]. A run with nothing visible gives slice(-1, 0), which is empty, and is filtered
  // out.
  return runs
    .map((run) => run.slice(run.findIndex(isVisible), run.findLastIndex(isVisible) + 1))
    .filter(({ length }) => length > 0);
}

const renderWide = ({ alt, url }: MarkdownPicture) => (
  <ImageByUrl alt={alt} style={styles.picture} styleAspectRatio={16 / 9} url={url} />
);

/**
 * An ordered list counts on from its own start: with a start of 3, the second item shows "4.".
 * Numbers can be read aloud, while the bullet is hidden from screen readers as mere decoration.
 */
function MarkdownList({ list, ...rest }: Omit<BlocksProps, 'tokens'> & { list: Tokens.List }) {
  return (
    <View role="list" style={rest.isAiry ? styles.listAiry : styles.list}>
      {withKeys(list.items, (item, index) => (
        <View role="listitem" style={styles.item}>
          <rest.Text aria-hidden={!list.ordered}>
            {list.ordered ? `${Number(list.start || 1) + index}.` : '•'}
          </rest.Text>
          <View style={styles.itemContent}>
            <Blocks {...rest} tokens={item.tokens} />
          </View>
        </View>
      ))}
    </View>
  );
}

/** Nobody reads deeper, and a browser that has to draw it may hang. */
const DEEPEST = 12;

interface BlocksProps extends Omit<Props, 'children'> {
  depth?: number;
  tokens: readonly Token[];
}

function Blocks({ depth = 0, tokens, ...rest }: BlocksProps) {
  const { colors } = useTheme();
  // Only quotes and lists take `inner`, so `depth` counts nesting and not the number of blocks.
  const inner = { ...rest, depth: depth + 1 };
  const { renderPicture = renderWide, selectable, Text } = rest;
  // The outermost blocks have depth 0, so 13 levels are drawn. What lies deeper appears as its
  // markdown source, and the recursion ends there.
  if (depth > DEEPEST) return <Text selectable={selectable}>{tokens.map(({ raw }) => raw).join('')}</Text>;
  return withKeys(tokens, (token) => {
    switch (token.type) {
      case 'blockquote':
        return (
          <View style={[styles.quote, { borderColor: colors.surfaceVariant }]}>
            <Blocks {...inner} tokens={token.tokens ?? []} />
          </View>
        );
      case 'code':
        return (
          <Text selectable={selectable} style={inlineStyles.codespan}>
            {token.text}
          </Text>
        );
      // Headings of different levels look the same here.
      case 'heading':
        return (
          <Text role="heading" selectable={selectable} style={getFontStyle('textAppearanceTitleMedium')}>
            {withKeys(token.tokens ?? [], (child) => drawInline(child, rest))}
          </Text>
        );
      case 'hr':
        return <View style={[styles.rule, { backgroundColor: colors.surfaceVariant }]} />;
      case 'html':
      case 'space':
        return null;
      case 'list':
        return <MarkdownList {...inner} list={token as Tokens.List} />;
      default: {
        // Paragraphs land here, as do the texts of list items. A table has neither inline tokens
        // nor a text, so `drawInline` falls back to its source.
        const inline = 'tokens' in token ? (token.tokens ?? []) : [];
        if (!inline.some(isImage)) return <Text selectable={selectable}>{drawInline(token, rest)}</Text>;
        return withKeys(splitAtPictures(inline), (run) => {
          const [first] = run;
          if (first && isImage(first)) return renderPicture({ alt: first.text, url: first.href });
          return <Text selectable={selectable}>{withKeys(run, (child) => drawInline(child, rest))}</Text>;
        });
      }
    }
  });
}

/** The parser takes seconds for a paragraph that has many more. */
const MOST_MARKS = 500;

const isParagraphReadable = (paragraph: string) => (paragraph.match(/[*_]/g)?.length ?? 0) <= MOST_MARKS;

/**
 * A single paragraph with 501 or more asterisks and underscores keeps the whole text from the
 * parser. It then becomes one text token, which `Blocks` draws with its marks visible. Otherwise
 * `breaks` turns single newlines into line breaks.
 */
const parse = (text: string): Token[] =>
  text.split(/\n\s*\n/).every(isParagraphReadable)
    ? marked.lexer(text, { breaks: true, gfm: true })
    : [{ raw: text, text, type: 'text' }];

/** Markdown as native texts. */
export default function MarkdownBlocks({ children, ...rest }: Props) {
  return (
    <View style={[styles.blocks, rest.isAiry && styles.blocksAiry]}>
      <Blocks {...rest} tokens={parse(children)} />
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8, width: '100%' },
  blocksAiry: { gap: 16 },
  item: { flexDirection: 'row', gap: 8 },
  itemContent: { flex: 1, gap: 4 },
  list: { gap: 4 },
  listAiry: { gap: 8 },
  picture: { borderRadius: 12 },
  quote: { borderStartWidth: 4, gap: 8, paddingStart: 8 },
  rule: { height: 1, marginVertical: 8 },
});
