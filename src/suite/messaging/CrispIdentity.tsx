/*
 * Sends the user's details and the network's title and domain to the Crisp session, limited to
 * what differs from the last sending, and resets the session on unmount. It renders nothing.
 */
import { useEffect, useRef } from 'react';
import { type CrispSession, resetCrispSession, updateCrispSession } from '@/platform/crisp';
import { useAppSelector } from '@/store/store';
import { getFullName } from '@/suite/people/names';
import type { User } from '@/suite/people/types';
import { getKeys } from '@/utils/keys';

/** Makes somebody who runs the network known to the service's support, for as long as it is mounted. */
export function CrispIdentity({ user }: { user: User }) {
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  // A ref, since remembering what was sent must not cause another render.
  const sent = useRef<Partial<CrispSession>>({});

  useEffect(() => {
    // `avatar` and `phone` fall back to an empty string, so a removed photo still counts as a
    // change and is sent. A missing email stays undefined and is held back by the filter below.
    const session: Partial<CrispSession> = {
      tokenId: user.userRef ?? undefined,
      segment: 'customer',
      company: appConfig?.title,
      website: appConfig?.domain,
      avatar: user.photoUrl ?? '',
      email: user.email ?? undefined,
      phone: user.phoneNumber ?? '',
      nickname: getFullName(user),
    };
    // If just the title changes from "Fernhill" to "Fernhill & Friends", `changed` is
    // `['company']` and nothing else is sent again.
    const changed = getKeys(session).filter((key) => session[key] !== undefined && session[key] !== sent.current[key]);
    if (changed.length > 0) updateCrispSession(Object.fromEntries(changed.map((key) => [key, session[key]])));
    // Stored even when nothing was sent, so the next run compares with the latest values.
    sent.current = session;
  }, [appConfig, user]);

  // Kept apart from the effect above, with no dependencies, so that the reset happens on unmount
  // and not at each change of the user or the configuration.
  useEffect(
    () => () => {
      resetCrispSession();
      sent.current = {};
    },
    [],
  );
  return null;
}
