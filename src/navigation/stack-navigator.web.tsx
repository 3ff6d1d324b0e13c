import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = ComponentProps<ReturnType<typeof createNativeStackNavigator>['Navigator']>;

/** A card doesn't hide what is below it, but neither the keyboard nor a screen reader gets there. */
const getReach = (isOnTop: boolean) => ({ inert: !isOnTop });

/** In a browser the screens draw their own bars, so that a stack is no more than screens that cover each other. */
function StackNavigator({ children, screenOptions }: Props) {
  const { descriptors, render, state } = useNavigationBuilder(StackRouter, { children, screenOptions });
  const getOptions = (key: string): NativeStackNavigationOptions => descriptors[key]?.options ?? {};
  const lowestInView = state.routes.findLastIndex(({ key }) => getOptions(key).presentation !== 'transparentModal');
  return render(
    state.routes.map(({ key }, index) => (
      <View
        {...getReach(index === state.index)}
        key={key}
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
