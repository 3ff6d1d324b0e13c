import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import { cardEdge } from '@/utils/card-edge';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { AppearingView } from './motion';
import { Spoken } from './Spoken';

/** A text, or a message for those who have no formatter at hand. */
export type ToastText = string | MessageDescriptor;

/** On iOS modals lie above the app's own views, so that toasts need a window layer of their own. */
function Layer({ children }: { children: ReactNode }) {
  if (Platform.OS !== 'ios') return children;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}

export function ToastCard({ text }: { text: ToastText }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const label = typeof text === 'string' ? text : intl.formatMessage(text);
  return (
    <Layer>
      <Spoken>{label}</Spoken>
      <View style={[StyleSheet.absoluteFill, styles.window, { paddingBottom: bottom + 88 }]}>
        <AppearingView role="alert" style={[styles.toast, { backgroundColor: colors.inverseSurface }]}>
          {/* VoiceOver would move there, and lose its place when the toast goes. */}
          <Text accessible={false} style={[styles.text, { color: colors.inverseOnSurface }]}>
            {label}
          </Text>
        </AppearingView>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  text: getFontStyle('textAppearanceBodyMedium'),
  toast: {
    ...cardEdge,
    borderRadius: 20,
    boxShadow: '0 4px 8px 3px rgba(0, 0, 0, 0.15)',
    maxWidth: 440,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  window: { alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: 16, pointerEvents: 'none', zIndex: 1 },
});
