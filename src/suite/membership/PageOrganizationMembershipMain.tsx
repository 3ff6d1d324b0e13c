/*
 * Brings together what a person and their company have at a location. Both sections draw from the
 * store, while a request for the membership keeps that data fresh on opening, on pulling down and
 * when the page reappears. The company is looked up separately, so the personal section can show
 * before it is there.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { COLUMN_MAX_WIDTH } from '@/components/layout/sizes';
import { ListFooter } from '@/components/lists/ListFooter';
import type { ScreenProps } from '@/navigation/table';
import { useReappeared } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getMembershipCompany } from '@/suite/community/companies/selectors';
import { fetchMembershipGet } from '@/suite/community/requests';
import { isMembershipAdminOrMember } from '@/suite/organizations/rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useSurveyOnOpening } from '@/suite/surveys/useSurvey';
import { SectionCompany } from './SectionCompany';
import { SectionPersonal } from './SectionPersonal';

/** Where members find all that is theirs at a location. */
export default function PageOrganizationMembershipMain({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipMain'>) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const company = useAppSelector((state) => getMembershipCompany(state, organizationId));
  // Members of the network's other locations have nothing of their own here that could change.
  const membershipId = isMembershipAdminOrMember(membership) ? membership?.id : undefined;
  // Without an id there are no parameters to ask with, and pulling to refresh is switched off
  // below for the same reason.
  const { error, isLoading, isRefreshing, refresh } = useRequest(
    fetchMembershipGet,
    membershipId ? { membershipId } : undefined,
  );
  // A booking that was deleted on a page above may have given credits back.
  useReappeared(() => {
    // A failure is swallowed on purpose: nobody asked for this refresh, and the figures already on
    // the page remain.
    if (membershipId) dispatch(fetchMembershipGet({ membershipId })).catch(() => undefined);
  });
  useSurveyOnOpening('SURVEY_ANSWER_TRIGGER_TYPE_MEMBERSHIP_PAGE_OPEN');
  // Three cases for the company: if it is in the store, its section shows; if the membership only
  // refers to one, the footer shows the loading or the error with a retry; if there is no
  // reference, nothing follows the personal section. An error is therefore not shown while the
  // company is known.
  return (
    <PageBodySafeAreaScrollView
      onRefresh={membershipId ? refresh : undefined}
      refreshing={isRefreshing}
      styleMaxWidth={COLUMN_MAX_WIDTH}
    >
      <SectionPersonal membership={membership} organization={organization} />
      {company && <SectionCompany company={company} membership={membership} organization={organization} />}
      {!company && membership?.companyRef && (
        <ListFooter
          isLoading={isLoading || isRefreshing}
          onRetry={refresh}
          textFailed={error && getErrorTypeForSuite(error, intl)}
        />
      )}
    </PageBodySafeAreaScrollView>
  );
}
