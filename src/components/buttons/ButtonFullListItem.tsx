/*
 * Sets a button into a padded box whose row direction keeps it from being stretched to the list's
 * width.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonBase, type ButtonKind, type ButtonProps } from '../base/ButtonBase';

interface Props extends ButtonProps {
  /** Anything else is a contained button. */
  typeAndroid?: 'filled-tonal' | 'outlined' | 'text';
}

/**
 * The record must cover each `typeAndroid`, so one added without a kind here fails to compile.
 */
const kinds: Record<NonNullable<Props['typeAndroid']>, ButtonKind> = {
  'filled-tonal': 'filledTonal',
  outlined: 'outlined',
  text: 'text',
};

/** An action inside a list. */
export function ButtonFullListItem({ typeAndroid, ...rest }: Props) {
  return (
    <View style={styles.box}>
      <ButtonBase {...rest} kind={typeAndroid ? kinds[typeAndroid] : 'contained'} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '100%', padding: 4 } });
