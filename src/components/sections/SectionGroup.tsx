import { Children, isValidElement, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { GroupIconsProvider } from '../base/group-icons';
import { Loader } from '../base/Loader';
import { PaddedContext } from '../base/TextBlock';
import { ButtonsRowColumn } from '../buttons/ButtonsRowColumn';
import { BUTTON_FULL_ANDROID_HEIGHT, COLUMN, EDGE, RADIUS } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';
import { SectionFooterError } from './SectionFooterError';

export interface GroupProps {
  children?: ReactNode;
  /** The group stands out from its neighbours. */
  contentIsInverted?: boolean;
  /** For free text in place of rows. */
  contentIsPadding?: boolean;
  contentIsTransparentWeb?: boolean;
  /** A list shows a paragraph per text. */
  footer?: ReactNode | readonly string[];
  footerError?: ReactNode;
  footerWarning?: ReactNode;
  header?: string;
  headerIsLarge?: boolean;
  hideMarginBottom?: boolean;
  hideMarginHorizontalWeb?: boolean;
  hideMarginTop?: boolean;
  isLoading?: boolean;
  /** Takes the width that it is given, as a cell of a grid does. */
  isWide?: boolean;
  /** Paragraphs after the footer, which may hold more than text. */
  notes?: readonly ReactNode[];
}

function Footer({ children, color }: { children: ReactNode; color: string }) {
  return (
    <StyledText material="textAppearanceBodySmall" style={styles.footer} styleColor={color}>
      {children}
    </StyledText>
  );
}

/** A text with a link in it comes as a list too, of its pieces: only a list of nothing but texts is one of paragraphs. */
function getParagraphs(footer: GroupProps['footer']): readonly ReactNode[] {
  const isList = Array.isArray(footer) && footer.every((piece) => !piece || typeof piece === 'string');
  return (isList ? footer : [footer]).filter(Boolean);
}

/** Buttons that are alone in their section stand free: a container would make a row of them. */
function isButtonsAlone(children: ReactNode): boolean {
  const [only, ...others] = Children.toArray(children);
  return others.length === 0 && isValidElement(only) && only.type === ButtonsRowColumn;
}

/** Rows that belong together, under a header and above their explanations. */
export function SectionGroup({
  children,
  contentIsInverted = false,
  contentIsPadding = false,
  contentIsTransparentWeb = false,
  footer,
  footerError,
  footerWarning,
  header,
  headerIsLarge = false,
  hideMarginBottom = false,
  hideMarginHorizontalWeb = false,
  hideMarginTop = false,
  isLoading = false,
  isWide = false,
  notes = [],
}: GroupProps) {
  const { colors } = useTheme();
  const isWeb = Platform.OS === 'web';
  const surface = contentIsInverted ? colors.surfaceContainerHigh : colors.surfaceContainer;
  return (
    <View
      style={[
        styles.group,
        isWide && styles.grown,
        !hideMarginTop && styles.marginTop,
        !hideMarginBottom && styles.marginBottom,
        isWeb && hideMarginHorizontalWeb && styles.wide,
      ]}
    >
      {header && (
        <StyledText
          material={headerIsLarge ? 'textAppearanceTitleLarge' : 'textAppearanceTitleSmall'}
          role="heading"
          style={headerIsLarge ? styles.headerLarge : styles.header}
          styleColor={headerIsLarge ? colors.onSurface : colors.onSurfaceVariant}
        >
          {header}
        </StyledText>
      )}
      {(isLoading || children) && (
        <View
          style={[
            styles.content,
            { backgroundColor: isWeb && contentIsTransparentWeb ? undefined : surface },
            contentIsPadding && styles.padded,
            !isLoading && isButtonsAlone(children) && styles.free,
          ]}
        >
          {isLoading ? (
            <Loader styleHeight={BUTTON_FULL_ANDROID_HEIGHT} />
          ) : (
            <PaddedContext value={contentIsPadding}>
              <GroupIconsProvider>{children}</GroupIconsProvider>
            </PaddedContext>
          )}
        </View>
      )}
      {[...getParagraphs(footer), ...notes.filter(Boolean)].map((paragraph, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs are told apart by their place alone.
        <Footer color={colors.onSurfaceVariant} key={index}>
          {paragraph}
        </Footer>
      ))}
      {footerWarning && <Footer color={colors.yellow}>{footerWarning}</Footer>}
      {footerError && <SectionFooterError>{footerError}</SectionFooterError>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { borderRadius: RADIUS, overflow: 'hidden' },
  free: { backgroundColor: 'transparent', marginHorizontal: -EDGE, overflow: 'visible' },
  footer: { marginHorizontal: EDGE, marginTop: 8 },
  group: { ...COLUMN, paddingHorizontal: EDGE },
  grown: { maxWidth: '100%' },
  header: { marginBottom: 8, marginHorizontal: EDGE, marginTop: 4 },
  headerLarge: { marginBottom: 12, marginTop: 8 },
  marginBottom: { marginBottom: 8 },
  marginTop: { marginTop: 8 },
  padded: { padding: EDGE },
  wide: { paddingHorizontal: 0 },
});
