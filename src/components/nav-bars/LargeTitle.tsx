import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Announce, useAnnouncement } from '../base/announcements';
import { COLUMN, EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

/** More would break a long word. It stays larger than the headings under it. */
const MAX_SCALE = 1.5;

interface Props {
  color?: string;
  /** What stands under it takes the full width of the window. */
  isWide: boolean;
  text: string;
}

/** For what takes the full width: the page's title, which starts where its content does, has to know. */
export const FullWidthContext = createContext<Announce | undefined>(undefined);
export const useFullWidth = () => useAnnouncement(useContext(FullWidthContext));

export function LargeTitleText({ color, isWide, text }: Props) {
  return (
    <View style={!isWide && COLUMN}>
      <StyledText
        aria-level={1}
        material="textAppearanceHeadlineLarge"
        maxFontSizeMultiplier={MAX_SCALE}
        role="heading"
        style={styles.title}
        styleColor={color}
      >
        {text}
      </StyledText>
    </View>
  );
}

/** The title that a page leaves to its body. */
export const LargeTitleContext = createContext<Props | undefined>(undefined);

export function LargeTitle() {
  const title = useContext(LargeTitleContext);
  return title?.text ? <LargeTitleText {...title} /> : null;
}

const styles = StyleSheet.create({ title: { marginBottom: 16, marginHorizontal: EDGE, marginTop: 4 } });
