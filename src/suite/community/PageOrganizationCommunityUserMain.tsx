/*
 * Shows one member of a location, looked up in the store by location and membership id, while a
 * request for the same membership runs alongside. The page picks one of four bodies: a loader
 * during a removal, a notice of absence when the store has no such member, the plain view, or the
 * admin's view. The admin's view wraps the plain one and fills its two slots, the company's place
 * and the children at the end, so both share one layout. Removal is passed down as a callback,
 * which the admin's view runs through a confirmation.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { IconAdminWithMarginLeft } from '@/components/icons/IconWarning';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { TextNoteSecondary } from '@/components/texts/TextNoteSecondary';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import type { ScreenProps } from '@/navigation/table';
import { useReappeared, useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Membership, Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getUserRef } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { isFilled } from '@/utils/checks';
import { getCompanyById } from './companies/selectors';
import { MemberAbsent } from './MemberAbsent';
import { CompanyLink, PersonHead, PersonLink, SectionContacts } from './Person';
import { fetchMembershipGet, fetchMembershipRemove } from './requests';
import { SectionInvitation } from './SectionInvitation';
import { SectionMemberEntries } from './SectionMemberEntries';
import { SectionPlan } from './SectionPlan';
import { getMemberById } from './selectors';

export default function PageOrganizationCommunityUserMain({
  membershipSelectedId,
  organizationId,
}: ScreenProps<'PageOrganizationCommunityUserMain'>) {
  const dispatch = useAppDispatch();
  const { close, popToRoot } = useScreen();
  const organization = useOrganization(organizationId);
  const userRef = useAppSelector(getUserRef);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const member = useAppSelector((state) => getMemberById(state, organizationId, membershipSelectedId));
  // Drawing doesn't wait for this request. A member who is already in the store is shown at once,
  // and the state of the request matters only to MemberAbsent, when there is nobody to show.
  const request = useRequest(fetchMembershipGet, { membershipId: membershipSelectedId });
  // Credits, bills and bookings may have changed on the pages above.
  useReappeared(request.refresh);
  const remove = useAction(async () => {
    // Compares accounts, since membershipSelectedId names a place at the location and not a
    // person. The action is started from the admin's view, which is drawn only with a member at
    // hand.
    const isOwn = member?.membership.userRef === userRef;
    // Awaited before leaving: if the dispatch throws, neither way out below is taken and the page
    // stays open.
    await dispatch(fetchMembershipRemove({ membershipId: membershipSelectedId }));
    // After removing themselves people go to the root, because pages further down the stack may
    // belong to the location they have just left. After removing somebody else, only this page
    // closes.
    if (isOwn) popToRoot();
    else await close();
  });

  // Must come before the check for a member. Otherwise a removal that takes the member out of the
  // store while it still runs would flash the notice of absence.
  if (remove.isRunning) return <PageBodyLoader />;
  if (member) {
    // The member is spread, so the selector's result has to carry the membership and the user
    // under the very names that MemberProps uses.
    const props = { ...member, organization };
    // isAdmin is about the viewer. Whether the member shown is an admin is a separate question,
    // answered by the icon in the head.
    return isAdmin ? <MemberForAdmin {...props} onRemove={remove.run} /> : <Member {...props} />;
  }
  return <MemberAbsent request={request} />;
}

interface MemberProps {
  children?: React.ReactNode;
  membership: Membership;
  organization: Organization;
  /** Stands where the company's name would. */
  selectCompany?: React.ReactNode;
  user: User;
}

/**
 * A deleted account loses the text about the person, the contacts and the invitation, but keeps
 * its head, company and children. An admin can therefore still reach such a member's plan and
 * entries and remove the membership.
 */
function Member({ children, membership, organization, selectCompany, user }: MemberProps) {
  const intl = useIntl();
  // Without a company from the store the head falls back to selectCompany. Only the admin's view
  // passes one, so other viewers see nothing in that place.
  const company = useAppSelector((state) => getCompanyById(state, membership.companyRef));
  return (
    <PageBodySafeAreaScrollView>
      <PersonHead icon={isMembershipAdmin(membership) && <IconAdminWithMarginLeft />} user={user}>
        {company ? <CompanyLink company={company} organizationId={organization.id} /> : selectCompany}
      </PersonHead>
      {user.deleteDate ? (
        <TextNoteSecondary styleTextAlign="center">
          {intl.formatMessage({
            defaultMessage: 'The member has deleted the account along with their personal data.',
          })}
        </TextNoteSecondary>
      ) : (
        <>
          {isFilled(user.about) && <TextUniversalMedium selectable>{user.about}</TextUniversalMedium>}
          <SectionContacts user={user} />
          {!membership.isActivated && (
            <SectionInvitation membership={membership} organization={organization} user={user} />
          )}
        </>
      )}
      {children}
    </PageBodySafeAreaScrollView>
  );
}

/** The same with everything that can be done for the member. */
function MemberForAdmin({ onRemove, ...props }: MemberProps & { onRemove: () => void }) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { openModal } = useScreen();
  // Taken out of props without removing them there, because Member below needs the same two again.
  const { membership, organization } = props;
  const question = {
    text: intl.formatMessage({
      defaultMessage: 'Are you sure you want to delete this member from location? This action is irreversible.',
    }),
    title: intl.formatMessage({ defaultMessage: 'Delete Member' }),
  };
  // The bar button and the section at the end both come through here, so neither can reach
  // onRemove without the question.
  const onRemoveTap = () => confirm(question, onRemove);
  // One pair serves as the parameters of each modal opened here and as the props of
  // SectionMemberEntries.
  const shown = { membership, organization };
  return (
    <>
      <NavBarForPages
        rightButtons={[
          editButton('NAVBAR_BUTTON_COMMUNITY_USER_MAIN_SETTINGS', () =>
            openModal('ModalOrganizationCommunityUserSettings', shown),
          ),
          deleteOnAndroid('NAVBAR_BUTTON_COMMUNITY_USER_MAIN_REMOVE', onRemoveTap),
        ]}
      />
      <Member
        {...props}
        selectCompany={
          <PersonLink onTap={() => openModal('ModalOrganizationCommunityUserCompanySelect', shown)}>
            {intl.formatMessage({ defaultMessage: 'Select Company' })}
          </PersonLink>
        }
      >
        <SectionPlan
          holder={membership}
          onAssign={() => openModal('ModalOrganizationCommunityUserPlanAssign', shown)}
          onEdit={() => openModal('ModalOrganizationCommunityUserPlanEdit', shown)}
          organization={organization}
          textNone={intl.formatMessage({ defaultMessage: "This member doesn't have a plan." })}
        />
        <SectionMemberEntries {...shown} />
        <SectionDelete isInMenuAndroid onTap={onRemoveTap} />
      </Member>
    </>
  );
}
