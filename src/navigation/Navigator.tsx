/*
 * Builds the two levels of navigation: a root with the main stack and modals over it, and inside
 * each of these a stack of its own whose one route, "screen", draws whatever its params point to.
 * The address functions translate between this state and the browser's path, and the surroundings
 * reach the screens through context. The navigation ref lets code outside the tree drive the
 * container.
 */
import { NavigationContainer, type Theme as NavigationTheme } from '@react-navigation/native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { type Theme, useTheme } from '@/utils/theme';
import { getPathFromState, getStateAtStart, getStateFromPath } from './address';
import type { RouteParams } from './entries';
import { ModalCard, useIsCard } from './ModalCard';
import { ScreenHost } from './ScreenHost';
import { createStackNavigator } from './stack-navigator';
import { getRowOf, navigation, type RootStacks } from './stacks';
import { type Surroundings, SurroundingsContext } from './surroundings';

const Root = createStackNavigator<RootStacks>();
/**
 * One route serves all screens, so a screen is told apart by its params and not by its route name.
 */
const Stack = createStackNavigator<{ screen: RouteParams }>();

/**
 * Border and card take the background colour, so the library's own bars show no seam against the
 * page.
 */
function toNavigationTheme({ colors, isDark }: Theme): NavigationTheme {
  const fontFamily = 'System';
  return {
    dark: isDark,
    colors: {
      background: colors.background,
      border: colors.background,
      card: colors.background,
      notification: colors.error,
      primary: colors.onSurface,
      text: colors.onSurface,
    },
    fonts: {
      bold: { fontFamily, fontWeight: '600' },
      heavy: { fontFamily, fontWeight: '700' },
      medium: { fontFamily, fontWeight: '500' },
      regular: { fontFamily, fontWeight: '400' },
    },
  };
}

/**
 * Used for the main pages and within each modal, so pages can be pushed inside a modal as well.
 */
function ScreenStack() {
  const { colors } = useTheme();
  return (
    <Stack.Navigator
      screenOptions={{
        contentStyle: { backgroundColor: colors.background },
        headerBackButtonDisplayMode: 'minimal',
        headerShadowVisible: false,
        // Elsewhere each screen draws its own bar.
        headerShown: Platform.OS === 'ios',
      }}
    >
      <Stack.Screen component={ScreenHost} name="screen" />
    </Stack.Navigator>
  );
}

/**
 * The outer params belong to the modal route, the inner ones to the first screen in its stack. A
 * cardHeight in that screen's row turns off fitting the card to its content.
 */
function ModalStack({ route }: { route: { params: { params?: RouteParams } } }) {
  return (
    <ModalCard height={getRowOf(route.params.params)?.cardHeight}>
      <ScreenStack />
    </ModalCard>
  );
}

const linking = {
  prefixes: [],
  enabled: Platform.OS === 'web',
  // Given no action, the library resets the root to the state of the path, which getStateFromPath
  // builds around the home page that is already open.
  getActionFromState: () => undefined,
  getPathFromState,
  getStateFromPath,
};

interface Props {
  /** What is open at first. */
  getInitialState?: () => ReturnType<typeof getStateFromPath>;
  /**
   * Holds the guards and the boundary; without it ScreenHost draws no content.
   */
  surroundings: Surroundings;
}

/** The home page, and whatever opens on it. */
export function Navigator({ getInitialState = getStateAtStart, surroundings }: Props) {
  const theme = useTheme();
  // Android looks only once at which screens a modal leaves in view, and a turn can make a card of each.
  const isOverlay = useIsCard() || Platform.OS === 'android';
  // Computed on the first render and then kept: getStateAtStart can add to the browser's history,
  // which mustn't happen again with each render.
  const [initialState] = useState(getInitialState);
  return (
    <SurroundingsContext value={surroundings}>
      <NavigationContainer
        documentTitle={{ enabled: false }}
        initialState={initialState}
        linking={linking}
        ref={navigation}
        theme={toNavigationTheme(theme)}
      >
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen component={ScreenStack} name="main" />
          <Root.Screen
            component={ModalStack}
            name="modal"
            options={{ presentation: isOverlay ? 'transparentModal' : 'modal' }}
          />
        </Root.Navigator>
      </NavigationContainer>
    </SurroundingsContext>
  );
}
