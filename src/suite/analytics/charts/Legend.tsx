import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs } from 'react-native-svg';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';
import { useFills } from './fills';

interface Props {
  isColumn?: boolean;
  /** In the order of their fills; a place without a name has no entry. */
  names: readonly (string | undefined)[];
}

const DISC = 12;

/** Which colour and texture is what. The names are read with the figures. */
export function Legend({ isColumn = false, names }: Props) {
  const { colors } = useTheme();
  const { getFill, patterns } = useFills(names.length);
  return (
    <View aria-hidden style={isColumn ? styles.column : styles.row}>
      {names.map((name, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same name.
        <View key={place} style={[styles.entry, isColumn && styles.entryOfColumn]}>
          <Svg height={DISC} style={styles.disc} width={DISC}>
            <Defs>{patterns[place]}</Defs>
            <Circle cx={DISC / 2} cy={DISC / 2} fill={getFill(place)} r={DISC / 2} />
          </Svg>
          <StyledText
            material="textAppearanceBodySmall"
            style={styles.name}
            styleColor={colors.onSurfaceVariant}
            styleTextAlign="left"
          >
            {name}
          </StyledText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingVertical: 16 },
  disc: { flexShrink: 0, marginTop: 2 },
  entry: { flexDirection: 'row', gap: 6, maxWidth: '100%', minHeight: 24, paddingVertical: 4 },
  entryOfColumn: { minHeight: 28, paddingVertical: 6 },
  name: { flexShrink: 1 },
  row: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap', marginBottom: 4, marginHorizontal: 16 },
});
