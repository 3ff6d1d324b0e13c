import { iconButton, menuButton, notOnAndroid, searchOnAndroid } from '../../components/nav-bars/bar-buttons';
import type { ScreenProps } from '../../navigation/table';
import { useScreen } from '../../navigation/useScreen';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { useOpenedEvent } from '../../store/useUsageEvents';
import { CatalogueMain } from '../catalogue/CatalogueMain';
import { fetchNotificationServicesDismiss, useDismissal } from '../notifications/dismissals';
import { getHasFeatureAccess } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { ordersTitle } from './labels';
import { fetchServicesByNetworkRefGet } from './requests';
import { serviceSelectors } from './selectors';
import { useServiceCatalogue } from './useServiceCatalogue';

const { getOffersFeatured, getOffersSearchIndex, getShelves } = serviceSelectors;

export default function PageOrganizationServicesMain({ organizationId }: ScreenProps<'PageOrganizationServicesMain'>) {
  const { openModal, openPage } = useScreen();
  const { networkRef } = useOrganization(organizationId);
  const catalogue = useServiceCatalogue(organizationId);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'services'));
  const shelves = useAppSelector((state) => getShelves(state, organizationId));
  const request = useRequest(fetchServicesByNetworkRefGet, hasAccess ? { networkRef } : undefined);
  useDismissal(fetchNotificationServicesDismiss({ networkId: networkRef }));
  useOpenedEvent('AMPLITUDE_EVENT_SERVICES_OPENED', { networkId: networkRef, organizationId });
  const { addCategory, addOffer, isAdmin, texts } = catalogue;
  return (
    <CatalogueMain
      catalogue={catalogue}
      featured={useAppSelector((state) => getOffersFeatured(state, organizationId))}
      hasAccess={hasAccess}
      request={request}
      rightButtons={
        isAdmin && [
          searchOnAndroid('NAVBAR_BUTTON_SERVICES_MAIN_SEARCH_ANDROID', () =>
            openModal('ModalOrganizationServicesMainSearchAndroid', { organizationId }),
          ),
          notOnAndroid(menuButton('NAVBAR_BUTTON_SERVICES_MAIN_CATEGORY_CREATE', texts.addCategory, addCategory)),
          notOnAndroid(
            menuButton('NAVBAR_BUTTON_SERVICES_MAIN_SERVICE_CREATE', texts.addOffer, addOffer, shelves.length > 0),
          ),
          iconButton('NAVBAR_BUTTON_SERVICES_MAIN_SERVICE_APPLICATIONS', 'list', ordersTitle, () =>
            openPage('PageOrganizationServiceApplications', { organizationId }),
          ),
        ]
      }
      searchIndex={useAppSelector((state) => getOffersSearchIndex(state, organizationId))}
      shelves={shelves}
    />
  );
}
