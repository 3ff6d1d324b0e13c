/*
 * Steers the support chat in a browser by commands pushed to a queue on `window`. Values can be
 * sent long before anybody opens the chat: they wait in a plain array until `showCrispChat` loads
 * the script, which works them off. The token goes into a global of its own instead.
 */
import { crispWebsiteId } from '@/utils/environment';
import type { CrispSession } from './crisp';
import { loadScript } from './script.web';

type Command = [verb: 'do' | 'on' | 'set', subject: string, value?: unknown];

declare global {
  interface Window {
    /** Takes commands before its script has loaded, too. */
    $crisp?: { push: (command: Command) => void };
    CRISP_TOKEN_ID?: string | null;
    CRISP_WEBSITE_ID?: string;
  }
}

const commands: { [Key in Exclude<keyof CrispSession, 'tokenId'>]: (value: string) => Command } = {
  avatar: (value) => ['set', 'user:avatar', [value]],
  // The outer array holds the arguments, the next one the pairs: `Acme` becomes `[[['company',
  // 'Acme']]]`.
  company: (value) => ['set', 'session:data', [[['company', value]]]],
  email: (value) => ['set', 'user:email', [value]],
  nickname: (value) => ['set', 'user:nickname', [value]],
  phone: (value) => ['set', 'user:phone', [value]],
  segment: (value) => ['set', 'session:segments', [[value]]],
  website: (value) => ['set', 'session:data', [[['website', value]]]],
};

export const isCrispAvailable = Boolean(crispWebsiteId);

function send(...command: Command) {
  // Keeps a queue that is already there, whether it is still the array or the loaded script's own.
  window.$crisp ??= [] as Command[];
  window.$crisp.push(command);
}

export function updateCrispSession({ tokenId, ...values }: Partial<CrispSession>) {
  // Undefined leaves the present token alone; null, though, clears it.
  if (tokenId !== undefined) window.CRISP_TOKEN_ID = tokenId;
  for (const [key, value] of Object.entries(values)) send(...commands[key as keyof typeof commands](value));
}

export function resetCrispSession() {
  // Cleared before the reset, so that the new session isn't tied to the former person's token.
  window.CRISP_TOKEN_ID = null;
  send('do', 'session:reset');
}

/** The chat's script loads when somebody first wants to talk. */
export function showCrispChat() {
  if (!crispWebsiteId) return;
  window.CRISP_WEBSITE_ID = crispWebsiteId;
  send('do', 'chat:show');
  send('do', 'chat:open');
  send('on', 'chat:closed', () => send('do', 'chat:hide'));
  loadScript('https://client.crisp.chat/l.js');
}
