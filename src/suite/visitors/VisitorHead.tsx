/*
 * Shows the two sides of a visit. The visitor is drawn from the details that the visit or request
 * itself carries, while the host is only a reference there and is looked up in the store.
 */
import { useIntl } from 'react-intl';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { PersonHead, SectionContacts } from '@/suite/community/Person';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getUserById } from '@/suite/people/selectors';
import type { Visit, VisitRequest } from './types';

/** Who comes or wants to come, and how to reach them. */
export function VisitorHead({ visitor }: { visitor: Visit | VisitRequest }) {
  // The person components take plain names, so the `visitor…` fields are renamed. Visits and
  // requests both have them, hence one head for both.
  const person = {
    email: visitor.visitorEmail,
    name: visitor.visitorName,
    phoneNumber: visitor.visitorPhoneNumber,
    surname: visitor.visitorSurname,
  };
  return (
    <>
      <PersonHead user={person} />
      <SectionContacts user={person} />
    </>
  );
}

/** Whom they come to see. */
export function SectionHost({ userRefHost }: { userRefHost: string }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const host = useAppSelector((state) => getUserById(state, userRefHost));
  // A host the store doesn't hold takes the whole section away, header included.
  if (!host) return null;
  // Shared by `href` and `onTap`, so that both lead to the same profile.
  const link = { userId: host.id };
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Host' })}>
      <ButtonFullUser
        href={getHref('PageProfileUserMain', link)}
        label={getUserFullNameForMembershipActivated(intl, host)}
        onTap={() => openPage('PageProfileUserMain', link)}
        photoUrl={host.photoUrl}
      />
    </SectionGroup>
  );
}
