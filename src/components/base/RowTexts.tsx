import { isValidElement, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { EDGE, FONT_SCALE_LARGE } from '../layout/sizes';
import type { RowBaseProps, RowLine } from '../list-items/row-props';
import { StyledText } from '../texts/StyledText';

export const isEmpty = (node: ReactNode) => node === undefined || node === null || node === '' || node === false;

function LineTexts({ isFixed, lines }: { isFixed: boolean; lines: readonly RowLine[] }) {
  const { colors } = useTheme();
  return lines.map(({ styleColor, text }, index) => {
    if (isEmpty(text)) return null;
    const key = `line${index}`;
    if (isValidElement(text)) return <View key={key}>{text}</View>;
    return (
      <StyledText
        key={key}
        material={index === 0 ? 'textAppearanceBodyLarge' : 'textAppearanceBodyMedium'}
        // Its last line says when or how much, which must not be cut; the height of a row that can't grow holds four.
        numberOfLines={isFixed ? (index === lines.length - 1 ? 2 : 1) : undefined}
        styleColor={styleColor ?? (index === 0 ? colors.onSurface : colors.onSurfaceVariant)}
      >
        {text}
      </StyledText>
    );
  });
}

interface Props extends RowBaseProps {
  isDescription: boolean;
  /** The row can't grow, so each text keeps to one line. */
  isFixed: boolean;
}

/** The texts of a row. A value that doesn't fit beside its label goes under it. */
export function RowTexts({
  isDescription,
  isDisabled = false,
  isFixed,
  isLoading = false,
  isMultiline = false,
  label,
  lines,
  renderLabel,
  renderValue,
  renderValueIOS,
  value,
  valueIsRed = false,
}: Props) {
  const { colors } = useTheme();
  const isLarge = useFontScale() >= FONT_SCALE_LARGE;
  // Whole words of a value count for more than the height of its row.
  const valueLines = isFixed ? 1 : isMultiline || isLarge ? undefined : 2;
  // The lowest row that can't grow holds two lines.
  const labelLines = isFixed ? (isEmpty(value) ? 2 : 1) : undefined;
  const labelText = (
    <StyledText material="textAppearanceBodyLarge" numberOfLines={labelLines} style={styles.text}>
      {label}
    </StyledText>
  );
  const valueText = (
    <StyledText
      material={isDescription ? 'textAppearanceBodyMedium' : 'textAppearanceBodyLarge'}
      numberOfLines={valueLines}
      style={styles.text}
      styleColor={valueIsRed ? colors.error : colors.onSurfaceVariant}
    >
      {value}
    </StyledText>
  );
  const drawValue = () => {
    if (isLoading || (isEmpty(value) && !renderValueIOS)) return null;
    if (Platform.OS === 'ios' && renderValueIOS) return renderValueIOS();
    return isEmpty(value) ? null : (renderValue?.(valueText) ?? valueText);
  };
  if (lines) {
    // Beside a value in large letters there isn't room for whole words.
    const isValueBelow = isLarge && !isFixed;
    return (
      <>
        <View style={[styles.column, isDisabled && styles.disabled]}>
          <LineTexts isFixed={isFixed} lines={lines} />
          {isValueBelow && drawValue()}
        </View>
        {!isValueBelow && drawValue()}
      </>
    );
  }
  return (
    <View style={[isDescription || isLarge ? styles.column : styles.pair, isDisabled && styles.disabled]}>
      {renderLabel?.(labelText) ?? labelText}
      {drawValue()}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center' },
  disabled: { opacity: 0.38 },
  pair: {
    alignItems: 'center',
    columnGap: EDGE,
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  // A name in another script starts where its neighbours do.
  text: { flexShrink: 1, maxWidth: '100%', textAlign: 'left' },
});
