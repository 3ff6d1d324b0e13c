/*
 * Fills the space it is given with the theme's background and a loader on top.
 */
import { View } from 'react-native';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { useTheme } from '@/utils/theme';

export function PageLoading() {
  const { colors } = useTheme();
  return (
    <View style={{ backgroundColor: colors.background, flex: 1 }}>
      <PageBodyLoader />
    </View>
  );
}
