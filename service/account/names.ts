import type { User } from '@/suite/people/types';

/** What somebody is called where the service itself writes it down. */
export function getName({ users }: { users: User[] }, userRef: string | null | undefined): string {
  const user = users.find(({ id }) => id === userRef);
  return [user?.name, user?.surname].filter(Boolean).join(' ');
}
