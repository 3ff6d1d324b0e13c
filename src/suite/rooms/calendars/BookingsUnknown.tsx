/*
 * Floats a note near the bottom of a page while bookings are loading or after loading them failed,
 * and draws nothing once they are known. The caller owns the state: this component only turns two
 * flags into a text and hands a tap on the button to `retry`.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonTextAndroid } from '@/components/buttons/MaterialButtons';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';

interface Props {
  /**
   * Counts only while `isKnown` is false: it changes the text and adds the button.
   */
  isFailure: boolean;
  isKnown: boolean;
  retry: () => void;
}

/** Lies over a page that can't say yet which rooms are free, and offers to ask again when nobody answered. */
export function BookingsUnknown({ isFailure, isKnown, retry }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Stays below the hooks, because React needs the same hooks in the same order on each render.
  if (isKnown) return null;
  return (
    <View style={[styles.place, { bottom: bottom + 24 }]}>
      <View style={[styles.note, { backgroundColor: colors.inverseSurface }]}>
        <StyledText
          aria-live="polite"
          material="textAppearanceBodyMedium"
          style={styles.text}
          styleColor={colors.inverseOnSurface}
        >
          {isFailure
            ? intl.formatMessage({ defaultMessage: "Couldn't load bookings." })
            : intl.formatMessage({ defaultMessage: 'Loading bookings...' })}
        </StyledText>
        {isFailure && (
          <ButtonTextAndroid
            label={intl.formatMessage({ defaultMessage: 'Retry' })}
            onTap={retry}
            styleColor={colors.inverseOnSurface}
          />
        )}
      </View>
    </View>
  );
}

/**
 * With `box-none` the wide `place` takes no touches itself, so the page beside the note can still
 * be tapped, while the note and its button can.
 */
const styles = StyleSheet.create({
  note: { alignItems: 'center', borderRadius: 24, flexDirection: 'row', minHeight: 48, paddingHorizontal: 20 },
  place: { alignItems: 'center', end: 16, pointerEvents: 'box-none', position: 'absolute', start: 16 },
  text: { flexShrink: 1 },
});
