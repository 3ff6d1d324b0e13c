import { Platform, StyleSheet } from 'react-native';
import { COLUMN, EDGE, INDENT } from '../layout/sizes';
import { StyledText, type StyledTextProps } from '../texts/StyledText';

interface Props extends Pick<StyledTextProps, 'numberOfLines' | 'styleColor' | 'styleTextAlign'> {
  isPaddingLeftAndroid?: boolean;
  /** Among many short sections. */
  isSmall?: boolean;
  /** Above a grid, which takes the whole width. */
  isWide?: boolean;
  label?: string;
  noMarginTop?: boolean;
}

/** A heading inside a body, above its rows and texts. */
export function SectionTitle({
  isPaddingLeftAndroid = false,
  isSmall = false,
  isWide = false,
  label,
  noMarginTop = false,
  ...rest
}: Props) {
  return (
    <StyledText
      {...rest}
      material={isSmall ? 'textAppearanceTitleMedium' : 'textAppearanceTitleLarge'}
      role="heading"
      style={[
        styles.title,
        isWide && styles.wide,
        noMarginTop && styles.noMarginTop,
        isPaddingLeftAndroid && Platform.OS !== 'ios' && styles.indent,
      ]}
    >
      {label}
    </StyledText>
  );
}

/** The same in the middle: a name under a photo. */
export function TextUniversalTitle(props: Omit<Props, 'isPaddingLeftAndroid' | 'styleTextAlign'>) {
  return <SectionTitle {...props} styleTextAlign="center" />;
}

const styles = StyleSheet.create({
  indent: { paddingStart: INDENT },
  noMarginTop: { marginTop: 0 },
  title: { ...COLUMN, marginBottom: 8, marginTop: 24, paddingHorizontal: EDGE },
  wide: { maxWidth: '100%' },
});
