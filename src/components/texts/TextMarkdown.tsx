import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
import { later, useLater } from '@/platform/later';
import { Boundary } from '../helpers/Boundary';
import type { MarkdownPicture } from './MarkdownBlocks';
import { StyledText } from './StyledText';
import { TextUniversalFootnote } from './TextUniversalFootnote';
import { TextWrapper } from './TextWrapper';

// The parser is heavy; most screens show no markdown.
const blocks = later(() => import('./MarkdownBlocks'));

/** A text without these characters says the same without the parser. */
const marks = /[*_`~#>|[\]\\<]|^\s*([-+=]|\d+[.)])|:\/\/|www\.|@/m;

interface Props {
  /** Markdown; elements that are ready are only wrapped. */
  children?: ReactNode;
  hasLinks?: boolean;
  /** For a text that a page is about. */
  isLarge?: boolean;
  /** Draws each picture in place of one as wide as the text. */
  renderPicture?: (picture: MarkdownPicture) => ReactNode;
  /** Draws the words themselves, without their markup. */
  renderText?: (text: string) => ReactNode;
  selectable?: boolean;
  /** Draws each run of text. */
  Text?: ComponentType<TextProps>;
}

function TextLarge(props: TextProps) {
  return <StyledText {...props} human="body" material="textAppearanceBodyLarge" />;
}

export function TextMarkdown({
  children,
  hasLinks,
  isLarge = false,
  renderPicture,
  renderText,
  selectable,
  Text = isLarge ? TextLarge : TextUniversalFootnote,
}: Props) {
  const isText = typeof children === 'string';
  const { missing, module } = useLater(blocks, { isDecoration: true, isNeeded: isText });
  if (!isText) return <View style={styles.block}>{children}</View>;
  if (!module) {
    // Keeps the room that the text will take.
    const isUnseen = !missing && marks.test(children);
    return (
      <Text aria-hidden={isUnseen} style={isUnseen && styles.unseen}>
        {children}
      </Text>
    );
  }
  return (
    <Boundary fallback={<Text>{children}</Text>} key={children}>
      <module.default
        hasLinks={hasLinks}
        isAiry={isLarge}
        renderPicture={renderPicture}
        renderText={renderText}
        selectable={selectable}
        Text={Text}
      >
        {children}
      </module.default>
    </Boundary>
  );
}

interface BlockProps extends Props {
  isPaddingLeftAndroid?: boolean;
}

/** Markdown as a paragraph of a body. */
export function TextUniversalMarkdownMedium({ isPaddingLeftAndroid, ...rest }: BlockProps) {
  return (
    <TextWrapper isPaddingLeftAndroid={isPaddingLeftAndroid}>
      <TextMarkdown {...rest} />
    </TextWrapper>
  );
}

const styles = StyleSheet.create({ block: { gap: 8, width: '100%' }, unseen: { opacity: 0 } });
