/*
 * Shows the signed-in person who else is in their company and which invitations are pending, and
 * lets them invite more people. OwnCompany finds the company and settles what to show without one,
 * so the list itself is drawn only with a company at hand. People and invitations are then read
 * from the store by the company's id, and the request is passed down to tell an unfinished or
 * failed load from an empty company.
 */
import { defineMessage, useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { iconButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { OwnCompany } from './OwnCompany';
import { PeopleFooter } from './PeopleFooter';
import { getMembershipRequestsByCompanyId, getUsersInCompany } from './selectors';
import type { Company } from './types';

/**
 * Names both the icon in the navigation bar and the button below the lists.
 */
const inviteMember = defineMessage({ defaultMessage: 'Invite Member' });

/** The people of the signed-in person's company. */
export default function PageOrganizationMembershipCompanyProfile({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipCompanyProfile'>) {
  // Handed to OwnCompany as the way back, so that somebody whose company is gone returns to the
  // page before and not home.
  const { close } = useScreen();
  return (
    <OwnCompany onReturn={close} organizationId={organizationId}>
      {(company, request) => <People company={company} request={request} />}
    </OwnCompany>
  );
}

interface Props {
  company: Company;
  request: RecordRequest;
}

/**
 * Separate from the page because its hooks need the company's ids, which are known only once
 * OwnCompany calls its children.
 */
function People({ company: { id: companyId, organizationRef: organizationId }, request }: Props) {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  // Comes from the store and may be incomplete while the request runs. That is why PeopleFooter
  // below gets the count together with the request.
  const users = useAppSelector((state) => getUsersInCompany(state, organizationId, companyId));
  // Kept apart from the users, as these are requests and not memberships. Their user may be
  // missing, hence the optional access to the photo, and a tap opens the invitation instead of a
  // profile.
  const invitations = useAppSelector((state) => getMembershipRequestsByCompanyId(state, companyId));
  // Used by both invite buttons, so they open the same modal for the same company.
  const invite = () => openModal('ModalMembershipCompanyRequestCreate', { companyId, organizationId });
  // Rows are divided by a border under each but the last: of three people, those at index 0 and 1
  // have one and the one at index 2 has none. The section for invitations is left out entirely
  // when there are none, so its header never stands alone.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          iconButton('NAVBAR_BUTTON_MEMBERSHIP_COMPANY_PROFILE_INVITE_OPEN', 'person-add-alt', inviteMember, invite),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <SectionGroup>
          {users.map((user, index) => (
            <ButtonFullUser
              href={getHref('PageProfileUserMain', { userId: user.id })}
              isBorderBottom={index < users.length - 1}
              key={user.id}
              label={getUserFullNameForMembershipActivated(intl, user)}
              onTap={() => openPage('PageProfileUserMain', { userId: user.id })}
              photoUrl={user.photoUrl}
              value={
                user.membership.companyPermission === 'USER_TEAM_ADMIN' &&
                intl.formatMessage({ defaultMessage: 'Manager' })
              }
              valueIsDescription
            />
          ))}
          <PeopleFooter count={users.length} request={request} />
        </SectionGroup>
        {invitations.length > 0 && (
          <SectionGroup header={intl.formatMessage({ defaultMessage: 'Pending Invitations' })}>
            {invitations.map((membershipRequest, index) => (
              <ButtonFullUser
                isBorderBottom={index < invitations.length - 1}
                key={membershipRequest.id}
                label={getUserFullNameForMembershipActivated(intl, membershipRequest.user)}
                onTap={() => openModal('ModalMembershipCompanyRequestDetails', { membershipRequest })}
                photoUrl={membershipRequest.user?.photoUrl}
              />
            ))}
          </SectionGroup>
        )}
        <SectionButton
          iconLeftNameAndroid="person-add-alt"
          label={intl.formatMessage(inviteMember)}
          onTap={invite}
          typeAndroid="filled-tonal"
        />
      </PageBodySafeAreaScrollView>
    </>
  );
}
