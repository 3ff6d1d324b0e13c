/*
 * Shows one benefit with the shared OfferDetails and puts a button to apply below it. The benefit
 * is read from the store and may be undefined until the request has brought it, so the footer, the
 * dismissal and the edit handler each check for it. ButtonApply asks whether the signed-in person
 * has applied before, and combines that answer with what it has seen itself since it was mounted.
 * Taps on sharing and applying are tracked with the same identifiers.
 */
import { useState } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { openURLEmbedded } from '@/components/feedback/openURL';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { OfferDetails } from '@/suite/catalogue/OfferDetails';
import { fetchNotificationBenefitDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getUserRef } from '@/suite/people/selectors';
import { getBenefitApplyButtonTypeTranslated } from './labels';
import {
  fetchBenefitApplicationsOfUserGet,
  fetchBenefitDelete,
  fetchBenefitGet,
  fetchBenefitTranslation,
} from './requests';
import { benefitSelectors } from './selectors';
import type { Benefit } from './types';

/**
 * These identifiers are repeated in getBenefitButtons in bar-buttons.ts and have to stay equal to
 * them.
 */
const buttonIds = {
  delete: 'NAVBAR_BUTTON_BENEFIT_DELETE',
  edit: 'NAVBAR_BUTTON_BENEFIT_EDIT',
  share: 'NAVBAR_BUTTON_BENEFIT_SHARE',
};

const texts = defineMessages({
  deleteText: {
    id: 'alert-confirmation-organization-benefit-delete-text',
    defaultMessage: 'Are you sure you want to delete this benefit? This action is irreversible.',
  },
  deleteTitle: { id: 'alert-confirmation-organization-benefit-delete-title', defaultMessage: 'Delete Benefit' },
  failed: {
    id: 'suite-page-organization-benefit-details-get-failure',
    defaultMessage: "Couldn't show benefit. Check the internet and try again.",
  },
  missing: {
    id: 'suite-page-organization-benefit-details-not-found',
    defaultMessage: 'This benefit may not exist or may have been removed.',
  },
  share: { defaultMessage: 'Hey, check out this benefit.' },
});

type Props = ScreenProps<'PageOrganizationBenefitDetails'>;

export default function PageOrganizationBenefitDetails({ benefitId, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const { networkRef } = useOrganization(organizationId);
  // Undefined while the store has no benefit with this id, for example when the page is opened
  // before anything was fetched.
  const benefit = useAppSelector((state) => benefitSelectors.getOfferById(state, benefitId));
  const request = useRequest(fetchBenefitGet, { benefitId });
  // Goes along with both the share event and the apply events, so that they can be compared by the
  // same three fields.
  const about = { benefitId, networkId: networkRef, organizationId };
  const track = useTrackEvent();
  // While there is no benefit, undefined is passed instead of a dismissal: the notification is not
  // dismissed for a benefit that could not be shown.
  useDismissal(benefit && fetchNotificationBenefitDismiss({ benefitId, networkId: networkRef }));
  return (
    <OfferDetails
      buttonIds={buttonIds}
      fetchTranslationGet={(locale) => fetchBenefitTranslation({ benefitId, locale })}
      footer={
        benefit &&
        getIsAppliedFor(benefit) && (
          <ButtonApply
            benefit={benefit}
            isLoading={request.isLoading}
            onTap={(kind) => track(`AMPLITUDE_EVENT_BENEFIT_APPLY_BY_${kind}`, about)}
            organizationId={organizationId}
          />
        )
      }
      hasAccess={useAppSelector((state) => benefitSelectors.getHasOfferAccess(state, organizationId, benefitId))}
      isAdmin={useAppSelector((state) => getIsAdmin(state, organizationId))}
      linkTarget={{ benefitRef: benefitId, organizationRef: organizationId, type: 'benefit' }}
      offer={benefit}
      onDelete={() => dispatch(fetchBenefitDelete({ benefitId }))}
      onEdit={() => benefit && openModal('ModalOrganizationBenefitEdit', { benefit, organizationId })}
      onShare={() => track('AMPLITUDE_EVENT_BENEFIT_SHARE_TAP', about)}
      request={request}
      texts={texts}
    />
  );
}

/** The service may know more ways to apply than this app. */
const getIsAppliedFor = ({ applicationType }: Benefit) =>
  applicationType === 'APPLICATION_TYPE_BY_EMAIL' || applicationType === 'BENEFIT_APPLICATION_TYPE_BY_LINK';

/**
 * Has the benefit as a required prop, which is why the page renders the button after checking that
 * there is one.
 */
interface ButtonProps {
  benefit: Benefit;
  isLoading: boolean;
  /**
   * The kind becomes the end of the event name: LINK gives AMPLITUDE_EVENT_BENEFIT_APPLY_BY_LINK.
   */
  onTap: (kind: 'EMAIL' | 'LINK') => void;
  organizationId: string;
}

/** Leads to the benefit: to its own page on the web, or to the application in the app. */
function ButtonApply({ benefit, isLoading, onTap, organizationId }: ButtonProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const store = useAppStore();
  const withSignIn = useWithSignIn();
  const { allowanceType, applicationLink, applyButtonType, id: benefitId } = benefit;
  // The page renders this button for two application types, so whatever is not by link here is by
  // email.
  const isByLink = benefit.applicationType === 'BENEFIT_APPLICATION_TYPE_BY_LINK';
  const userId = useAppSelector(getUserRef);
  // Earlier applications matter for applying in the app. For a link, or when nobody is signed in,
  // undefined takes the place of the arguments.
  const applications = useRequest(
    fetchBenefitApplicationsOfUserGet,
    userId && !isByLink ? { benefitId, userId } : undefined,
  );
  // Whoever applies may have signed in for it, after the tap.
  const [appliedBy, setAppliedBy] = useState<string>();
  // Either source is enough: the answer of the service, or an application made while this button
  // is mounted, which counts even if the answer can't be fetched again. The check for undefined is
  // needed because appliedBy starts as undefined too, and a signed-out visitor would otherwise
  // equal it and count as having applied.
  const hasApplied = Boolean(applications.answer) || (userId !== undefined && appliedBy === userId);
  // With ONCE, one application disables the button. With UNLIMITED this stays false however often
  // somebody has applied.
  const isUsedUp = allowanceType === 'BENEFIT_ALLOWANCE_TYPE_ONCE' && hasApplied;
  // Reads the user from the store at the moment of applying. The userId of this render may still
  // be undefined if the person signed in after the tap, and the application would then be credited
  // to nobody.
  const onApplied = () => setAppliedBy(getUserRef(store.getState()));
  // The tap is tracked before signing in, so it is counted even if the person gives up there. What
  // follows depends on the type: the link is opened, or the modal gets onApplied to report back.
  const apply = () => {
    onTap(isByLink ? 'LINK' : 'EMAIL');
    withSignIn(() =>
      isByLink
        ? openURLEmbedded(applicationLink ?? '')
        : openModal('ModalOrganizationBenefitApply', { benefit, onApplied, organizationId }),
    );
  };
  // Also disabled while either request is loading, so that nobody applies a second time before it
  // is known whether they already have.
  return (
    <ButtonBigPrimary
      isDisabled={isLoading || applications.isLoading || isUsedUp}
      label={getBenefitApplyButtonTypeTranslated(intl, applyButtonType)}
      onTap={apply}
    />
  );
}
