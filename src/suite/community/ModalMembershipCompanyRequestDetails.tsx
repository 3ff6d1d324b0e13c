/*
 * Shows the person a membership request is about, who invited them, and their contacts, with
 * nothing to act on.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { TextNoteSecondary } from '@/components/texts/TextNoteSecondary';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { PersonHead, SectionContacts } from './Person';
import type { MembershipRequest } from './types';

/** Whom a company has invited, for its members: the answer is up to the location's administrators. */
export default function ModalMembershipCompanyRequestDetails({
  membershipRequest: { user, userCreator },
}: {
  membershipRequest: MembershipRequest;
}) {
  const intl = useIntl();
  // The inviter is named only when it is somebody other than the person; if both are missing,
  // their ids are both undefined and the note stays away. The phone number is set to null in a
  // copy, so the contacts go without it and the request itself isn't changed.
  return (
    <ModalBodyScrollView>
      <PersonHead user={user} />
      {userCreator?.id !== user?.id && (
        <TextNoteSecondary styleTextAlign="center">
          {intl.formatMessage(
            {
              defaultMessage: 'Invited by {userName}. Administrators have been notified and should review the request.',
            },
            { userName: getUserFullNameForMembershipActivated(intl, userCreator) },
          )}
        </TextNoteSecondary>
      )}
      <SectionContacts user={user && { ...user, phoneNumber: null }} />
    </ModalBodyScrollView>
  );
}
