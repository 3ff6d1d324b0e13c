import { intercomAppId } from '@/utils/environment';
import type { IntercomMessenger } from './intercom';
import { loadScript } from './script.web';

type Call = [command: string, values?: object];

interface Messenger {
  (...call: Call): void;
  /** Calls that wait for the script. */
  q?: Call[];
}

declare global {
  interface Window {
    Intercom?: Messenger;
  }
}

function send(...call: Call) {
  if (!window.Intercom) {
    const waiting: Messenger = (...next) => waiting.q?.push(next);
    waiting.q = [];
    window.Intercom = waiting;
  }
  window.Intercom(...call);
}

function createMessenger(appId: string): IntercomMessenger {
  return {
    logIn: (userId) => {
      send('boot', { app_id: appId, hide_default_launcher: true, user_id: userId });
      loadScript(`https://widget.intercom.io/widget/${appId}`);
    },
    logOut: () => send('shutdown'),
    show: () => send('show'),
    update: ({ companies, email, languageOverride, name, signedUpAt }) =>
      send('update', { companies, created_at: signedUpAt, email, language_override: languageOverride, name }),
  };
}

export const intercom = intercomAppId ? createMessenger(intercomAppId) : undefined;
