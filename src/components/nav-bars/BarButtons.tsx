import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '../../utils/theme';
import { StyledText } from '../base/StyledText';
import { Touchable } from '../base/Touchable';
import { openMenuAnchored } from '../feedback/openMenuAnchored';
import { MaterialIcon } from '../icons/MaterialIcon';
import type { BarButton } from './ScreenFrame';

const TARGET = 44;

interface Props {
  buttons: readonly BarButton[];
  color?: string;
  onTap: (id: string) => void;
  side: 'end' | 'start';
}

const withIcon = (button: BarButton): BarButton => ({
  ...button,
  icon: button.icon ?? (Platform.OS === 'android' ? button.iconAndroid : undefined),
});

/** The buttons at one side of the top bar; what belongs into the menu stands behind one icon. */
export function BarButtons({ buttons, color, onTap, side }: Props) {
  const { colors } = useTheme();
  const shown = buttons.filter(({ showInContextMenu }) => !showInContextMenu).map(withIcon);
  const inMenu = buttons.filter(({ showInContextMenu }) => showInContextMenu);
  const getColor = ({ enabled = true, icon, isDestructive }: BarButton) => {
    const content = isDestructive ? colors.error : (color ?? (icon ? colors.onSurface : colors.primary));
    return enabled ? content : withOpacity(colors.onSurface, 0.38);
  };
  return (
    <View style={[styles.row, side === 'start' ? styles.start : styles.end]}>
      {shown.map((button) => (
        <Touchable
          accessibilityLabel={button.text}
          id={button.id}
          isDisabled={button.enabled === false}
          key={button.id}
          onTap={() => onTap(button.id)}
          style={button.icon ? styles.icon : styles.text}
        >
          {button.icon ? (
            <MaterialIcon color={getColor(button)} name={button.icon} />
          ) : (
            <StyledText material="textAppearanceLabelLarge" maxFontSizeMultiplier={1.3} styleColor={getColor(button)}>
              {button.text}
            </StyledText>
          )}
        </Touchable>
      ))}
      {inMenu.length > 0 && <MenuButton buttons={inMenu} color={color} onTap={onTap} />}
    </View>
  );
}

function MenuButton({ buttons, color, onTap }: Omit<Props, 'side'>) {
  const anchor = useRef<View>(null);
  const open = async () => {
    const index = await openMenuAnchored({ anchor, labels: buttons.map(({ text = '' }) => text) });
    const button = index === undefined ? undefined : buttons[index];
    if (button) onTap(button.id);
  };
  return (
    <View collapsable={false} ref={anchor}>
      <Touchable accessibilityLabel="…" onTap={open} style={styles.icon}>
        <MaterialIcon color={color} name="more-vert" />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { marginEnd: 6 },
  icon: { alignItems: 'center', borderRadius: TARGET / 2, height: TARGET, justifyContent: 'center', width: TARGET },
  row: { alignItems: 'center', flexDirection: 'row' },
  start: { marginStart: 6 },
  text: { borderRadius: TARGET / 2, justifyContent: 'center', minHeight: TARGET, paddingHorizontal: 12 },
});
