import type { ReactElement, ReactNode } from 'react';
import {
  RefreshControl,
  type RefreshControlProps,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../../utils/theme';
import { WithLargeTitle } from '../nav-bars/LargeTitle';

export interface RefreshProps {
  /** Without it the content can't be pulled down to refresh. */
  onRefresh?: () => void;
  refreshing?: boolean;
}

export interface BodyProps extends RefreshProps {
  children?: ReactNode;
  /** Else it is a column whose last child stays at the foot. */
  isScroll?: boolean;
  keyboardDismissMode?: ScrollViewProps['keyboardDismissMode'];
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  style?: StyleProp<ViewStyle>;
}

export function useRefreshControl({
  onRefresh,
  refreshing = false,
}: RefreshProps): ReactElement<RefreshControlProps> | undefined {
  const { colors } = useTheme();
  if (!onRefresh) return undefined;
  return (
    <RefreshControl
      colors={[colors.primary]}
      onRefresh={onRefresh}
      progressBackgroundColor={colors.surfaceContainerHigh}
      refreshing={refreshing}
      tintColor={colors.primary}
    />
  );
}

/** Keeps clear of notches, rounded corners and the system's bars; what stands inside needn't do it again. */
export function Body({ children, isScroll = false, onRefresh, refreshing, style, ...rest }: BodyProps) {
  const { bottom, left, right, top } = useSafeAreaInsets();
  const refreshControl = useRefreshControl({ onRefresh, refreshing });
  const padding = { paddingBottom: bottom, paddingLeft: left, paddingRight: right };
  return (
    <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top }}>
      {isScroll ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          {...rest}
          contentContainerStyle={[styles.content, padding]}
          refreshControl={refreshControl}
          style={[styles.body, style]}
        >
          <WithLargeTitle>{children}</WithLargeTitle>
        </ScrollView>
      ) : (
        <View style={[styles.body, padding, style]}>
          <WithLargeTitle>{children}</WithLargeTitle>
        </View>
      )}
    </SafeAreaInsetsContext>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, width: '100%' },
  content: { flexGrow: 1 },
});

export default Body;
