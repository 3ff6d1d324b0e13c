import { useAppSelector } from '@/store/store';
import { getUserRef } from './selectors';

/** The signed-in person, on a page that opens only to one. */
export function useUserRef(): string {
  const userRef = useAppSelector(getUserRef);
  if (!userRef) throw new Error('Nobody is signed in.');
  return userRef;
}
