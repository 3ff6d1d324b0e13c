import type { ReactNode } from 'react';
import { type GestureResponderEvent, Platform, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { openOutside } from '@/platform/links';
import { isForNewTab, pressedByEnter } from '@/platform/press-keys';
import { isPressDropped } from '@/platform/useTapFilter';
import { useTheme, withOpacity } from '@/utils/theme';

interface Props {
  children?: ReactNode;
  href?: string;
  /** How the app opens `href`; outside itself when absent. */
  hrefOpenMobile?: (url: string) => unknown;
  isDisabled?: boolean;
  /** Replaces `href`. */
  onTap?: (event: GestureResponderEvent) => unknown;
  style?: StyleProp<TextStyle>;
}

/** A link inside a text, in the size of that text. */
export function ActionLinkBlue({
  children,
  href,
  hrefOpenMobile = openOutside,
  isDisabled = false,
  onTap,
  style,
}: Props) {
  const { colors } = useTheme();
  const open = (event: GestureResponderEvent) => {
    if (isPressDropped(event)) return;
    if (Platform.OS === 'web') {
      if (href && isForNewTab(event)) return;
      event.preventDefault();
    }
    if (onTap) void onTap(event);
    else if (href) void hrefOpenMobile(href);
  };
  return (
    <Text
      {...pressedByEnter}
      {...(Platform.OS === 'web' && href && !isDisabled ? { href } : undefined)}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={isDisabled ? undefined : open}
      role="link"
      style={[styles.link, { color: isDisabled ? withOpacity(colors.onSurface, 0.38) : colors.primary }, style]}
      suppressHighlighting
    >
      {children}
    </Text>
  );
}

// Within a text its colour alone tells it from the words around it only to some.
const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
