/*
 * Turns a bar into native stack header options. Parts the bar lacks are left out of the result, so
 * options set elsewhere can still apply; buttons reach their handlers through `tap` by id.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BarButtons } from '../components/nav-bars/BarButtons';
import type { Bar, BarButton } from '../components/nav-bars/ScreenFrame';

/** A bar's options for the native top bar. `tap` finds the button's newest handler by its id. */
export function toHeaderOptions(bar: Bar, tap: (id: string) => void): NativeStackNavigationOptions {
  const { brandColor, leftButtons, renderTitle, rightButtons } = bar;
  const render = (buttons: readonly BarButton[] | undefined, side: 'start' | 'end') =>
    buttons?.length
      ? () => <BarButtons buttons={buttons} color={brandColor && '#ffffff'} onTap={tap} side={side} />
      : undefined;
  // A key that is present but holds no buttons still sets `headerLeft` or `headerRight`, to
  // undefined, whereas an absent key adds nothing.
  return {
    ...(brandColor && {
      headerStyle: { backgroundColor: brandColor },
      headerTintColor: '#ffffff',
      statusBarStyle: 'light',
    }),
    ...('leftButtons' in bar && { headerLeft: render(leftButtons, 'start') }),
    ...('rightButtons' in bar && { headerRight: render(rightButtons, 'end') }),
    ...(renderTitle && { headerTitle: renderTitle }),
  };
}
