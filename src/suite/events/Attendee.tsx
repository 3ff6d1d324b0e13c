import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullEmail, ButtonFullPhoneNumber } from '../../components/buttons/ButtonFullEmail';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { TextUniversalMedium } from '../../components/texts/TextUniversalMedium';
import { useAppSelector } from '../../store/store';
import { isFilled } from '../../utils/checks';
import { PersonHead } from '../account/PersonHead';
import { getUserFullNameForMembershipActivated } from '../people/names';
import { getUserById } from '../people/selectors';
import type { EventUser } from './types';

/** Who comes, as far as everybody may know. */
export function Attendee({ children, ticket }: { children?: ReactNode; ticket: EventUser }) {
  const intl = useIntl();
  const user = useAppSelector((state) => getUserById(state, ticket.userRef));
  const hasEmail = isFilled(user?.email);
  const hasPhoneNumber = isFilled(user?.phoneNumber);
  return (
    <PageBodySafeAreaScrollView>
      <PersonHead name={getUserFullNameForMembershipActivated(intl, user)} photoUrl={user?.photoUrl} />
      {isFilled(user?.about) && <TextUniversalMedium selectable>{user?.about}</TextUniversalMedium>}
      {(hasPhoneNumber || hasEmail) && (
        <SectionGroup>
          {hasPhoneNumber && <ButtonFullPhoneNumber isBorderBottom={hasEmail} value={user?.phoneNumber} />}
          {hasEmail && <ButtonFullEmail value={user?.email} />}
        </SectionGroup>
      )}
      {children}
    </PageBodySafeAreaScrollView>
  );
}
