import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';
import { Door } from './Door';

const DOOR_HEIGHT = 272;
const DOOR_WIDTH = 224;
const ICON_SIZE = 72;
/** How far the icon reaches below the door. */
const ICON_REACH = 32;

type Piece = [color: 'green' | 'primary' | 'primaryContainer' | 'tertiary', x: number, y: number, turn?: number];

/** Around the door, from its upper corner at the start; pieces that don't turn are round. */
const confetti: Piece[] = [
  ['green', 32, -10, 50],
  ['primaryContainer', 190, -12, -50],
  ['primary', -2, 20],
  ['tertiary', 224, 16],
  ['primary', -52, 40, 60],
  ['green', 276, 36],
  ['primary', -26, 72, 20],
  ['tertiary', 246, 68, -30],
  ['green', -46, 126],
  ['primaryContainer', 268, 122],
  ['tertiary', -16, 172, 70],
  ['primary', 238, 162, 80],
  ['primaryContainer', -40, 212, 10],
  ['green', 262, 208, -10],
];

/** Over the words that something is paid or booked, and nowhere else. */
export function Celebration() {
  const { colors } = useTheme();
  return (
    <View style={styles.frame}>
      {confetti.map(([color, x, y, turn]) => (
        <View
          key={`${x} ${y}`}
          style={[
            turn === undefined ? styles.dot : styles.strip,
            { backgroundColor: colors[color], start: x, top: y, transform: [{ rotate: `${turn ?? 0}deg` }] },
          ]}
        />
      ))}
      <Door height={DOOR_HEIGHT} scene="party" width={DOOR_WIDTH} />
      <View style={[styles.icon, { backgroundColor: colors.background }]}>
        <MaterialIcon color={colors.green} name="check-circle" size={ICON_SIZE} />
      </View>
    </View>
  );
}

const piece = { marginStart: -6, marginTop: -3, position: 'absolute' } as const;

const styles = StyleSheet.create({
  dot: { ...piece, borderRadius: 4, height: 8, width: 8 },
  // Room for the highest pieces.
  frame: { height: DOOR_HEIGHT + ICON_REACH, marginTop: 12, width: DOOR_WIDTH },
  icon: {
    alignSelf: 'center',
    borderRadius: ICON_SIZE / 2,
    bottom: 0,
    height: ICON_SIZE,
    position: 'absolute',
    width: ICON_SIZE,
  },
  strip: { ...piece, borderRadius: 2.5, height: 5, width: 12 },
});
