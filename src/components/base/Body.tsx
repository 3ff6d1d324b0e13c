import type { ReactElement, ReactNode, Ref } from 'react';
import {
  Platform,
  type RefreshControlProps,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScrollView } from '@/platform/keyboard';
import type { TypedError } from '@/store/errors';
import { useTheme } from '@/utils/theme';
import { ListFailure } from '../lists/ListFailure';
import { BodyTitle } from './BodyTitle';
import { useCardHeight } from './card-height';
import { useFormFoot } from './form-foot';
import { RefreshControl } from './RefreshControl';
import { useEndReached } from './useEndReached';

/** What stands at the end is clear of the fade above a footer's button. */
const END_ROOM = 16;

export interface RefreshProps {
  /** Why what stands there couldn't be loaded anew: told above it, with a way to ask again. */
  error?: TypedError;
  /** Without it the content can't be pulled down to refresh. */
  onRefresh?: () => void;
  /** Asks again for what failed, where the content can't be pulled down. */
  onRetry?: () => void;
  refreshing?: boolean;
}

export interface BodyProps extends RefreshProps {
  children?: ReactNode;
  /** Keeps the focused input above the keyboard. */
  isKeyboardAware?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** For what goes on page by page. */
  onEndReached?: () => void;
  ref?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
  /** Everything stands in a column of at most this width, the page's title too. */
  styleMaxWidth?: number;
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

export function RefreshFailure({ error, onRefresh, onRetry = onRefresh, refreshing = false }: RefreshProps) {
  // What can be pulled down shows by itself that it loads.
  if (!onRetry || (onRefresh && refreshing)) return null;
  return <ListFailure request={{ error, isRefreshing: refreshing, refresh: onRetry }} />;
}

/** What stands inside needn't keep clear of notches, rounded corners and the system's bars again. */
export function SafeArea({ bottom = 0, children }: { bottom?: number; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return <SafeAreaInsetsContext value={{ bottom, left: 0, right: 0, top }}>{children}</SafeAreaInsetsContext>;
}

function useSafePadding() {
  const { bottom, left, right } = useSafeAreaInsets();
  return { paddingBottom: bottom, paddingLeft: left, paddingRight: right };
}

/** For what scrolls under the foot of the screen, which iOS itself lets end above it. */
export function useScrollPadding() {
  const padding = useSafePadding();
  return Platform.OS === 'ios' ? { ...padding, paddingBottom: 0 } : padding;
}

/** A body that scrolls as a whole. */
export function BodyScroll({
  children,
  error,
  isKeyboardAware = false,
  onEndReached,
  onRefresh,
  onRetry,
  ref,
  refreshing,
  style,
  styleMaxWidth,
  ...rest
}: BodyProps) {
  const foot = useFormFoot();
  const padding = useScrollPadding();
  const refreshControl = useRefreshControl({ onRefresh, refreshing });
  const { isInCard, listeners } = useCardHeight(useEndReached(onEndReached));
  const props: ScrollViewProps = {
    // What scrolls so shrinks the large title of iOS, and keeps clear of the foot of the screen by itself.
    contentInsetAdjustmentBehavior: 'automatic',
    // On iOS the keyboard has no button that puts it away, and a form's own may lie under it.
    keyboardDismissMode: 'interactive',
    keyboardShouldPersistTaps: 'handled',
    ...listeners,
    ...rest,
    contentContainerStyle: [
      !isInCard && styles.content,
      { ...padding, paddingBottom: END_ROOM + padding.paddingBottom },
    ],
    refreshControl,
    style: [styles.body, style],
  };
  const body = (
    <BodyTitle>
      <RefreshFailure error={error} onRefresh={onRefresh} onRetry={onRetry} refreshing={refreshing} />
      {children}
    </BodyTitle>
  );
  const content = (
    <SafeArea>
      {styleMaxWidth ? <View style={[styles.column, { maxWidth: styleMaxWidth }]}>{body}</View> : body}
    </SafeArea>
  );
  if (!isKeyboardAware) {
    return (
      <ScrollView {...props} ref={ref}>
        {content}
      </ScrollView>
    );
  }
  return (
    <KeyboardScrollView {...props} footHeight={foot?.height}>
      {content}
    </KeyboardScrollView>
  );
}

export interface ColumnProps extends Pick<BodyProps, 'children' | 'style'> {
  /** What stands last scrolls, and goes on under the foot of the screen. */
  endsInScroll?: boolean;
}

/** A column that doesn't scroll; its last child stays at the foot. */
export function BodyColumn({ children, endsInScroll = false, style }: ColumnProps) {
  const { paddingBottom, ...sides } = useSafePadding();
  return (
    <View style={[styles.body, sides, !endsInScroll && { paddingBottom }]}>
      {/* What floats over the column ignores a padding, but not this frame. */}
      <View style={[styles.body, style]}>
        <SafeArea bottom={endsInScroll ? paddingBottom : 0}>{children}</SafeArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, width: '100%' },
  column: { alignSelf: 'center', flexGrow: 1, width: '100%' },
  content: { flexGrow: 1 },
});
