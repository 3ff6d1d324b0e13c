/*
 * Draws the button by which people confirm that they have come. It has two states, both ruled by
 * `isDisabled`: ready, when a tap calls `onTap`, and done, when it is faint, can't be pressed and
 * says so. It remembers nothing itself, so it changes only when the parent passes another value.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { TapArea } from '@/platform/TapArea';
import { withOpacity } from '@/utils/theme';
import { COLOR_TEXT } from './colors';

interface Props {
  /** Somebody has checked in. */
  isDisabled: boolean;
  onTap: () => void;
}

/**
 * Depends on no props, so one object serves all renders.
 */
const ripple = { color: withOpacity(COLOR_TEXT, 0.32), foreground: true };

export function ButtonCheckIn({ isDisabled, onTap }: Props) {
  const intl = useIntl();
  return (
    <TapArea
      android_ripple={ripple}
      disabled={isDisabled}
      onPress={onTap}
      role="button"
      style={({ pressed }) => [styles.button, (isDisabled || pressed) && styles.faint]}
    >
      <StyledText material="textAppearanceBodyLarge" numberOfLines={1} styleColor={COLOR_TEXT}>
        {isDisabled
          ? intl.formatMessage({ id: 'checked-in-room-button', defaultMessage: 'Checked In' })
          : intl.formatMessage({ id: 'check-in-room-button', defaultMessage: 'Check In' })}
      </StyledText>
    </TapArea>
  );
}

/**
 * `faint` comes last in the style list and serves both the finger's press and the disabled state.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: withOpacity('#000000', 0.32),
    borderRadius: 12,
    justifyContent: 'center',
    minHeight: 56,
    overflow: 'hidden',
    paddingHorizontal: 16,
  },
  faint: { opacity: 0.5 },
});
