/*
 * Lays out a paragraph with an optional icon so that its text lines up with neighbouring rows. The
 * start padding combines three things: whether the surroundings are padded already, whether an
 * icon is shown, and what `useIndent` answers for the group.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon, type MaterialIconName } from '../icons/MaterialIcon';
import { COLUMN, EDGE, INDENT } from '../layout/sizes';
import { StyledText, type StyledTextProps } from '../texts/StyledText';
import { useIndent } from './group-icons';

/** True where the surroundings already keep texts from the edge. */
export const PaddedContext = createContext(false);

export interface TextBlockProps
  extends Pick<StyledTextProps, 'numberOfLines' | 'selectable' | 'styleColor' | 'styleTextAlign'> {
  children?: ReactNode;
  /** Shows on every platform. */
  iconLeftName?: MaterialIconName;
  /**
   * Used on the web too, but not on iOS, and only where `iconLeftName` is undefined.
   */
  iconLeftNameAndroid?: MaterialIconName;
  isPaddingLeftAndroid?: boolean;
}

/** A paragraph of a body, as far from the edge as the rows around it. */
export function TextBlock({
  iconLeftNameAndroid,
  iconLeftName = Platform.OS === 'ios' ? undefined : iconLeftNameAndroid,
  isPaddingLeftAndroid = false,
  ...rest
}: TextBlockProps & Pick<StyledTextProps, 'material'>) {
  const { colors } = useTheme();
  const isPadded = useContext(PaddedContext);
  // No `hasIcon` is passed, so an icon here doesn't make the other rows of the group indent.
  const isIndented = useIndent({ isPaddingLeftAndroid }) === INDENT;
  // In padded surroundings the edge is taken off both sides: indented text then starts at `INDENT
  // - EDGE` instead of `INDENT`, which is the same place on the screen.
  const edge = isPadded ? 0 : EDGE;
  return (
    <View
      style={[
        styles.block,
        { paddingEnd: edge, paddingStart: iconLeftName || isIndented ? INDENT - EDGE + edge : edge },
      ]}
    >
      {iconLeftName && (
        <View style={[styles.icon, { start: edge }]}>
          <MaterialIcon color={colors.onSurfaceVariant} name={iconLeftName} />
        </View>
      )}
      <StyledText {...rest} style={styles.text} />
    </View>
  );
}

/**
 * The icon is out of the flow, so only the start padding keeps the text clear of it.
 */
const styles = StyleSheet.create({
  block: { ...COLUMN, justifyContent: 'center', paddingVertical: 4 },
  icon: { position: 'absolute', top: 2 },
  text: { flexShrink: 1 },
});
