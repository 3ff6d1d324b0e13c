/*
 * Shows one product with its options and the button that orders it. The service is read from the
 * store by id while a request fetches it, and `OfferDetails` draws the frame around both. The
 * chosen option lives in this page: `SectionOptions` reports a tap, the page works out which
 * option counts, and `ButtonOrder` takes its id to the checkout. A product sold elsewhere opens
 * its link instead.
 */
import { useState } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { ListItemChoice } from '@/components/list-items/ListItemChoice';
import { SectionTitle } from '@/components/sections/SectionTitle';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { OfferDetails } from '@/suite/catalogue/OfferDetails';
import { fetchNotificationServiceDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { getCreditsEmoji, getIsAdmin } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getServiceApplyButtonTypeTranslated } from './labels';
import { displayServiceOptionPriceLabel, getSortedServiceOptions } from './prices';
import { fetchServiceDelete, fetchServiceGet, fetchServiceTranslation } from './requests';
import { serviceSelectors } from './selectors';
import type { Service, ServiceOption } from './types';

const buttonIds = {
  delete: 'NAVBAR_BUTTON_SERVICE_DELETE',
  edit: 'NAVBAR_BUTTON_SERVICE_EDIT',
  share: 'NAVBAR_BUTTON_SERVICE_SHARE',
};

const texts = defineMessages({
  deleteText: { defaultMessage: 'Are you sure you want to delete this product? This action is irreversible.' },
  deleteTitle: { defaultMessage: 'Delete Product' },
  failed: { defaultMessage: "Couldn't show product. Check the internet and try again." },
  missing: { defaultMessage: 'This product may not exist or may have been removed.' },
  share: { defaultMessage: 'Hey, check out this product.' },
});

type Props = ScreenProps<'PageOrganizationServiceDetails'>;

export default function PageOrganizationServiceDetails({ organizationId, serviceId }: Props) {
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const { networkRef } = useOrganization(organizationId);
  // Undefined as long as the store doesn't hold this service, so the footer, the options and the
  // edit action each check for it.
  const service = useAppSelector((state) => serviceSelectors.getOfferById(state, serviceId));
  const request = useRequest(fetchServiceGet, { serviceId });
  // The empty list stands in until the service is there, and then `option` is undefined too.
  const options = getSortedServiceOptions(service?.options ?? []);
  // Undefined until the first tap, when the first of the sorted options counts as chosen. With
  // options A and B, A is sent to the checkout untouched; after a tap on B it is B, and A again
  // should B disappear. Keeping the id and not the object lets the choice outlast a refetch that
  // brings new objects.
  const [optionId, setOptionId] = useState<string>();
  // An option that was chosen may be gone.
  const option = options.find(({ id }) => id === optionId) ?? options[0];
  // Sent with both usage events of this page, sharing and ordering, so that they carry the same
  // fields.
  const about = { networkId: networkRef, organizationId, serviceId };
  const track = useTrackEvent();
  // Nothing is passed to dismiss until the service is in the store.
  useDismissal(service && fetchNotificationServiceDismiss({ networkId: networkRef, serviceId }));
  // The props `hasAccess` and `isAdmin` call hooks in place, so they have to stay outside
  // conditions like the footer's. The footer shows a button only for a service that can be
  // ordered. Options show only if there is at least one, yet a service ordered by email or link
  // keeps its button without any.
  return (
    <OfferDetails
      buttonIds={buttonIds}
      fetchTranslationGet={(locale) => fetchServiceTranslation({ locale, serviceId })}
      footer={
        service &&
        getIsOrderable(service) && (
          <ButtonOrder
            isLoading={request.isLoading}
            onTap={(kind) => track(`AMPLITUDE_EVENT_SERVICE_APPLY_BY_${kind}`, about)}
            optionId={option?.id}
            organizationId={organizationId}
            service={service}
          />
        )
      }
      hasAccess={useAppSelector((state) => serviceSelectors.getHasOfferAccess(state, organizationId, serviceId))}
      isAdmin={useAppSelector((state) => getIsAdmin(state, organizationId))}
      linkTarget={{ organizationRef: organizationId, serviceRef: serviceId, type: 'service' }}
      offer={service}
      onDelete={() => dispatch(fetchServiceDelete({ serviceId }))}
      onEdit={() => service && openModal('ModalOrganizationServiceEdit', { organizationId, service })}
      onShare={() => track('AMPLITUDE_EVENT_SERVICE_SHARE_TAP', about)}
      request={request}
      texts={texts}
    >
      {service && option && (
        <SectionOptions
          onSelect={setOptionId}
          options={options}
          organizationId={organizationId}
          selected={option}
          service={service}
        />
      )}
    </OfferDetails>
  );
}

/** What costs something is bought by its options. The service may know more ways to order than this app. */
const getIsOrderable = ({ applicationType, options }: Service) =>
  applicationType === 'SERVICE_APPLICATION_TYPE_BY_EMAIL' ||
  applicationType === 'SERVICE_APPLICATION_TYPE_BY_LINK' ||
  (applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE' && options.length > 0);

interface OptionsProps {
  onSelect: (optionId: string) => void;
  options: readonly ServiceOption[];
  organizationId: string;
  /**
   * Has to be an element of `options` itself, because the tick is set by identity. An equal copy
   * would leave all rows unchecked.
   */
  selected: ServiceOption;
  service: Service;
}

/**
 * Holds no choice of its own: a tap goes up as an id, and the tick moves when the page passes down
 * the new `selected`.
 */
function SectionOptions({ onSelect, options, organizationId, selected, service }: OptionsProps) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  // Organization and emoji are there for the price labels, which are worked out for each option
  // together with its service.
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  return (
    <>
      <SectionTitle
        label={intl.formatMessage({
          id: 'suite-page-organization-service-details-options',
          defaultMessage: 'Options',
        })}
      />
      {options.map((option) => (
        <ListItemChoice
          description={option.description}
          isChecked={option === selected}
          key={option.id}
          onTap={() => onSelect(option.id)}
          title={option.title}
          value={displayServiceOptionPriceLabel({ creditsEmoji, intl, organization }, option, service)}
        />
      ))}
    </>
  );
}

interface ButtonProps {
  /**
   * Disables the button while the service is being fetched, so that nobody orders from details
   * about to be replaced.
   */
  isLoading: boolean;
  onTap: (kind: 'EMAIL' | 'LINK') => void;
  /**
   * Undefined for a service without options, and the checkout is then opened without one.
   */
  optionId: string | undefined;
  organizationId: string;
  service: Service;
}

/** Leads to the checkout, or to the page outside where the product is sold. */
function ButtonOrder({ isLoading, onTap, optionId, organizationId, service }: ButtonProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const withSignIn = useWithSignIn();
  const { applicationLink, applicationType, applyButtonType } = service;
  // Decides both the event and the destination: a link opens outside the catalogue, while email
  // and purchase share the checkout modal.
  const isByLink = applicationType === 'SERVICE_APPLICATION_TYPE_BY_LINK';
  const order = () => {
    // Stands before the sign-in step, so the tap is counted even if the person never gets past
    // signing in.
    onTap(isByLink ? 'LINK' : 'EMAIL');
    // The destination is wrapped in a callback because a visitor may have to sign in before going
    // on.
    withSignIn(() =>
      isByLink
        ? openURLEmbedded(applicationLink ?? '')
        : openModal('ModalOrganizationServiceApply', { organizationId, service, serviceOptionId: optionId }),
    );
  };
  // A purchase has a fixed 'buy' label, whatever `applyButtonType` says; the other ways of
  // ordering use the service's own type.
  return (
    <ButtonBigPrimary
      isDisabled={isLoading}
      label={getServiceApplyButtonTypeTranslated(
        intl,
        applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE' ? 'SERVICE_APPLY_BUTTON_TYPE_BUY' : applyButtonType,
      )}
      onTap={order}
    />
  );
}
