/*
 * Renders a delete action that doesn't delete at once, but hands the question and `onDelete` to
 * `confirm`.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { useScreenReader } from '@/platform/accessibility';
import { useConfirmation } from '../feedback/useConfirmation';
import { CommentAction } from './CommentRow';

/** For browsers and screen readers: else a comment is swiped on phones, or pressed for long. */
export function CommentDelete({ onDelete }: { onDelete: () => void }) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const isRead = useScreenReader();
  // Stands after the hooks, so that their order stays the same when `isRead` changes between
  // renders and the action appears or goes.
  if (Platform.OS !== 'web' && !isRead) return null;
  const question = {
    text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete this comment?' }),
    title: intl.formatMessage({ defaultMessage: 'Delete Comment' }),
  };
  return (
    <CommentAction label={intl.formatMessage({ defaultMessage: 'Delete' })} onTap={() => confirm(question, onDelete)} />
  );
}
