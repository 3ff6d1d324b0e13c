/*
 * Sets up the main page of benefits by handing CatalogueMain the request, selectors, titles and
 * identifiers that belong to benefits. The catalogue does the fetching and showing with them; here
 * remain the two ways onward, to the list of applications as a page and to the search as a modal.
 * The organization's networkRef is what the dismissal is keyed by.
 */
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { CatalogueMain } from '@/suite/catalogue/CatalogueMain';
import { fetchNotificationBenefitsDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { benefitApplicationsTitle } from './labels';
import { fetchBenefitsByNetworkRefGet } from './requests';
import { benefitSelectors } from './selectors';
import { useBenefitCatalogue } from './useBenefitCatalogue';

/**
 * Shared by value with getBenefitsButtons in bar-buttons.ts, which has the same four identifiers.
 */
const buttonIds = {
  addCategory: 'NAVBAR_BUTTON_BENEFITS_MAIN_CATEGORY_CREATE',
  addOffer: 'NAVBAR_BUTTON_BENEFITS_MAIN_BENEFIT_CREATE',
  records: 'NAVBAR_BUTTON_BENEFITS_MAIN_BENEFIT_APPLICATIONS',
  search: 'NAVBAR_BUTTON_BENEFITS_MAIN_SEARCH_ANDROID',
};

export default function PageOrganizationBenefitsMain({ organizationId }: ScreenProps<'PageOrganizationBenefitsMain'>) {
  const { openModal, openPage } = useScreen();
  const { networkRef: networkId } = useOrganization(organizationId);
  // Needs no benefit to be loaded, unlike on the page of a single one: it is for the whole network
  // and is passed on the first render.
  useDismissal(fetchNotificationBenefitsDismiss({ networkId }));
  return (
    <CatalogueMain
      buttonIds={buttonIds}
      catalogue={useBenefitCatalogue(organizationId)}
      feature="benefits"
      fetchOffers={fetchBenefitsByNetworkRefGet}
      onRecordsTap={() => openPage('PageOrganizationBenefitApplications', { organizationId })}
      onSearchTap={() => openModal('ModalOrganizationBenefitsMainSearchAndroid', { organizationId })}
      organizationId={organizationId}
      recordsTitle={benefitApplicationsTitle}
      selectors={benefitSelectors}
    />
  );
}
