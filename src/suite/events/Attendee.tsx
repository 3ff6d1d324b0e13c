import type { ReactNode } from 'react';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { TextUniversalMedium } from '../../components/texts/TextUniversalMedium';
import { useAppSelector } from '../../store/store';
import { isFilled } from '../../utils/checks';
import { PersonHead, SectionContacts } from '../community/Person';
import { getUserById } from '../people/selectors';
import type { EventUser } from './types';

/** Who comes, as far as everybody may know. */
export function Attendee({ children, ticket }: { children?: ReactNode; ticket: EventUser }) {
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
