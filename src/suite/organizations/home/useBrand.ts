import { useAppSelector } from '../../../store/store';

/** What stands on the network's own colours is white. */
const ON_BRAND = '#ffffff';

/** The network's own colours behind the home page, which needs both of them, and those of what stands on them. */
export function useBrand() {
  const top = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.themeBackgroundColorTop);
  const bottom = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.themeBackgroundColorBottom);
  if (!top || !bottom) return {};
  return {
    buttonColors: { styleBackgroundColor: ON_BRAND, styleColor: top },
    gradient: [top, bottom] as const,
    textColor: ON_BRAND,
  };
}
