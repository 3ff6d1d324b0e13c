import { Activity, type ReactNode, Suspense, use, useState } from 'react';
import { useAppSelector } from '@/store/store';
import { getUserRef } from '@/suite/people/selectors';

const never = new Promise<never>(() => undefined);

/** Isn't drawn anew while it is paused: nobody's data is in the store then, and screens count on having it. */
function Pausable({ children, isPaused }: { children: ReactNode; isPaused: boolean }) {
  if (isPaused) use(never);
  return children;
}

interface Props {
  children: ReactNode;
  /** Whether the person may see the screen now. */
  isOpen: boolean;
}

/**
 * A screen that stays behind what takes its place when a session is lost: the same person finds it again as it was,
 * half-filled forms included, and anybody else a new one.
 */
export function KeptScreen({ children, isOpen }: Props) {
  const userRef = useAppSelector(getUserRef);
  const [owner, setOwner] = useState(userRef);
  const [ownerCount, setOwnerCount] = useState(0);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  if (userRef && userRef !== owner) {
    setOwner(userRef);
    // A guest who signs in goes on with the same screen.
    if (owner) setOwnerCount(ownerCount + 1);
  }
  if (!isOpen && !wasOpen) return null;
  return (
    <Activity key={ownerCount} mode={isOpen ? 'visible' : 'hidden'}>
      <Suspense>
        <Pausable isPaused={!isOpen}>{children}</Pausable>
      </Suspense>
    </Activity>
  );
}
