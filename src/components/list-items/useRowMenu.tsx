import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { openMenuAnchored } from '../feedback/openMenuAnchored';
import { MaterialIcon, MENU_ICON } from '../icons/MaterialIcon';
import type { RowProps } from './row-props';

interface MenuEntry {
  isDestructive?: boolean;
  label: string;
  /** Without it the menu leaves the entry out. */
  onTap?: (id: string) => void;
}

/** What stands at the end of a row whose record can be changed: a menu of the entries that do something. */
export function useRowMenu(id: string, entries: readonly MenuEntry[]): Partial<RowProps> {
  const intl = useIntl();
  const anchor = useRef<View>(null);
  const offered = entries.filter(({ onTap }) => onTap);
  if (!offered.length) return {};
  return {
    iconLabel: intl.formatMessage({ defaultMessage: 'Edit' }),
    onIconTap: async () => {
      const index = await openMenuAnchored({
        anchor,
        destructive: offered.flatMap(({ isDestructive }, place) => (isDestructive ? [place] : [])),
        intl,
        labels: offered.map(({ label }) => label),
      });
      if (index !== undefined) offered[index]?.onTap?.(id);
    },
    renderIcon: (icon) => (
      <View collapsable={false} ref={anchor}>
        <MaterialIcon {...icon} name={MENU_ICON} />
      </View>
    ),
  };
}
