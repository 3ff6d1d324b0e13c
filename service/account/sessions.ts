import { randomUUID } from 'node:crypto';

const cookieName = 'session';
const thirtyDaysSeconds = 30 * 24 * 60 * 60;

const getCookie = (id: string, maxAgeSeconds: number) =>
  `${cookieName}=${id}; Path=/; Max-Age=${maxAgeSeconds}; HttpOnly; SameSite=Lax`;

/** The session of one request, as its route sees and changes it. */
export interface Session {
  /** Ends the person's sessions on other devices. */
  endOthers: () => void;
  /** Set when the route has begun or ended the session. */
  newCookie?: string;
  signIn: (userRef: string) => void;
  signOut: () => void;
  userRef?: string;
}

/** Who is signed in where, by the id that the session cookie holds. */
export function createSessions() {
  const userRefs = new Map<string, string>();

  return {
    begin(userRef: string): string {
      const id = randomUUID();
      userRefs.set(id, userRef);
      return getCookie(id, thirtyDaysSeconds);
    },
    find(request: Request): Session {
      const id = request.headers.get('cookie')?.match(new RegExp(`(?:^|;\\s*)${cookieName}=([^;]*)`))?.[1] ?? '';
      const session: Session = {
        endOthers: () => {
          for (const [other, userRef] of userRefs) {
            if (userRef === session.userRef && other !== id) userRefs.delete(other);
          }
        },
        // A new id each time, so that nobody can have chosen it before.
        signIn: (userRef) => {
          userRefs.delete(id);
          session.newCookie = this.begin(userRef);
        },
        signOut: () => {
          userRefs.delete(id);
          session.newCookie = getCookie('', 0);
        },
        userRef: userRefs.get(id),
      };
      return session;
    },
  };
}
