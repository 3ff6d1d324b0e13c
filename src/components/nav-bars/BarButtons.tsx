/*
 * Draws one side of a top bar from a list of button descriptions, and estimates how wide it will
 * be for whoever lays out what stands beside it. Entries flagged for the menu are split from the
 * rest: the rest are drawn in list order, the flagged ones collapse into one trailing icon that
 * opens an anchored menu. Drawing and measuring each do this split for themselves, so a change to
 * one has to be made in the other too.
 */
import { useRef } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { Platform, StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { openMenuAnchored } from '../feedback/openMenuAnchored';
import { MaterialIcon, MENU_ICON } from '../icons/MaterialIcon';
import { StyledText } from '../texts/StyledText';
import type { BarButton } from './ScreenFrame';

/**
 * Also the height of an icon button and the least height of one in words.
 */
export const BAR_BUTTON_WIDTH = 48;

interface Props {
  buttons: readonly BarButton[];
  /** In place of the colours that the buttons have by their kind. */
  color?: string;
}

/**
 * A plain `icon` wins over the platform's. In browsers neither key matches, so a button without
 * `icon` shows its text there.
 */
const getIcon = ({ icon, iconAndroid, iconIOS }: BarButton) =>
  icon ?? Platform.select({ android: iconAndroid, ios: iconIOS });

/** About how much room they take: a word needs that of two icons. */
export function getButtonsWidth(buttons: readonly BarButton[]): number {
  const inBar = buttons.filter(({ showInContextMenu }) => !showInContextMenu);
  const menuWidth = inBar.length < buttons.length ? BAR_BUTTON_WIDTH : 0;
  // An icon, a word and a menu entry give 48 + 96 + 48 = 192; further menu entries add nothing.
  return inBar.reduce((width, button) => width + BAR_BUTTON_WIDTH * (getIcon(button) ? 1 : 2), menuWidth);
}

const getText = (intl: IntlShape, { text = '' }: BarButton) =>
  typeof text === 'string' ? text : intl.formatMessage(text);

/** The buttons at one side of the top bar; what belongs into the menu stands behind one icon. */
export function BarButtons({ buttons, color }: Props) {
  const inMenu = buttons.filter(({ showInContextMenu }) => showInContextMenu);
  return (
    <View style={styles.row}>
      {buttons.map((button) => !button.showInContextMenu && <Button button={button} color={color} key={button.id} />)}
      {inMenu.length > 0 && <Menu buttons={inMenu} color={color} />}
    </View>
  );
}

function Button({ button, color }: { button: BarButton; color?: string }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { enabled = true, id, isDestructive, onTap } = button;
  const text = getText(intl, button);
  const icon = getIcon(button);
  // Destructive beats a colour handed in, which beats the theme's. Being disabled overrides all of
  // these.
  const contentColor = isDestructive ? colors.error : (color ?? (icon ? colors.onSurface : colors.primary));
  const shownColor = enabled ? contentColor : withOpacity(colors.onSurface, 0.38);
  return (
    <Touchable
      accessibilityLabel={text}
      id={id}
      isDisabled={!enabled}
      onTap={() => onTap()}
      style={icon ? styles.icon : styles.text}
    >
      {icon ? (
        <MaterialIcon color={shownColor} name={icon} />
      ) : (
        <StyledText material="textAppearanceLabelLarge" maxFontSizeMultiplier={1.3} styleColor={shownColor}>
          {text}
        </StyledText>
      )}
    </Touchable>
  );
}

function Menu({ buttons, color }: Props) {
  const intl = useIntl();
  const anchor = useRef<View>(null);
  // Positions count within the menu's own list, as `labels` do: if the second and third entries
  // match, the result is [1, 2].
  const getPlaces = (has: (button: BarButton) => boolean | undefined) =>
    buttons.flatMap((button, place) => (has(button) ? [place] : []));
  const open = async () => {
    const index = await openMenuAnchored({
      anchor,
      destructive: getPlaces(({ isDestructive }) => isDestructive),
      disabled: getPlaces(({ enabled }) => enabled === false),
      intl,
      labels: buttons.map((button) => getText(intl, button)),
    });
    // Compared with undefined because 0, the first entry, is a valid choice. `buttons` is still
    // the list that the menu was opened with, so the index fits the labels shown.
    if (index !== undefined) buttons[index]?.onTap();
  };
  // Without `collapsable={false}` Android may flatten this plain View away, and the menu would
  // have nothing to be anchored to.
  return (
    <View collapsable={false} ref={anchor}>
      <Touchable accessibilityLabel={intl.formatMessage({ defaultMessage: 'More' })} onTap={open} style={styles.icon}>
        <MaterialIcon color={color} name={MENU_ICON} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {
    alignItems: 'center',
    borderRadius: BAR_BUTTON_WIDTH / 2,
    height: BAR_BUTTON_WIDTH,
    justifyContent: 'center',
    width: BAR_BUTTON_WIDTH,
  },
  row: { alignItems: 'center', flexDirection: 'row' },
  text: {
    borderRadius: BAR_BUTTON_WIDTH / 2,
    justifyContent: 'center',
    minHeight: BAR_BUTTON_WIDTH,
    paddingHorizontal: 12,
  },
});
