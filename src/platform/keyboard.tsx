import { type ContextType, type ReactNode, useEffect, useLayoutEffect } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  FocusedInputEvents,
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardContext,
  KeyboardController,
  KeyboardProvider,
  KeyboardStickyView,
  useKeyboardContext,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createLiveValue } from './live-value';

interface Props {
  children?: ReactNode;
}

let isLastField = false;

/** Where the keyboard is, and which field has the focus. */
const keyboard = createLiveValue<ContextType<typeof KeyboardContext> | undefined>(undefined);

function Report() {
  const context = useKeyboardContext();
  useLayoutEffect(() => {
    keyboard.set(context);
    return () => keyboard.set(undefined);
  }, [context]);
  return null;
}

export function KeyboardObserver() {
  useEffect(() => {
    const subscription = FocusedInputEvents.addListener('focusDidSet', ({ count, current }) => {
      isLastField = current === count - 1;
    });
    return () => subscription.remove();
  }, []);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <KeyboardProvider>
        <Report />
      </KeyboardProvider>
    </View>
  );
}

/** Moves on to the field after the focused one; after the last one the keyboard goes. */
export function focusNextField() {
  if (isLastField) void KeyboardController.dismiss();
  else KeyboardController.setFocusTo('next');
}

/** Everything that keeps clear of the keyboard stands in it. */
function WithKeyboard({ children }: Props) {
  const context = keyboard.useValue();
  return context && <KeyboardContext value={context}>{children}</KeyboardContext>;
}

/** Ends when it has gone. */
export const hideKeyboard = () => KeyboardController.dismiss();

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** How high the `KeyboardFoot` is. */
  footHeight?: number;
}

/** Leaves room for a `KeyboardBar`. */
const DISTANCE = 72;
const FOOT_DISTANCE = 24;

/** Scrolls so that the focused field stays above the keyboard, and above what stands on that. */
export function KeyboardScrollView({ footHeight = 0, ...rest }: KeyboardScrollViewProps) {
  return (
    <WithKeyboard>
      <KeyboardAwareScrollView {...rest} bottomOffset={Math.max(DISTANCE, footHeight + FOOT_DISTANCE)} />
    </WithKeyboard>
  );
}

/** Ends above the keyboard. */
export function KeyboardColumn({ style, ...rest }: Props & { style?: StyleProp<ViewStyle> }) {
  // What stands in it keeps clear of the foot of the screen, which the open keyboard covers.
  const { bottom } = useSafeAreaInsets();
  return (
    <WithKeyboard>
      <KeyboardAvoidingView
        {...rest}
        automaticOffset
        behavior="padding"
        keyboardVerticalOffset={-bottom}
        style={style}
      />
    </WithKeyboard>
  );
}

/** Stands below what scrolls, and rises with the keyboard over it. */
export function KeyboardFoot({ children }: Props) {
  return (
    <WithKeyboard>
      <KeyboardAvoidingView automaticOffset behavior="position">
        {children}
      </KeyboardAvoidingView>
    </WithKeyboard>
  );
}

/** Stands on the keyboard. */
export function KeyboardBar({ children }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Whoever types on a keyboard of their own has the system's bar below it.
  return (
    <WithKeyboard>
      <KeyboardStickyView offset={{ closed: -bottom }}>{children}</KeyboardStickyView>
    </WithKeyboard>
  );
}
