/*
 * Opens the shop of an organization. `CatalogueMain` is shared, and this page gives it what
 * belongs to services: the request, the selectors, the button ids, and the ways to the orders and
 * to the search. Opening the page also dismisses the notifications about services for the network.
 */
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { CatalogueMain } from '@/suite/catalogue/CatalogueMain';
import { fetchNotificationServicesDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { ordersTitle } from './labels';
import { fetchServicesByNetworkRefGet } from './requests';
import { serviceSelectors } from './selectors';
import { useServiceCatalogue } from './useServiceCatalogue';

const buttonIds = {
  addCategory: 'NAVBAR_BUTTON_SERVICES_MAIN_CATEGORY_CREATE',
  addOffer: 'NAVBAR_BUTTON_SERVICES_MAIN_SERVICE_CREATE',
  records: 'NAVBAR_BUTTON_SERVICES_MAIN_SERVICE_APPLICATIONS',
  search: 'NAVBAR_BUTTON_SERVICES_MAIN_SEARCH_ANDROID',
};

export default function PageOrganizationServicesMain({ organizationId }: ScreenProps<'PageOrganizationServicesMain'>) {
  const { openModal, openPage } = useScreen();
  // Renamed because the dismissal takes the network under `networkId`.
  const { networkRef: networkId } = useOrganization(organizationId);
  // Concerns the network's services as a whole, unlike the details page, which dismisses by a
  // single `serviceId`.
  useDismissal(fetchNotificationServicesDismiss({ networkId }));
  // The catalogue comes from a hook called in place, so it has to run on each render. Orders open
  // as a page, the search as a modal.
  return (
    <CatalogueMain
      buttonIds={buttonIds}
      catalogue={useServiceCatalogue(organizationId)}
      feature="services"
      fetchOffers={fetchServicesByNetworkRefGet}
      hasButtonsWhileOff
      onRecordsTap={() => openPage('PageOrganizationServiceApplications', { organizationId })}
      onSearchTap={() => openModal('ModalOrganizationServicesMainSearchAndroid', { organizationId })}
      organizationId={organizationId}
      recordsTitle={ordersTitle}
      selectors={serviceSelectors}
    />
  );
}
