import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = ComponentProps<ReturnType<typeof createNativeStackNavigator>['Navigator']>;

/** A card doesn't hide what is below it, but neither the keyboard nor a screen reader gets there. */
const getReach = (isOnTop: boolean) => ({ inert: !isOnTop });

interface Top {
  index: number;
  /** A card, beside which the screen below it stays in view. */
  isOverlay: boolean;
  key: string;
}

const ENTER_MSEC = 400;
const FADE_MSEC = 100;
const DISTANCE = 24;

/** Answers the ref of the screen on top, which moves in when it changes: forth from the end, back from the start. */
function useEntrance(top: Top) {
  const view = useRef<View>(null);
  const last = useRef(top);
  useLayoutEffect(() => {
    const former = last.current;
    last.current = top;
    const isBack = top.index < former.index;
    if (top.key === former.key || (isBack && former.isOverlay)) return;
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const start = top.isOverlay || isStill ? 0 : isBack ? -DISTANCE : DISTANCE;
    (view.current as unknown as HTMLElement | null)?.animate(
      [{ opacity: 0, transform: `translateX(${start}px)` }, {}],
      { duration: isStill ? FADE_MSEC : ENTER_MSEC, easing: 'cubic-bezier(0.2, 0, 0, 1)' },
    );
  });
  return view;
}

/** In a browser the screens draw their own bars, so that a stack is no more than screens that cover each other. */
function StackNavigator({ children, screenOptions }: Props) {
  const { descriptors, render, state } = useNavigationBuilder(StackRouter, { children, screenOptions });
  const getOptions = (key: string): NativeStackNavigationOptions => descriptors[key]?.options ?? {};
  const isOverlay = (key: string) => getOptions(key).presentation === 'transparentModal';
  const lowestInView = state.routes.findLastIndex(({ key }) => !isOverlay(key));
  const topKey = state.routes[state.index]?.key ?? '';
  const topView = useEntrance({ index: state.index, isOverlay: isOverlay(topKey), key: topKey });
  return render(
    state.routes.map(({ key }, index) => (
      <View
        {...getReach(index === state.index)}
        key={key}
        ref={index === state.index ? topView : undefined}
        style={[StyleSheet.absoluteFill, getOptions(key).contentStyle, index < lowestInView && covered]}
      >
        {descriptors[key]?.render()}
      </View>
    )),
  );
}

export const createStackNavigator = createNavigatorFactory(StackNavigator) as typeof createNativeStackNavigator;

/** Without `display: none`, which has no sizes: what was scrolled or measured finds its place again. */
const covered: object = { contentVisibility: 'hidden' };
