import type { ReactNode } from 'react';
import { useAppSelector } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import { KeptScreen } from './KeptScreen';
import { PageBodyLoginRequired } from './PageBodyLoginRequired';

/** Offers the sign-in in place of a screen that needs it. */
export function LoginGuard({ children }: { children: ReactNode }) {
  const isSignedIn = useAppSelector(getIsSignedIn);
  return (
    <>
      <KeptScreen isOpen={isSignedIn}>{children}</KeptScreen>
      {!isSignedIn && <PageBodyLoginRequired />}
    </>
  );
}
