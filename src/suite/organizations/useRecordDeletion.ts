import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { useScreen } from '@/navigation/useScreen';

/** The way to delete the record that a page shows: it asks first, and the page goes with the record. */
export function useRecordDeletion(
  question: Parameters<ReturnType<typeof useConfirmation>>[0],
  remove: () => Promise<unknown>,
) {
  const confirm = useConfirmation();
  const { close } = useScreen();
  const { isRunning, run } = useAction(async () => {
    await remove();
    await close();
  });
  return { ask: () => confirm(question, run), isRunning };
}
