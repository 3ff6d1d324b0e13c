import { shareText } from '@/platform/share';

/** Hands a text, a link or both to the system's share sheet. */
export function share({ text, url }: { text?: string; url?: string }) {
  shareText([text, url].filter(Boolean).join(' '));
}
