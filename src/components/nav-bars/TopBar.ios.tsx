import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import type { SearchBarCommands } from 'react-native-screens';
import { useTheme } from '@/utils/theme';
import { BarButtons } from './BarButtons';
import { type BarButton, COLOR_ON_BRAND } from './ScreenFrame';
import type { TopBarProps } from './TopBar';

/** From iOS 26 on a large title lies under the bar's colour; without one the system fades out what scrolls below. */
const isBarClear = Number.parseInt(String(Platform.Version), 10) >= 26;

/** Draws nothing: it hands the bar to the system's own, which brings a page's way back by itself. */
export function TopBar({ back, bar, hasLargeTitle, isModal }: TopBarProps) {
  const intl = useIntl();
  const { colors } = useTheme();
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const { brandColor, rightButtons = [], searchAutoFocus, SearchBar, searchBarHideOnScroll } = bar;
  const leftButtons = bar.leftButtons ?? (isModal && back ? [back] : undefined);
  const color = brandColor ? COLOR_ON_BRAND : colors.onSurface;
  const placeholder = intl.formatMessage({ defaultMessage: 'Search' });

  const searchField = useRef<SearchBarCommands>(null);
  useEffect(() => {
    if (!searchAutoFocus) return undefined;
    // Before its screen stands, the system gives a field no focus.
    return navigation.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) searchField.current?.focus();
    });
  }, [navigation, searchAutoFocus]);

  const latest = useRef({ bar, leftButtons });
  const drawn = useRef('');
  useLayoutEffect(() => {
    latest.current = { bar, leftButtons };
    // Functions are left out: the system's bar is only told of what can be seen.
    const look = JSON.stringify([bar, leftButtons, back, color, hasLargeTitle]);
    if (look === drawn.current) return;
    drawn.current = look;

    const tap = (id: string) =>
      [...(latest.current.leftButtons ?? []), ...(latest.current.bar.rightButtons ?? [])]
        .find((button) => button.id === id)
        ?.onTap();
    const render = (buttons: readonly BarButton[]) => () => (
      <BarButtons
        buttons={buttons.map((button) => ({ ...button, onTap: () => tap(button.id) }))}
        color={brandColor && COLOR_ON_BRAND}
      />
    );
    const search = (text: string) => latest.current.bar.onSearchValueChange?.(text);
    navigation.setOptions({
      headerBackVisible: back !== undefined && leftButtons === undefined,
      headerLargeTitleEnabled: hasLargeTitle,
      headerLeft: leftButtons && render(leftButtons),
      headerRight: rightButtons.length > 0 ? render(rightButtons) : undefined,
      headerSearchBarOptions: SearchBar
        ? {
            autoCapitalize: 'none',
            hideWhenScrolling: searchBarHideOnScroll === true,
            // What was found can be tapped while the field has the focus.
            obscureBackground: false,
            onCancelButtonPress: () => search(''),
            onChangeText: ({ nativeEvent }) => search(nativeEvent.text),
            placeholder,
            // Within the bar's line, a search that was left can take the way back with it.
            placement: 'stacked',
            ref: searchField,
          }
        : undefined,
      headerStyle: isBarClear && hasLargeTitle ? undefined : { backgroundColor: brandColor ?? colors.background },
      headerTintColor: color,
    });
  });
  return null;
}
