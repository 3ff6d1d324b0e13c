import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';
import { EDGE, INDENT } from '../layout/sizes';

interface GroupIcons {
  /** A row with an icon says so while it is there. */
  addIcon: () => () => void;
  hasIcons: boolean;
}

const GroupIconsContext = createContext<GroupIcons | undefined>(undefined);

/** Around the rows of one group: those without an icon line up with the others only where others have one. */
export function GroupIconsProvider({ children }: { children: ReactNode }) {
  const [count, setCount] = useState(0);
  const [addIcon] = useState(() => () => {
    setCount((former) => former + 1);
    return () => setCount((former) => former - 1);
  });
  return <GroupIconsContext value={{ addIcon, hasIcons: count > 0 }}>{children}</GroupIconsContext>;
}

/** Where the text of a row without an icon starts. */
export function useIndent({ hasIcon = false, isPaddingLeftAndroid = false }): number {
  const group = useContext(GroupIconsContext);
  const addIcon = hasIcon ? group?.addIcon : undefined;
  // Before anything is painted, so that nobody sees the texts move.
  useLayoutEffect(() => addIcon?.(), [addIcon]);
  const isIndented = isPaddingLeftAndroid && Platform.OS !== 'ios' && (group?.hasIcons ?? true);
  return isIndented ? INDENT : EDGE;
}
