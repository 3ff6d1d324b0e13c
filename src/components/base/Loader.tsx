/*
 * Shows that something is loading, but draws the spinner and the description only after a short
 * delay. The box itself is there from the first render, with its size and its label for screen
 * readers, so the layout doesn't jump when the spinner appears. It reads the intl context directly
 * because `useIntl` throws without a provider; with neither a provider nor a description the label
 * is simply missing.
 */
import { useContext, useEffect, useState } from 'react';
import { defineMessage, IntlContext, type IntlShape } from 'react-intl';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { StyledText } from '../texts/StyledText';

/**
 * Also the upper limit: a loader 24 high gets a spinner of 24, one 100 high still gets 40.
 */
const SPINNER_SIZE = 40;
/** What loads faster than this never shows a spinner. */
const DELAY_MSEC = 300;

const loadingText = defineMessage({ defaultMessage: 'Loading' });

interface Props {
  description?: string;
  /** Without it the loader fills its parent. */
  styleHeight?: number;
}

export function Loader({ description, styleHeight }: Props) {
  const { colors } = useTheme();
  // At the very start there are no texts yet.
  const intl = useContext(IntlContext) as IntlShape | undefined;
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), DELAY_MSEC);
    // A loader that goes away within the delay must not set its state afterwards.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View
      aria-busy
      aria-label={description ?? intl?.formatMessage(loadingText)}
      role="progressbar"
      style={[styles.box, styleHeight ? { height: styleHeight } : styles.fill]}
    >
      {isShown && (
        <>
          <ActivityIndicator
            aria-hidden
            color={colors.primary}
            size={Math.min(SPINNER_SIZE, styleHeight ?? SPINNER_SIZE)}
          />
          {description && (
            <StyledText
              material="textAppearanceBodyMedium"
              styleColor={colors.onSurfaceVariant}
              styleTextAlign="center"
            >
              {description}
            </StyledText>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, justifyContent: 'center', paddingHorizontal: 16, width: '100%' },
  fill: { flexGrow: 1, minHeight: 2 * SPINNER_SIZE },
});
