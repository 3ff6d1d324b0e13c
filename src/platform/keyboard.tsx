import { type ReactNode, useEffect } from 'react';
import { Platform, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import {
  FocusedInputEvents,
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardStickyView,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  children?: ReactNode;
}

let isLastField = false;

/** Tells forms where the keyboard is, and which field has the focus. */
export function KeyboardProvider({ children }: Props) {
  useEffect(() => {
    const subscription = FocusedInputEvents.addListener('focusDidSet', ({ count, current }) => {
      isLastField = current === count - 1;
    });
    return () => subscription.remove();
  }, []);
  return <Provider>{children}</Provider>;
}

/** Moves on to the field after the focused one; after the last one the keyboard goes. */
export function focusNextField() {
  if (isLastField) void KeyboardController.dismiss();
  else KeyboardController.setFocusTo('next');
}

/** Ends when it has gone. */
export const hideKeyboard = () => KeyboardController.dismiss();

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** On iOS, how far above the keyboard the focused field stays. */
  extraScrollHeightIOS?: number;
}

/** Leaves room for a `KeyboardBar`. */
const DISTANCE = 72;

/** Scrolls so that the focused field stays above the keyboard. */
export function KeyboardScrollView({ extraScrollHeightIOS = DISTANCE, ...rest }: KeyboardScrollViewProps) {
  return <KeyboardAwareScrollView {...rest} bottomOffset={Platform.OS === 'ios' ? extraScrollHeightIOS : DISTANCE} />;
}

/** Ends above the keyboard. */
export function KeyboardColumn({ style, ...rest }: Props & { style?: StyleProp<ViewStyle> }) {
  // What stands in it keeps clear of the foot of the screen, which the open keyboard covers.
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView {...rest} automaticOffset behavior="padding" keyboardVerticalOffset={-bottom} style={style} />
  );
}

/** Stands on the keyboard. */
export function KeyboardBar({ children }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Whoever types on a keyboard of their own has the system's bar below it.
  return <KeyboardStickyView offset={{ closed: -bottom }}>{children}</KeyboardStickyView>;
}
