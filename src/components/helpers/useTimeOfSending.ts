import { useRef } from 'react';
import { isAnswerLost } from '@/store/errors';

/**
 * Sends a form with the present time, for when nobody has chosen one: it may have been opened yesterday. Another try
 * after a lost answer keeps the time of the first, by which the service knows it again.
 */
export function useTimeOfSending() {
  const lost = useRef<number>(undefined);
  return <Answer>(send: (now: number) => Promise<Answer>): Promise<Answer> => {
    const now = lost.current ?? Date.now();
    return send(now).catch((error) => {
      lost.current = isAnswerLost(error) ? now : undefined;
      throw error;
    });
  };
}
