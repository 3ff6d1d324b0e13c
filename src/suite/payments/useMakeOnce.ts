import { useRef } from 'react';
import { isAnswerLost } from '../../store/errors';

/**
 * Makes what mustn't be made twice. When the answer gets lost, the service may have made it all the same: then it is
 * looked for, at once and before every further try.
 */
export function useMakeOnce() {
  const isInDoubt = useRef(false);
  return async <Made>(create: () => Promise<Made>, findMade: () => Promise<Made | undefined>): Promise<Made> => {
    const find = async () => (isInDoubt.current ? findMade() : undefined);
    const earlier = await find();
    if (earlier) return earlier;
    return create().then(
      (made) => {
        isInDoubt.current = false;
        return made;
      },
      async (error) => {
        isInDoubt.current = isAnswerLost(error);
        const made = await find().catch(() => undefined);
        if (made) return made;
        throw error;
      },
    );
  };
}
