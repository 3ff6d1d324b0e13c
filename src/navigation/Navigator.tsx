import { NavigationContainer, type Theme as NavigationTheme } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { getFontStyle } from '../components/layout/fonts';
import { BarButtons } from '../components/nav-bars/BarButtons';
import { getInitialPath } from '../platform/links';
import { type Theme, useTheme } from '../utils/theme';
import { getEntry } from './entries';
import { getRow } from './load';
import {
  closeScreen,
  getPathFromState,
  getStateFromPath,
  navigation,
  type RootStacks,
  type RouteParams,
} from './navigator';
import { ScreenHost } from './ScreenHost';
import { type Surroundings, SurroundingsContext } from './surroundings';

const Root = createNativeStackNavigator<RootStacks>();
const Stack = createNativeStackNavigator<{ screen: RouteParams }>();

const isModal = (id: string) => getEntry(id)?.name.startsWith('Modal') === true;
const isLocked = (id: string) => {
  const entry = getEntry(id);
  return entry !== undefined && getRow(entry.name).isLocked === true;
};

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

/** A modal's first screen has nothing to go back to, so it brings its own way out. */
function CloseButton({ id }: { id: string }) {
  const intl = useIntl();
  const text = intl.formatMessage({ defaultMessage: 'Close' });
  const button = { icon: Platform.OS === 'ios' ? undefined : ('arrow-back' as const), id: 'NAVBAR_BUTTON_CLOSE', text };
  return <BarButtons buttons={[{ ...button, onTap: () => undefined }]} onTap={() => closeScreen(id)} side="start" />;
}

function ScreenStack() {
  const { colors, isDark } = useTheme();
  const getOptions = (id: string): NativeStackNavigationOptions => {
    const name = getEntry(id)?.name;
    return {
      gestureEnabled: !isLocked(id),
      headerBackVisible: !isLocked(id),
      headerLargeTitleEnabled: name !== undefined && String(getRow(name).look).startsWith('largeTitle'),
      ...(isModal(id) && { headerLeft: () => (isLocked(id) ? null : <CloseButton id={id} />) }),
    };
  };
  return (
    <Stack.Navigator
      screenOptions={{
        contentStyle: { backgroundColor: colors.background },
        headerBackButtonDisplayMode: 'minimal',
        headerShadowVisible: false,
        headerStyle: { backgroundColor: colors.background },
        headerTintColor: colors.onSurface,
        headerTitleAlign: 'left',
        headerTitleStyle: { ...getFontStyle('textAppearanceTitleLarge'), color: colors.onSurface },
        statusBarStyle: isDark ? 'light' : 'dark',
        title: '',
      }}
    >
      <Stack.Screen component={ScreenHost} name="screen" options={({ route }) => getOptions(route.params.id)} />
    </Stack.Navigator>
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

const getStateAtStart = () => getStateFromPath(getInitialPath());

/** The home page, and whatever opens on it. */
export function Navigator({ getInitialState = getStateAtStart, surroundings }: Props) {
  const theme = useTheme();
  const [initialState] = useState(getInitialState);
  return (
    <SurroundingsContext value={surroundings}>
      <NavigationContainer
        initialState={initialState}
        linking={linking}
        ref={navigation}
        theme={toNavigationTheme(theme)}
      >
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen component={ScreenStack} name="main" />
          <Root.Screen
            component={ScreenStack}
            name="modal"
            options={({ route }) => ({
              gestureEnabled: !isLocked(route.params.params.id),
              presentation: 'modal',
            })}
          />
        </Root.Navigator>
      </NavigationContainer>
    </SurroundingsContext>
  );
}
