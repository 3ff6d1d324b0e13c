/*
 * Lays out the holder of one ticket as a scrollable page body, ending with whatever children the
 * caller passes in. The person is looked up in the store through the ticket's userRef; nothing
 * here requests them.
 */
import type { ReactNode } from 'react';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import { useAppSelector } from '@/store/store';
import { PersonHead, SectionContacts } from '@/suite/community/Person';
import { getUserById } from '@/suite/people/selectors';
import { isFilled } from '@/utils/checks';
import type { EventUser } from './types';

/** Who comes, as far as everybody may know. */
export function Attendee({ children, ticket }: { children?: ReactNode; ticket: EventUser }) {
  // May be undefined, so the about text is read with optional chaining and simply left out then.
  const user = useAppSelector((state) => getUserById(state, ticket.userRef));
  return (
    <PageBodySafeAreaScrollView>
      <PersonHead user={user} />
      {isFilled(user?.about) && <TextUniversalMedium selectable>{user?.about}</TextUniversalMedium>}
      <SectionContacts user={user} />
      {children}
    </PageBodySafeAreaScrollView>
  );
}
