import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { Divider } from '../base/RowFoot';
import { Touchable } from '../base/Touchable';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  isBorderBottom?: boolean;
  line1Text: string;
  line2Text?: string;
  line3Text?: string;
  onTap?: () => void;
  /** Beside the first line, on the same baseline. */
  value: string;
}

/** A line of an account: what, how many, when, and how much. It is as high as its texts. */
export function ButtonFullDynamicAndroid({
  isBorderBottom = false,
  line1Text,
  line2Text,
  line3Text,
  onTap,
  value,
}: Props) {
  const { colors } = useTheme();
  const notes = [line2Text, line3Text].filter((text) => text !== undefined);
  const content = (
    <>
      <View style={styles.first}>
        <StyledText material="textAppearanceBodyLarge" style={styles.label} styleTextAlign="left">
          {line1Text}
        </StyledText>
        <StyledText material="textAppearanceTitleMedium" style={styles.value}>
          {value}
        </StyledText>
      </View>
      {notes.map((text) => (
        <StyledText key={text} material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
          {text}
        </StyledText>
      ))}
    </>
  );
  return (
    <View>
      {onTap ? (
        <Touchable accessibilityLabel={[line1Text, ...notes, value].join(', ')} onTap={onTap} style={styles.row}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {isBorderBottom && <Divider start={EDGE} />}
    </View>
  );
}

const styles = StyleSheet.create({
  first: {
    alignItems: 'baseline',
    flexDirection: 'row',
    gap: EDGE,
    justifyContent: 'space-between',
  },
  label: { flexShrink: 1 },
  row: { outlineOffset: -2, paddingHorizontal: EDGE, paddingVertical: 12 },
  // An amount in two currencies takes a second line rather than the label's room.
  value: { flexShrink: 0, fontVariant: ['tabular-nums'], maxWidth: '60%' },
});
