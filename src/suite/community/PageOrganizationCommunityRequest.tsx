/*
 * Shows one request to join and lets an administrator approve or reject it. The request is read
 * from the store while useRequest loads it, and RecordAbsent takes over when the store has none.
 * Rejecting closes the page, whereas approving closes it and opens the page of the new member.
 * Applicant draws the person, the inviter, the comment and the contacts.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary, ButtonBigSecondary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useAction } from '@/components/helpers/useAction';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { StyledText } from '@/components/texts/StyledText';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { isFilled } from '@/utils/checks';
import { useTheme } from '@/utils/theme';
import { CompanyLink, PersonHead, SectionContacts } from './Person';
import {
  fetchMembershipRequestApprove,
  fetchMembershipRequestGet,
  fetchMembershipRequestReject,
  fetchOrganizationMembershipsGet,
} from './requests';
import { getMembershipRequestById } from './selectors';
import type { MembershipRequest } from './types';

/** Somebody who asks to join, and the administrators' answer. */
export default function PageOrganizationCommunityRequest({
  membershipRequestId,
  organizationId,
}: ScreenProps<'PageOrganizationCommunityRequest'>) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close, openPage } = useScreen();
  // Undefined until the request is loaded, and again once it has left the store, for instance
  // after it was answered.
  const membershipRequest = useAppSelector((state) =>
    getMembershipRequestById(state, organizationId, membershipRequestId),
  );
  const request = useRequest(fetchMembershipRequestGet, { membershipRequestId });
  // Fallback for an approval that brings no membership: looks for the applicant among the
  // location's members. A failed load becomes undefined instead of an error, so an approval that
  // went through isn't reported as failed.
  const findMembership = async () => {
    const answer = await dispatch(fetchOrganizationMembershipsGet({ organizationId })).catch(() => undefined);
    return answer?.memberships.find(({ userRef }) => userRef === membershipRequest?.userRef);
  };
  // One action serves both buttons, so a single isRunning covers approving and rejecting. A
  // rejected dispatch ends it before close, and the request can be answered again.
  const answer = useAction(async (isApproved: boolean) => {
    if (!isApproved) {
      await dispatch(fetchMembershipRequestReject({ membershipRequestId }));
      return close();
    }
    const approved = await dispatch(fetchMembershipRequestApprove({ membershipRequestId }));
    // The list of members is loaded only if the approval itself has no membership to offer, as can
    // happen when the tap repeats one whose answer was lost.
    const membership = approved?.membership ?? (await findMembership());
    // Without a membership there is no page to open, so the request page just closes.
    if (!membership) return close();
    // The member page takes its id as a string: a membership with id 6 is opened as '6'.
    const member = { membershipSelectedId: String(membership.id), organizationId: membership.organizationRef };
    // Opening the member page is left to close as a callback, so that the two navigations don't
    // compete.
    return close(() => openPage('PageOrganizationCommunityUserMain', member));
  });

  // Must come before the check for a missing request. An answer can take the request out of the
  // store while the action is still running, and the page would otherwise show it as missing for a
  // moment.
  if (answer.isRunning) return <PageBodyLoader />;
  // RecordAbsent gets the state of the request and both texts, to tell a failed load from a
  // request that no longer exists.
  if (!membershipRequest) {
    return (
      <RecordAbsent
        onReturn={close}
        request={request}
        textFailed={intl.formatMessage({
          id: 'suite-page-organization-community-request-failure',
          defaultMessage: "Couldn't show request. Check the internet and try again.",
        })}
        textMissing={intl.formatMessage({
          id: 'suite-page-organization-community-request-not-found',
          defaultMessage: 'The request is missing or the member is already in the location.',
        })}
      />
    );
  }
  return (
    <PageBodySafeAreaViewColumn>
      <PageBodySafeAreaScrollView>
        <Applicant membershipRequest={membershipRequest} />
      </PageBodySafeAreaScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          label={intl.formatMessage({
            id: 'suite-page-organization-community-request-approve',
            defaultMessage: 'Approve',
          })}
          onTap={() => answer.run(true)}
        />
        <ButtonBigSecondary
          label={intl.formatMessage({
            id: 'suite-page-organization-community-request-reject',
            defaultMessage: 'Reject',
          })}
          onTap={() => answer.run(false)}
        />
      </ButtonsFooterWrapper>
    </PageBodySafeAreaViewColumn>
  );
}

function Applicant({ membershipRequest }: { membershipRequest: MembershipRequest }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { comment, company, organizationRef, user, userCreator } = membershipRequest;
  // Whoever asks for themselves is also the creator, and the line is left out. Ruben's request was
  // created by Clara, so the ids differ and it reads "Invited by Clara Rossi."
  const isInvited = userCreator?.id !== user?.id;
  // A request without a company or with an empty comment simply lacks that part, so no empty
  // section is drawn.
  return (
    <>
      <PersonHead user={user}>
        {company && <CompanyLink company={company} organizationId={organizationRef} />}
        {isInvited && (
          <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant} styleTextAlign="center">
            {intl.formatMessage(
              { defaultMessage: 'Invited by {userName}.' },
              { userName: getUserFullNameForMembershipActivated(intl, userCreator) },
            )}
          </StyledText>
        )}
      </PersonHead>
      {isFilled(comment) && (
        <SectionGroup contentIsPadding>
          <StyledText material="textAppearanceBodyLarge" selectable>
            {comment}
          </StyledText>
        </SectionGroup>
      )}
      <SectionContacts user={user} />
    </>
  );
}
