import Intercom from '@intercom/intercom-react-native';
import { intercomApiKey, intercomAppId } from '../utils/environment';

interface IntercomUser {
  companies: { id: string; name: string }[];
  email?: string;
  languageOverride: string;
  name: string;
  /** Whole seconds. */
  signedUpAt: number;
}

export interface IntercomMessenger {
  logIn: (userId: string) => void;
  logOut: () => void;
  show: () => void;
  update: (user: IntercomUser) => void;
}

function createMessenger(apiKey: string, appId: string): IntercomMessenger {
  // Calls go to the messenger in their order, the first one after its start; nobody waits for them.
  let last: Promise<unknown> | undefined;
  const call = (run: () => Promise<unknown>) => {
    last = (last ?? Intercom.initialize(apiKey, appId)).then(run).catch(() => undefined);
  };
  return {
    logIn: (userId) => call(() => Intercom.loginUserWithUserAttributes({ userId })),
    logOut: () => call(() => Intercom.logout()),
    show: () => call(() => Intercom.present()),
    update: (user) => call(() => Intercom.updateUser(user)),
  };
}

/** The network's messenger, in builds that carry its keys. */
export const intercom = intercomApiKey && intercomAppId ? createMessenger(intercomApiKey, intercomAppId) : undefined;
