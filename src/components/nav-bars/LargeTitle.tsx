import { createContext, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  color?: string;
  text: string;
}

export function LargeTitleText({ color, text }: Props) {
  return (
    <StyledText
      aria-level={1}
      material="textAppearanceHeadlineLarge"
      role="heading"
      style={styles.title}
      styleColor={color}
    >
      {text}
    </StyledText>
  );
}

/** The title that a page leaves to its body. */
export const LargeTitleContext = createContext<Props | undefined>(undefined);

export function LargeTitle() {
  const title = useContext(LargeTitleContext);
  return title?.text ? <LargeTitleText {...title} /> : null;
}

const styles = StyleSheet.create({ title: { marginBottom: 16, marginHorizontal: EDGE, marginTop: 4 } });
