import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  type Role,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isDisabledYet, isFocusLent } from '@/platform/focus';
import { isForNewTab, pressedBySpace } from '@/platform/press-keys';
import { TapArea } from '@/platform/TapArea';
import { useTheme, withOpacity } from '@/utils/theme';
import { getFocusRing, stateLayer } from '@/utils/touch-states';
import { RADIUS } from '../layout/sizes';
import { useRadioKeys } from './radio-keys';

export type TapHandler = (event: GestureResponderEvent) => void;

interface TouchableProps {
  accessibilityLabel?: string;
  children?: ReactNode;
  /** The web path that a tap leads to. */
  href?: string;
  id?: string;
  isBusy?: boolean;
  isChecked?: boolean;
  isDisabled?: boolean;
  isExpanded?: boolean;
  isSelected?: boolean;
  onLongPress?: () => void;
  onTap?: TapHandler;
  role?: Role;
  style?: StyleProp<ViewStyle>;
  /** How far around itself it takes taps. */
  touchSlop?: number;
}

function getRole(role: Role, isLink: boolean): Role {
  if (isLink && role === 'button') return 'link';
  // React Native has no trait for them on iPhones, where they would read like plain text.
  return Platform.OS === 'ios' && (role === 'tab' || role === 'menuitem') ? 'button' : role;
}

/** Everything that can be tapped: its role and state, and what shows that it is pressed or focused. */
export function Touchable({
  accessibilityLabel,
  children,
  href,
  id,
  isBusy,
  isChecked,
  isDisabled = false,
  isExpanded,
  isSelected,
  onLongPress,
  onTap,
  role = 'button',
  style,
  touchSlop,
}: TouchableProps) {
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const ignoresPresses = isBusy || isDisabled;
  // In browsers what is busy isn't disabled at all: the dialog in which it was confirmed gives back the focus only now.
  const isOff = isBusy ? Platform.OS !== 'web' : isDisabledYet(isDisabled, isFocused);
  const isLink = Platform.OS === 'web' && Boolean(href) && !isOff;
  const onPress = (event: GestureResponderEvent) => {
    if (ignoresPresses) return event.preventDefault();
    if (isLink) {
      if (isForNewTab(event)) return;
      if (onTap) event.preventDefault();
    }
    onTap?.(event);
  };
  const radioKeys = useRadioKeys(role === 'radio', isChecked === true);
  // In browsers a button that is chosen is pressed; only tabs and the like are selected.
  const isPressedButton = Platform.OS === 'web' && role === 'button';
  const selection: object = { [isPressedButton ? 'aria-pressed' : 'aria-selected']: isSelected };
  const { borderRadius } = StyleSheet.flatten(style) ?? {};
  return (
    <TapArea
      {...pressedBySpace}
      {...radioKeys}
      {...stateLayer}
      {...(isLink ? { href } : undefined)}
      aria-busy={isBusy}
      aria-checked={isChecked}
      aria-disabled={isOff}
      aria-expanded={isExpanded}
      aria-label={accessibilityLabel}
      {...selection}
      disabled={isOff}
      hitSlop={touchSlop}
      id={id}
      onBlur={({ currentTarget }) => setIsFocused(isFocusLent(currentTarget))}
      onFocus={() => setIsFocused(true)}
      onLongPress={ignoresPresses ? undefined : onLongPress}
      onPress={onPress}
      role={getRole(role, isLink)}
      style={({ pressed }) => [
        getFocusRing(colors),
        Platform.OS === 'web' && styles.inGroup,
        style,
        pressed && Platform.OS === 'ios' && styles.pressed,
      ]}
    >
      {({ pressed }) => (
        <>
          {/* Browsers know no `hitSlop`. */}
          {Platform.OS === 'web' && touchSlop && <View style={[styles.slop, { inset: -touchSlop }]} />}
          {children}
          {pressed && Platform.OS === 'android' && (
            <View
              style={[
                StyleSheet.absoluteFill,
                { backgroundColor: withOpacity(colors.onSurface, 0.1), borderRadius, pointerEvents: 'none' },
              ]}
            />
          )}
        </>
      )}
    </TapArea>
  );
}

// Most rows stand in a group, whose corners would cut off those of the ring.
const styles = StyleSheet.create({
  inGroup: { borderRadius: RADIUS },
  pressed: { opacity: 0.6 },
  slop: { position: 'absolute' },
});
