import { isAnswerLost, isRecordMissing } from './errors';
import type { Thunk } from './store';

/**
 * For requests after which their subject is gone, such as somebody's question that was answered. Where the answer to a
 * try got lost, "missing" means by the next one that it went through; then there is nothing else to answer.
 */
export function ending<Args, Answer>(operation: (args: Args) => Thunk<Promise<Answer>>) {
  const unanswered = new Set<string>();
  return (args: Args): Thunk<Promise<Answer | undefined>> =>
    async (dispatch) => {
      const key = JSON.stringify(args);
      try {
        return await dispatch(operation(args));
      } catch (error) {
        if (isRecordMissing(error) && unanswered.delete(key)) return undefined;
        if (isAnswerLost(error)) unanswered.add(key);
        throw error;
      }
    };
}
