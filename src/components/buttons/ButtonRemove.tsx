/*
 * Lays a small round close icon over the top end corner of the box that holds it.
 * `ActionIconAndroid` gets the tap, the label and the disabled state, while `renderIcon` draws the
 * disc in the theme's inverse colours.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';
import { ActionIconAndroid } from './ActionIconAndroid';

/** Takes out what lies under it. */
export function ButtonRemove({ isDisabled, onTap }: { isDisabled?: boolean; onTap: () => void }) {
  const intl = useIntl();
  const { colors } = useTheme();
  return (
    <ActionIconAndroid
      isDisabled={isDisabled}
      label={intl.formatMessage({ defaultMessage: 'Remove' })}
      onTap={onTap}
      renderIcon={() => (
        <View style={[styles.disc, { backgroundColor: colors.inverseSurface }]}>
          <MaterialIcon color={colors.inverseOnSurface} name="close" size={16} />
        </View>
      )}
      style={styles.remove}
    />
  );
}

/**
 * A disc of 24 in a target of 44 has (44 - 24) / 2 = 10 around it, and the offset of -2 leaves 8.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', borderRadius: 12, height: 24, justifyContent: 'center', width: 24 },
  // The disc is 8 from the corner, in a target of 44.
  remove: { end: -2, position: 'absolute', top: -2 },
});
