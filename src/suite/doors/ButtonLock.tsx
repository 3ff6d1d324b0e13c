/*
 * Draws one door as a card with a lock symbol, its status and its name. The look follows from a
 * few flags worked out at the start: whether the door can be used, whether it stands open, and
 * whether an unlocking is under way. The component keeps no state of its own; the parent passes in
 * the lock and the progress, and gets the tap back.
 */
import { useIntl } from 'react-intl';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme, withOpacity } from '@/utils/theme';
import { getLockStatus } from './lock-status';
import type { KisiLock } from './types';

const MIN_HEIGHT = 128;
/**
 * Width and height of the disc; half of it, 20, is the radius that makes it a circle.
 */
const DISC = 40;
/**
 * Fades the text and the icon of a door that can't be used.
 */
const OPACITY_INACTIVE = 0.38;

interface Props {
  /**
   * Concerns this door alone, as the parent asks for each lock separately.
   */
  isUnlocking: boolean;
  lock: KisiLock;
  onTap: () => void;
}

/** A door, which a tap opens. */
export function ButtonLock({ isUnlocking, lock, onTap }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { isLockedDown, isOnline, isUnlocked = false, isUnseen, name } = lock;
  // A lockdown has to be stated as true, so a missing value doesn't block the door. For isOnline
  // it is the other way round: a missing value counts as offline.
  const isInactive = isLockedDown === true || !isOnline;
  // An unlocked state is shown just for a door that is usable and not marked isUnseen. Otherwise
  // the card would claim an open door on doubtful grounds.
  const isOpen = isUnlocked && !isInactive && !isUnseen;
  // The progress isn't part of the lock, so it is merged in before the status is chosen.
  const statusText = getLockStatus({ ...lock, isUnlocking });
  // Without a status there is nothing to format, and the accessibility label falls back to the
  // name alone.
  const status = statusText && intl.formatMessage(statusText);
  // Stays undefined for a usable door, so that the ?? below can fall through to the normal
  // colours.
  const inactive = isInactive ? withOpacity(colors.onSurface, OPACITY_INACTIVE) : undefined;
  const surface = isOpen ? colors.primaryContainer : colors.surfaceVariant;
  // While an unlocking runs, the disc isn't lit even if the door is open: the spinner takes the
  // icon's place. The card itself keeps its open colour.
  const isLit = isOpen && !isUnlocking;
  return (
    <CardWrapper
      accessibilityLabel={status ? `${name}, ${status}` : name}
      isDisabled={isInactive}
      onTap={onTap}
      style={[styles.card, { backgroundColor: isInactive ? colors.surfaceContainer : surface }]}
    >
      <View style={[styles.disc, { backgroundColor: isLit ? colors.primary : colors.background }]}>
        {isUnlocking && !isInactive ? (
          <ActivityIndicator aria-hidden color={colors.onBackground} />
        ) : (
          <MaterialIcon
            color={isLit ? colors.onPrimary : (inactive ?? colors.onSurfaceVariant)}
            name={isLit ? 'lock-open' : 'lock'}
            size={20}
          />
        )}
      </View>
      <View>
        <StyledText
          isLiveValue
          material="textAppearanceBodySmall"
          numberOfLines={1}
          styleColor={isLit ? colors.primary : (inactive ?? colors.onBackground)}
        >
          {status}
        </StyledText>
        <StyledText material="textAppearanceTitleMedium" numberOfLines={1} styleColor={inactive}>
          {name}
        </StyledText>
      </View>
    </CardWrapper>
  );
}

/**
 * With space-between the disc stays at the top and the texts at the bottom when the card is taller
 * than its content.
 */
const styles = StyleSheet.create({
  card: { gap: 12, justifyContent: 'space-between', margin: 4, minHeight: MIN_HEIGHT, padding: 16 },
  disc: { alignItems: 'center', borderRadius: DISC / 2, height: DISC, justifyContent: 'center', width: DISC },
});
