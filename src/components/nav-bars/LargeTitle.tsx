import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { StyledText } from '../base/StyledText';
import { EDGE } from '../layout/sizes';
import { ScreenFrameContext } from './ScreenFrame';

/** Puts a page's large title first in the body that scrolls, once. iOS draws it in its own bar. */
export function WithLargeTitle({ children }: { children: ReactNode }) {
  const frame = useContext(ScreenFrameContext);
  if (!frame?.largeTitle) return children;
  return (
    <>
      <StyledText
        material="textAppearanceHeadlineLarge"
        role="heading"
        style={styles.title}
        styleColor={frame.largeTitleColor}
      >
        {frame.largeTitle}
      </StyledText>
      <ScreenFrameContext value={{ ...frame, largeTitle: undefined }}>{children}</ScreenFrameContext>
    </>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 16, marginHorizontal: EDGE, marginTop: 4 } });
