/*
 * Shows one plan from the store next to a request for the same plan, so that a plan which is
 * already known can be read while it is refreshed. The page has three bodies: a loader during a
 * deletion, the details once the store has the plan, and otherwise a body for an absent record,
 * which gets the request. Both ways to delete, in the nav bar and at the bottom of the page, go
 * through the same `deletion.ask`. Editing happens in a modal that hands nothing back, so a saved
 * change reaches this page by way of the store.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListFooter } from '@/components/lists/ListFooter';
import { deleteOnAndroid, editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import { discounts } from './discounts';
import { fetchPlanDelete, fetchPlanGet } from './requests';
import { getPlanById } from './selectors';
import { useKisiGroups } from './TermsFields';
import { getPlanPeriodTranslated } from './texts';
import type { Plan } from './types';

type Props = ScreenProps<'PageOrganizationCommunityPlanDetails'>;

/** What administrators have laid down for a plan. */
export default function PageOrganizationCommunityPlanDetails({ organizationId, planId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const organization = useOrganization(organizationId);
  // What is shown comes from here and not from the answer of the request below, which is used for
  // its state and its retry.
  const plan = useAppSelector((state) => getPlanById(state, planId));
  const request = useRequest(fetchPlanGet, { planId });
  // The dispatch is passed as a callback, not run here: the delete buttons only call `ask`, and
  // the question with this title and text has to be answered first.
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({ defaultMessage: 'Are you sure you want to delete the plan?' }),
      title: intl.formatMessage({ defaultMessage: 'Delete Plan' }),
    },
    () => dispatch(fetchPlanDelete({ planId })),
  );
  // Stands before the look at the plan on purpose. While the deletion runs there are no buttons to
  // edit or delete a second time, and if the plan leaves the store before the deletion has ended,
  // the text about a missing plan doesn't flash up.
  if (deletion.isRunning) return <PageBodyLoader />;
  if (plan) {
    return <PlanDetails onDelete={deletion.ask} organization={organization} plan={plan} request={request} />;
  }
  // A store without the plan can mean that the request is still running, has failed or has found
  // nothing, so this body gets the request as well as the text for a missing plan.
  return (
    <RecordAbsent
      onReturn={close}
      request={request}
      textMissing={intl.formatMessage({ defaultMessage: 'This plan may not exist or may have been removed.' })}
    />
  );
}

interface PlanProps {
  organization: Organization;
  plan: Plan;
}

/**
 * The request comes along just for the footer under the first rows: at this point there is a plan
 * to show, so a failed refresh adds a message and a retry instead of replacing the page.
 */
interface DetailsProps extends PlanProps {
  onDelete: () => void;
  request: RecordRequest;
}

function PlanDetails({ onDelete, organization, plan, request }: DetailsProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Hands over the plan itself and not its id, so the form starts with the values that are on this
  // page at the time of the tap.
  const edit = () => openModal('ModalOrganizationPlanEdit', { organization, plan });
  return (
    <>
      <NavBarForPages
        rightButtons={[
          editButton('NAVBAR_BUTTON_PLAN_DETAILS_PLAN_EDIT', edit),
          deleteOnAndroid('NAVBAR_BUTTON_PLAN_DETAILS_PLAN_DELETE', onDelete),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <SectionGroup>
          <ListItemLabelValue
            isBorderBottom
            label={intl.formatMessage({ id: 'plan-name', defaultMessage: 'Name' })}
            value={plan.title}
          />
          <ListItemLabelValue
            label={intl.formatMessage({ defaultMessage: 'Period' })}
            value={getPlanPeriodTranslated(intl, plan.period)}
          />
        </SectionGroup>
        <ListFooter
          isLoading={request.isRefreshing}
          onRetry={request.refresh}
          textFailed={request.error && getErrorTypeForSuite(request.error, intl)}
        />
        {organization.creditsEnabled && (
          <SectionGroup>
            <ListItemLabelValue
              iconLeftNameAndroid="grade"
              label={intl.formatMessage({ defaultMessage: 'Expiring Credits' })}
              value={displayCredits(plan.credits, creditsEmoji, intl.locale)}
            />
          </SectionGroup>
        )}
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Discounts' })}>
          {discounts.map(({ key, label }, index) => (
            <ListItemLabelValue
              isBorderBottom={index < discounts.length - 1}
              isSmallAndroid
              key={key}
              label={intl.formatMessage(label)}
              value={`${plan[`discount${key}`] ?? 0}%`}
            />
          ))}
        </SectionGroup>
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Payment' })}>
          <ListItemLabelValue
            iconLeftNameAndroid="payment"
            label={intl.formatMessage({ defaultMessage: 'Price' })}
            value={getPriceWithTaxes(
              intl,
              displayPrice(plan.price, organization.currencyCode, intl.locale),
              organization,
            )}
          />
        </SectionGroup>
        <SectionAccess organization={organization} plan={plan} />
        <SectionDelete isInMenuAndroid onTap={onDelete} />
      </PageBodySafeAreaScrollView>
    </>
  );
}

/** The doors that the plan opens, where the location has an account for them. */
function SectionAccess({ organization, plan: { kisiGroupRef } }: PlanProps) {
  const intl = useIntl();
  const { answer: groups, error, isLoading } = useKisiGroups(organization);
  // An error alone doesn't hide the section here, since a plan without a group reads "Not
  // Selected" and needs no list for that. What is hidden is the state with nothing loaded, loading
  // or failed, as where `useKisiGroups` has no parameters to ask with.
  if (!groups && !isLoading && !error) return null;
  // A plan with a group needs the list for the group's name. After a failure the section is left
  // out, also when groups from an earlier answer are still there.
  if (kisiGroupRef && error) return null;
  // The dash stands for a group that the list doesn't have: with groups 1 and 2 listed, a plan
  // that refers to 99 shows "-". It is also the value while the list is loading, when the row is
  // marked as loading too.
  const getName = () => groups?.find(({ id }) => id === kisiGroupRef)?.name ?? '-';
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Access' })}>
      <ListItemLabelValue
        iconLeftNameAndroid="lock"
        isLoading={Boolean(kisiGroupRef) && isLoading}
        label={intl.formatMessage({ defaultMessage: 'Kisi Group' })}
        value={kisiGroupRef ? getName() : intl.formatMessage({ defaultMessage: 'Not Selected' })}
      />
    </SectionGroup>
  );
}
