import { NavigationContainer, type Theme as NavigationTheme, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import whiteLabel from '../../config/white-label.json';
import { COLUMN_MAX_WIDTH, getMediaMobileMaxWidth } from '../components/layout/sizes';
import { dropSecondClicks } from '../platform/double-clicks';
import { type Theme, useTheme, withOpacity } from '../utils/theme';
import { getPathFromState, getStateAtStart, getStateFromPath } from './address';
import type { RouteParams } from './entries';
import { ScreenHost } from './ScreenHost';
import { isLocked, navigation, type RootStacks } from './stacks';
import { type Surroundings, SurroundingsContext } from './surroundings';

const Root = createNativeStackNavigator<RootStacks>();
const Stack = createNativeStackNavigator<{ screen: RouteParams }>();

function toNavigationTheme({ colors, isDark }: Theme): NavigationTheme {
  const font = { fontFamily: 'System', fontWeight: '400' } as const;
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
    fonts: { bold: font, heavy: font, medium: font, regular: font },
  };
}

function ScreenStack() {
  const { colors } = useTheme();
  // Below a modal, so that a browser's Tab key stays in it.
  const isBelow = { inert: !useIsFocused() };
  return (
    <View {...isBelow} style={styles.fill}>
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
    </View>
  );
}

const useIsWide = () => useWindowDimensions().width > getMediaMobileMaxWidth() && Platform.OS !== 'ios';

const noInsets = { bottom: 0, left: 0, right: 0, top: 0 };

/** In a wide window a modal is a card over its page; iOS makes one by itself. */
function ModalCard({ children }: { children: ReactNode }) {
  const isWide = useIsWide();
  const insets = useSafeAreaInsets();
  const { colors } = useTheme();
  return (
    <View style={[styles.fill, isWide && [styles.backdrop, { backgroundColor: withOpacity('#000000', 0.4) }]]}>
      <View
        aria-modal
        role="dialog"
        style={isWide ? [styles.card, { backgroundColor: colors.background }] : styles.fill}
      >
        <SafeAreaInsetsContext value={isWide ? noInsets : insets}>{children}</SafeAreaInsetsContext>
      </View>
    </View>
  );
}

function ModalStack() {
  return (
    <ModalCard>
      <ScreenStack />
    </ModalCard>
  );
}

const linking = {
  prefixes: [],
  enabled: Platform.OS === 'web',
  getActionFromState: () => undefined,
  getPathFromState,
  getStateFromPath,
};

interface Props {
  /** What is open at first. */
  getInitialState?: () => ReturnType<typeof getStateFromPath>;
  surroundings: Surroundings;
}

/** The home page, and whatever opens on it. */
export function Navigator({ getInitialState = getStateAtStart, surroundings }: Props) {
  const theme = useTheme();
  const isWide = useIsWide();
  const [initialState] = useState(getInitialState);
  useEffect(() => dropSecondClicks((onChange) => navigation.addListener('state', onChange)), []);
  return (
    <SurroundingsContext value={surroundings}>
      <NavigationContainer
        documentTitle={{ formatter: (options) => options?.title || whiteLabel.config.name }}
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
            options={({ route }) => ({
              gestureEnabled: !isLocked(route.params.params),
              presentation: isWide ? 'transparentModal' : 'modal',
            })}
          />
        </Root.Navigator>
      </NavigationContainer>
    </SurroundingsContext>
  );
}

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: { borderRadius: 28, flex: 1, maxHeight: 800, maxWidth: COLUMN_MAX_WIDTH, overflow: 'hidden', width: '100%' },
  fill: { flex: 1 },
});
