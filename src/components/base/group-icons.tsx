import { createContext, type ReactNode, useContext } from 'react';
import { Platform } from 'react-native';
import { EDGE, INDENT } from '../layout/sizes';
import { type Announce, useAnnounced, useAnnouncement } from './announcements';

const GroupIconsContext = createContext<{ addIcon: Announce; hasIcons: boolean } | undefined>(undefined);

/** Around the rows of one group: those without an icon line up with the others only where others have one. */
export function GroupIconsProvider({ children }: { children: ReactNode }) {
  const [hasIcons, addIcon] = useAnnounced();
  return <GroupIconsContext value={{ addIcon, hasIcons }}>{children}</GroupIconsContext>;
}

/** Where the text of a row without an icon starts. */
export function useIndent({ hasIcon = false, isPaddingLeftAndroid = false }): number {
  const group = useContext(GroupIconsContext);
  useAnnouncement(hasIcon ? group?.addIcon : undefined);
  const isIndented = isPaddingLeftAndroid && Platform.OS !== 'ios' && (group?.hasIcons ?? true);
  return isIndented ? INDENT : EDGE;
}
