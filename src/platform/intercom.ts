import { intercomApiKey, intercomAppId } from '@/utils/environment';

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

/** A build without the keys is made without the library, which would fail as soon as it is loaded. */
const load = async () => (await import('@intercom/intercom-react-native')).default;

type Intercom = Awaited<ReturnType<typeof load>>;

function createMessenger(apiKey: string, appId: string): IntercomMessenger {
  // Calls go to the messenger in their order, the first one after its start; nobody waits for them.
  let last: Promise<unknown> | undefined;
  const call = (run: (intercom: Intercom) => Promise<unknown>) => {
    const before = last ?? load().then((intercom) => intercom.initialize(apiKey, appId));
    last = before
      .then(load)
      .then(run)
      .catch(() => undefined);
  };
  return {
    logIn: (userId) => call((intercom) => intercom.loginUserWithUserAttributes({ userId })),
    logOut: () => call((intercom) => intercom.logout()),
    show: () => call((intercom) => intercom.present()),
    update: (user) => call((intercom) => intercom.updateUser(user)),
  };
}

/** The network's messenger, in builds that carry its keys. */
export const intercom = intercomApiKey && intercomAppId ? createMessenger(intercomApiKey, intercomAppId) : undefined;
