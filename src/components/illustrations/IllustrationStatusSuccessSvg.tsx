import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';

const SIZE = 60;

/** Over the words that something is done. */
export function IllustrationStatusSuccessSvg() {
  const { colors } = useTheme();
  return <MaterialIcon color={colors.green} name="check-circle" size={SIZE} />;
}

/** Over the words that it failed. */
export function IllustrationStatusFailureSvg() {
  const { colors } = useTheme();
  return <MaterialIcon color={colors.red} name="error" size={SIZE} />;
}
