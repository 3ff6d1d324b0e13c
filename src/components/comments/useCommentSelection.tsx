import { type ReactNode, useEffect, useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { BackHandler } from 'react-native';
import { triggerHapticFeedback } from '@/platform/haptics';
import { iconButton } from '../nav-bars/bar-buttons';
import { NavBarForPages } from '../nav-bars/NavBarForPages';

const cancel = defineMessage({ defaultMessage: 'Cancel' });
const remove = defineMessage({ defaultMessage: 'Delete' });

/** The comment that a long press has chosen, to be deleted from the top bar. */
export function useCommentSelection(onDelete: (commentId: string) => void) {
  const [selectedId, setSelectedId] = useState<string>();
  // Android's own way back ends the selection first: with the page it would take what is being written.
  useEffect(() => {
    if (!selectedId) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      setSelectedId(undefined);
      return true;
    });
    return () => subscription.remove();
  }, [selectedId]);
  return {
    cancel: () => setSelectedId(undefined),
    remove: () => {
      if (selectedId) onDelete(selectedId);
      setSelectedId(undefined);
    },
    select: (commentId: string) => {
      triggerHapticFeedback();
      setSelectedId(commentId);
    },
    selectedId,
  };
}

interface BarProps {
  /** The page's own bar, which comes back afterwards. */
  children?: ReactNode;
  cancelId: string;
  deleteId: string;
  selection: ReturnType<typeof useCommentSelection>;
}

/** The page's top bar, as long as a comment is chosen. */
export function NavBarForComments({ cancelId, children, deleteId, selection }: BarProps) {
  const intl = useIntl();
  if (!selection.selectedId) return children;
  return (
    <NavBarForPages
      leftButtons={[iconButton(cancelId, 'clear', cancel, selection.cancel)]}
      rightButtons={[iconButton(deleteId, 'delete', remove, selection.remove)]}
      titleText={intl.formatMessage({ defaultMessage: '{number} Selected' }, { number: 1 })}
    />
  );
}
