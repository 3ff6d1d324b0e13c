import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '../texts/StyledText';

interface Props {
  children?: ReactNode;
}

/** The first line of a row that its page draws: a text that shrinks, then icons. */
export function ListItemTitleRow({ children }: Props) {
  return <View style={styles.title}>{children}</View>;
}

export function ListItemTitleText({ children }: Props) {
  return (
    <StyledText material="textAppearanceBodyLarge" numberOfLines={1} style={styles.text}>
      {children}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  title: { alignItems: 'center', flexDirection: 'row', gap: 4 },
});
