import { getCompanyApiUrl } from '@/utils/environment';
import type { PushData, PushListeners } from './push';

const POLL_INTERVAL_MSEC = 2000;

interface PlayedMessage {
  data: PushData;
  /** As if its notification had been tapped. */
  isTapped?: boolean;
}

/** Push messages reach phones only. In development the local service plays them, until it says that it doesn't. */
export function startPush({ onMessage, onTap }: PushListeners): () => void {
  if (!__DEV__) return () => undefined;
  const poll = async () => {
    const response = await fetch(`${getCompanyApiUrl()}/push/v1.0/messages`, { credentials: 'include' });
    if (!response.ok) return stop();
    const { messages } = (await response.json()) as { messages: PlayedMessage[] };
    for (const { data, isTapped } of messages) (isTapped ? onTap : onMessage)(data);
  };
  const timer = setInterval(() => poll().catch(() => undefined), POLL_INTERVAL_MSEC);
  const stop = () => clearInterval(timer);
  return stop;
}

export const ignoreTaps = () => () => undefined;

export function setBadge(count: number) {
  // Only an installed web app has an icon.
  navigator.setAppBadge?.(count).catch(() => undefined);
}
