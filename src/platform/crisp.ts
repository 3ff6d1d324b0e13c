import {
  configure,
  resetSession,
  setSessionSegment,
  setSessionString,
  setTokenId,
  setUserAvatar,
  setUserEmail,
  setUserNickname,
  setUserPhone,
  show,
} from 'crisp-sdk-react-native';
import { crispWebsiteId } from '../utils/environment';

/** Who talks to the service's own support. */
export interface CrispSession {
  avatar: string;
  company: string;
  email: string;
  nickname: string;
  phone: string;
  segment: string;
  tokenId: string;
  website: string;
}

/** Made only when something is set: a build without the account is made without the library. */
const getSetters = (): { [Key in keyof CrispSession]: (value: string) => void } => ({
  avatar: setUserAvatar,
  company: (company) => setSessionString('company', company),
  email: setUserEmail,
  nickname: setUserNickname,
  phone: setUserPhone,
  segment: setSessionSegment,
  tokenId: setTokenId,
  website: (website) => setSessionString('website', website),
});

/** Builds without a support account have no chat. */
export const isCrispAvailable = Boolean(crispWebsiteId);

let isConfigured = false;

function isReady(): boolean {
  if (!isConfigured && crispWebsiteId) {
    configure(crispWebsiteId);
    isConfigured = true;
  }
  return isConfigured;
}

/** Sends the given values, in their order. */
export function updateCrispSession(values: Partial<CrispSession>) {
  if (!isReady()) return;
  const setters = getSetters();
  for (const [key, value] of Object.entries(values)) setters[key as keyof CrispSession](value);
}

export function resetCrispSession() {
  if (isReady()) resetSession();
}

export function showCrispChat() {
  if (isReady()) show();
}
