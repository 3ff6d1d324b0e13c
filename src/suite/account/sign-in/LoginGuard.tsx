import { Activity, type ReactNode, Suspense, use, useState } from 'react';
import { useAppSelector } from '@/store/store';
import { getUserRef } from '@/suite/people/selectors';
import { PageBodyLoginRequired } from './PageBodyLoginRequired';

const never = new Promise<never>(() => undefined);

/** Isn't drawn anew while it is paused: nobody's data is in the store then, and screens count on having it. */
function Pausable({ children, isPaused }: { children: ReactNode; isPaused: boolean }) {
  if (isPaused) use(never);
  return children;
}

/**
 * Offers the sign-in in place of a screen that needs it. When a session is lost, the offer covers the screen, and the
 * same person finds it again as it was, half-filled forms included.
 */
export function LoginGuard({ children }: { children: ReactNode }) {
  const userRef = useAppSelector(getUserRef);
  const [owner, setOwner] = useState(userRef);
  if (userRef && userRef !== owner) setOwner(userRef);
  return (
    <>
      {owner && (
        <Activity key={owner} mode={userRef ? 'visible' : 'hidden'}>
          <Suspense>
            <Pausable isPaused={!userRef}>{children}</Pausable>
          </Suspense>
        </Activity>
      )}
      {!userRef && <PageBodyLoginRequired />}
    </>
  );
}
