import { iconButton, menuButton, notOnAndroid, searchOnAndroid } from '../../components/nav-bars/bar-buttons';
import type { ScreenProps } from '../../navigation/table';
import { useScreen } from '../../navigation/useScreen';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { useOpenedEvent } from '../../store/useUsageEvents';
import { CatalogueMain } from '../catalogue/CatalogueMain';
import { fetchNotificationBenefitsDismiss, useDismissal } from '../notifications/dismissals';
import { getHasFeatureAccess } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { benefitApplicationsTitle } from './labels';
import { fetchBenefitsByNetworkRefGet } from './requests';
import { benefitSelectors } from './selectors';
import { useBenefitCatalogue } from './useBenefitCatalogue';

const { getOffersFeatured, getOffersSearchIndex, getShelves } = benefitSelectors;

export default function PageOrganizationBenefitsMain({ organizationId }: ScreenProps<'PageOrganizationBenefitsMain'>) {
  const { openModal, openPage } = useScreen();
  const { networkRef } = useOrganization(organizationId);
  const catalogue = useBenefitCatalogue(organizationId);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'benefits'));
  const shelves = useAppSelector((state) => getShelves(state, organizationId));
  const request = useRequest(fetchBenefitsByNetworkRefGet, hasAccess ? { networkRef } : undefined);
  useDismissal(fetchNotificationBenefitsDismiss({ networkId: networkRef }));
  useOpenedEvent('AMPLITUDE_EVENT_BENEFITS_OPEN', { networkId: networkRef, organizationId });
  const { addCategory, addOffer, isAdmin, texts } = catalogue;
  return (
    <CatalogueMain
      catalogue={catalogue}
      featured={useAppSelector((state) => getOffersFeatured(state, organizationId))}
      hasAccess={hasAccess}
      request={request}
      rightButtons={
        isAdmin &&
        hasAccess && [
          searchOnAndroid('NAVBAR_BUTTON_BENEFITS_MAIN_SEARCH_ANDROID', () =>
            openModal('ModalOrganizationBenefitsMainSearchAndroid', { organizationId }),
          ),
          notOnAndroid(menuButton('NAVBAR_BUTTON_BENEFITS_MAIN_CATEGORY_CREATE', texts.addCategory, addCategory)),
          notOnAndroid(
            menuButton('NAVBAR_BUTTON_BENEFITS_MAIN_BENEFIT_CREATE', texts.addOffer, addOffer, shelves.length > 0),
          ),
          iconButton('NAVBAR_BUTTON_BENEFITS_MAIN_BENEFIT_APPLICATIONS', 'list', benefitApplicationsTitle, () =>
            openPage('PageOrganizationBenefitApplications', { organizationId }),
          ),
        ]
      }
      searchIndex={useAppSelector((state) => getOffersSearchIndex(state, organizationId))}
      shelves={shelves}
    />
  );
}
