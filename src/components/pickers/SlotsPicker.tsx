import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TapArea } from '@/platform/TapArea';
import { useTheme, withOpacity } from '@/utils/theme';
import { getFocusRing } from '@/utils/touch-states';

interface Props {
  label: string;
  /** How much of the first slot lies above the area. */
  offset: number;
  onSlotTap: (index: number) => void;
  slotHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** Slots of equal height, one below the other, that can be picked by a tap; for assistive technology they are one. */
export function SlotsPicker({ label, offset, onSlotTap, slotHeight, style }: Props) {
  const { colors } = useTheme();
  const [pressed, setPressed] = useState<number>();
  const last = useRef(0);
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    // A keyboard presses no place.
    last.current = Math.floor(((nativeEvent.locationY || 0) + offset) / slotHeight);
    setPressed(last.current);
  };
  const tap = () => {
    onSlotTap(last.current);
    last.current = 0;
  };
  return (
    <TapArea
      aria-label={label}
      onPress={tap}
      onPressIn={press}
      onPressOut={() => setPressed(undefined)}
      role="button"
      style={[getFocusRing(colors), styles.area, style]}
    >
      {pressed !== undefined && (
        <View
          style={[
            styles.pressed,
            {
              backgroundColor: withOpacity(colors.onSurface, 0.1),
              height: slotHeight,
              top: pressed * slotHeight - offset,
            },
          ]}
        />
      )}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  pressed: { borderRadius: 2, end: 0, pointerEvents: 'none', position: 'absolute', start: 0 },
});
