/*
 * Lays out an organization's plans as a grid of cards that lead to their details, and lets a new
 * one be made from the nav bar or from the empty page. The cards are read from the store while a
 * request runs beside them, so known plans stay visible during a refresh and after a failed one.
 * Only when the store has none does the empty body take over, with the same request. The modal for
 * a new plan gets just the organization and hands nothing back, so the plan turns up here by way
 * of the store.
 */
import { defineMessage, useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonsGridCellWrapper, ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import { iconButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { ButtonPlan } from './ButtonPlan';
import { fetchPlansGet } from './requests';
import { getPlansByOrganizationId } from './selectors';
import { getPlanPeriodTranslated, getPlanPrice } from './texts';
import type { Plan } from './types';

/**
 * Kept as a descriptor because it is used in two ways: the nav bar button takes it as it is, and
 * the empty page formats it for its own button.
 */
const createPlan = defineMessage({ defaultMessage: 'Create Plan' });
/** With the cells' own padding the edges stand at 16 and the cards 8 apart. */
const gridMargin = { styleMarginAndroid: '4px 12px', styleMarginIOS: '4px 12px', styleMarginWeb: '4px 12px' };

/** The plans that administrators can give to members and companies. */
export default function PageOrganizationCommunityPlansMain({
  organizationId,
}: ScreenProps<'PageOrganizationCommunityPlansMain'>) {
  const organization = useOrganization(organizationId);
  const { openModal } = useScreen();
  // Shared by the nav bar and the empty page, so both open the modal for the same organization.
  const create = () => openModal('ModalOrganizationPlanCreate', { organization });
  return (
    <>
      <NavBarForPages rightButtons={[iconButton('NAVBAR_BUTTON_COMMUNITY_PLAN_CREATE', 'add', createPlan, create)]} />
      <Plans onCreate={create} organization={organization} />
    </>
  );
}

function Plans({ onCreate, organization }: { onCreate: () => void; organization: Organization }) {
  const intl = useIntl();
  const { width } = useWindowDimensions();
  const plans = useAppSelector((state) => getPlansByOrganizationId(state, organization.id));
  const request = useRequest(fetchPlansGet, { organizationId: organization.id });
  // Decided by the store and not by the request's state: with one known plan the grid stays, and
  // an error or a refresh is handed to the scroll view around it.
  if (plans.length > 0) {
    return (
      <PageBodySafeAreaScrollView error={request.error} onRetry={request.refresh} refreshing={request.isRefreshing}>
        <ButtonsGridWrapper {...gridMargin}>
          {plans.map((plan) => (
            <ButtonsGridCellWrapper key={plan.id} screenWidth={width}>
              <View style={styles.cell}>
                <PlanCard organization={organization} plan={plan} />
              </View>
            </ButtonsGridCellWrapper>
          ))}
        </ButtonsGridWrapper>
      </PageBodySafeAreaScrollView>
    );
  }
  // The first load, a failed one and an organization without plans all end up here. The request
  // goes along with separate texts for failing and for having none.
  return (
    <PageBodyNoRecords
      button={{ label: intl.formatMessage(createPlan), onTap: onCreate }}
      request={request}
      text={intl.formatMessage({ defaultMessage: 'Create a plan for quick assignment.' })}
      textFailed={intl.formatMessage({ defaultMessage: "Couldn't show plans. Check the internet and try again." })}
      title={intl.formatMessage({ defaultMessage: 'No Plans' })}
    />
  );
}

function PlanCard({ organization, plan }: { organization: Organization; plan: Plan }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // Becomes part of the price text, which joins price and credits: a plan of 95 euros with 10
  // credits reads "€95.00, +✦ 10".
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // One object for the link and for the tap, so that both lead to the same plan.
  const props = { organizationId: organization.id, planId: plan.id };
  return (
    <ButtonPlan
      href={getHref('PageOrganizationCommunityPlanDetails', props)}
      onTap={() => openPage('PageOrganizationCommunityPlanDetails', props)}
      period={getPlanPeriodTranslated(intl, plan.period)}
      price={getPlanPrice({ creditsEmoji, intl, organization }, plan.price, plan.credits)}
      title={plan.title}
    />
  );
}

/**
 * Belongs together with `gridMargin`: 12 of margin and 4 of padding make the 16 at the edges, and
 * 4 from each of two neighbours make the 8 between cards. A change of one calls for a change of
 * the other.
 */
const styles = StyleSheet.create({ cell: { padding: 4 } });
