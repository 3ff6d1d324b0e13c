/*
 * Floats a button over the bottom end corner of an Android page. Without `actions` a tap calls
 * `onPress`; with them it toggles `isOpened`, which shows a menu above the button and turns its
 * icon into a cross. While the menu is open, a `Pressable` behind it fills the layer and closes it
 * on a tap elsewhere.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { MaterialIcon, type MaterialIconName } from '../icons/MaterialIcon';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

/** What a list keeps free at its end, so that the button never covers its last row. */
export const FAB_ROOM = Platform.OS === 'android' ? 56 + 2 * EDGE : 0;

interface FABAction {
  icon: MaterialIconName;
  isDisabled?: boolean;
  /**
   * Also serves as the React key, so the labels within one group must differ.
   */
  label: string;
  onPress: () => void;
}

interface Props {
  /** With them the button opens a group. */
  actions?: readonly FABAction[];
  icon: MaterialIconName;
  /** What the button does, for people who don't see its icon, when it doesn't create something. */
  label?: string;
  /**
   * Not called when `actions` is given, even as an empty array: the tap then toggles the group.
   */
  onPress?: () => void;
  visible?: boolean;
}

/**
 * When disabled, the icon and the text fade to 0.38, but the surface and its shadow stay as they
 * are, because the opacity is on the inner view.
 */
function ActionButton({ icon, isDisabled, label, onPress }: FABAction) {
  const { colors } = useTheme();
  return (
    <Touchable
      accessibilityLabel={label}
      isDisabled={isDisabled}
      onTap={onPress}
      role="menuitem"
      style={[styles.action, { backgroundColor: colors.secondaryContainer }]}
    >
      <View style={[styles.actionContent, isDisabled && styles.disabled]}>
        <MaterialIcon color={colors.onSecondaryContainer} name={icon} />
        <StyledText material="textAppearanceTitleMedium" styleColor={colors.onSecondaryContainer}>
          {label}
        </StyledText>
      </View>
    </Touchable>
  );
}

/** The floating button of a page's main action. Only Android has it: elsewhere that stands in the top bar. */
export function FAB({ actions, icon, label, onPress, visible = true }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { bottom, left, right } = useSafeAreaInsets();
  const [isOpened, setIsOpened] = useState(false);
  // Has to follow the hooks, which React needs in the same order on each render. Returning null
  // doesn't unmount the component, so `isOpened` keeps its value while `visible` is false.
  if (!visible || Platform.OS !== 'android') return null;
  // Needs both: if `actions` goes away while the group is open, the menu, the layer behind it and
  // the cross go too, though `isOpened` is still true.
  const isGroupShown = Boolean(actions) && isOpened;
  const tap = () => (actions ? setIsOpened(!isOpened) : onPress?.());
  return (
    <View style={[styles.layer, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}>
      {isGroupShown && (
        <Pressable
          accessible={false}
          onPress={() => setIsOpened(false)}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      )}
      <View style={styles.corner}>
        {isGroupShown && (
          <View role="menu" style={styles.group}>
            {actions?.map((action) => (
              <ActionButton
                {...action}
                key={action.label}
                onPress={() => {
                  // This handler comes after the spread and so replaces the action's own
                  // `onPress`. It has to call that itself, besides closing the group.
                  setIsOpened(false);
                  action.onPress();
                }}
              />
            ))}
          </View>
        )}
        <Touchable
          accessibilityLabel={label ?? intl.formatMessage({ defaultMessage: 'Create' })}
          isExpanded={actions ? isOpened : undefined}
          onTap={tap}
          style={[styles.button, { backgroundColor: colors.primaryContainer }]}
        >
          <MaterialIcon color={colors.onPrimaryContainer} name={isGroupShown ? 'close' : icon} />
        </Touchable>
      </View>
    </View>
  );
}

const shadow = '0 4px 8px 3px rgba(0, 0, 0, 0.15), 0 1px 3px rgba(0, 0, 0, 0.3)';

/**
 * `layer` covers the whole page, so `box-none` on it and on `corner` is what lets touches between
 * the buttons reach the page below. Their children still take touches.
 */
const styles = StyleSheet.create({
  action: { borderRadius: 28, boxShadow: shadow },
  actionContent: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 56, paddingHorizontal: 20 },
  button: {
    alignItems: 'center',
    borderRadius: 16,
    boxShadow: shadow,
    height: 56,
    justifyContent: 'center',
    width: 56,
  },
  corner: { alignItems: 'flex-end', gap: 16, margin: EDGE, pointerEvents: 'box-none' },
  disabled: { opacity: 0.38 },
  group: { alignItems: 'flex-end', gap: 8 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
});
