import { useRef } from 'react';
import { fetchDynamicLinkGet } from '@/store/requests';
import { useAction } from '../helpers/useAction';
import { share } from './share';

/** `run(text, target)` shares a short link to the target, which the service makes at the first tap. */
export function useShareLink() {
  const link = useRef<string>(undefined);
  return useAction(async (text: string, target: Parameters<typeof fetchDynamicLinkGet>[0]) => {
    link.current ??= await fetchDynamicLinkGet(target);
    share({ text, url: link.current });
  });
}
