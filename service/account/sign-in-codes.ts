import { randomInt, randomUUID } from 'node:crypto';
import { Refusal } from '../router';

const maxWrongTries = 5;

export interface Mail {
  code: string;
  email: string;
  /** Signs in without the code; absent when the code confirms a new address. */
  link?: string;
}

interface Sent {
  code: string;
  hash: string;
  wrongTries: number;
}

export const normalizeEmail = (email: string) => email.trim().toLowerCase();

/** The one-time codes that wait for their answer, one for each address. */
export function createSignInCodes(onMail: (mail: Mail) => void) {
  const sentTo = new Map<string, Sent>();

  return {
    /** Refuses everything but the code or the hash that was sent last, which then counts no more. */
    check(typedEmail: string, { code, hash }: { code?: string; hash?: string }) {
      const email = normalizeEmail(typedEmail);
      const sent = sentTo.get(email);
      if (sent && sent.wrongTries >= maxWrongTries) throw new Refusal('EXCEPTION_AUTH_TOO_MANY_FAILED_REQUESTS', 429);
      if (!sent || (code !== sent.code && hash !== sent.hash)) {
        if (sent) sent.wrongTries += 1;
        throw new Refusal('EXCEPTION_CODE_NOT_VALID');
      }
      sentTo.delete(email);
    },
    send(typedEmail: string, signInPage?: string) {
      const email = normalizeEmail(typedEmail);
      if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal('EXCEPTION_EMAIL_NOT_VALID');
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      const hash = randomUUID();
      sentTo.set(email, { code, hash, wrongTries: 0 });
      const link = signInPage && `${signInPage}?${new URLSearchParams({ email, hash })}`;
      onMail({ code, email, link });
    },
  };
}
