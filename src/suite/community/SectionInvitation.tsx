/*
 * Tells how a member's invitation stands and lets an admin send it again. The text has two forms
 * under one header, an error if the email couldn't be delivered and a plain note otherwise. The
 * button follows conditions of its own, so it can stand under either text. A tap runs the action,
 * which sends the invitation and then reports success.
 */
import { useIntl } from 'react-intl';
import { alertSuccess } from '@/components/feedback/alerts';
import { useAction } from '@/components/helpers/useAction';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Membership, Organization } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import { fetchMembershipInvite } from './requests';

interface Props {
  membership: Membership;
  organization: Organization;
  user: User;
}

/** What has become of a member's invitation, until they accept it. */
export function SectionInvitation({ membership, organization, user }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // Asked here because the member's page shows this section to viewers of both kinds. Those who
  // aren't admins read the text but get no button, and neither do admins where the location has
  // invitation emails turned off.
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  const invite = useAction(async () => {
    // The success alert waits for this, so an invitation that throws is not reported as sent.
    await dispatch(fetchMembershipInvite({ membership, user }));
    alertSuccess({
      text: intl.formatMessage({ id: 'suite-alerts-success-organization-invite-send', defaultMessage: 'Invite sent.' }),
    });
  });
  // A user without an address still gets the sentence, with nothing in the address's place.
  const userEmail = user.email ?? '';
  const header = intl.formatMessage({ defaultMessage: 'Invitation' });
  return (
    <>
      {membership.isEmailDeliveryFailed ? (
        <SectionGroup
          footerError={intl.formatMessage(
            { defaultMessage: 'Failed to sent an invite to {userEmail}. Double check the address.' },
            { userEmail },
          )}
          header={header}
        />
      ) : (
        <SectionGroup
          footer={intl.formatMessage(
            { defaultMessage: "{userEmail} was invited, but the account isn't yet activated." },
            { userEmail },
          )}
          header={header}
        />
      )}
      {isAdmin && organization.invitationEmailEnabled && (
        <SectionButton
          isLoading={invite.isRunning}
          label={intl.formatMessage({
            id: 'suite-page-organization-community-user-main-resend-invite',
            defaultMessage: 'Resend Invite',
          })}
          onTap={invite.run}
          typeAndroid="filled-tonal"
        />
      )}
    </>
  );
}
