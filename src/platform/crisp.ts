import { crispWebsiteId } from '@/utils/environment';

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

type Chat = typeof import('crisp-sdk-react-native');

const getSetters = (chat: Chat): { [Key in keyof CrispSession]: (value: string) => void } => ({
  avatar: chat.setUserAvatar,
  company: (company) => chat.setSessionString('company', company),
  email: chat.setUserEmail,
  nickname: chat.setUserNickname,
  phone: chat.setUserPhone,
  segment: chat.setSessionSegment,
  tokenId: chat.setTokenId,
  website: (website) => chat.setSessionString('website', website),
});

/** Builds without a support account have no chat. */
export const isCrispAvailable = Boolean(crispWebsiteId);

let started: Promise<Chat> | undefined;

async function start(websiteId: string) {
  // A build without the account is made without the library, which would fail as soon as it is loaded.
  const chat = await import('crisp-sdk-react-native');
  chat.configure(websiteId);
  return chat;
}

function withChat(use: (chat: Chat) => void) {
  if (!crispWebsiteId) return;
  started ??= start(crispWebsiteId);
  void started.then(use);
}

/** Sends the given values, in their order. */
export const updateCrispSession = (values: Partial<CrispSession>) =>
  withChat((chat) => {
    const setters = getSetters(chat);
    for (const [key, value] of Object.entries(values)) setters[key as keyof CrispSession](value);
  });

export const resetCrispSession = () => withChat((chat) => chat.resetSession());

export const showCrispChat = () => withChat((chat) => chat.show());
