import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { StyledText } from '../base/StyledText';
import { EDGE } from '../layout/sizes';
import { ScreenFrameContext } from './ScreenFrame';

/** The large title of the page that it stands in, if that has one. iOS draws it in its own bar. */
export function LargeTitle() {
  const frame = useContext(ScreenFrameContext);
  if (!frame?.largeTitle) return null;
  return (
    <StyledText
      material="textAppearanceHeadlineLarge"
      role="heading"
      style={styles.title}
      styleColor={frame.largeTitleIsOnBrand ? '#ffffff' : undefined}
    >
      {frame.largeTitle}
    </StyledText>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 16, marginHorizontal: EDGE, marginTop: 4 } });
