/*
 * Searches a location's benefits. The index comes from the store and the tiles from the benefit
 * catalogue's hook, while `CatalogueSearch` does the searching and showing.
 */
import { useAppSelector } from '@/store/store';
import { CatalogueSearch } from '@/suite/catalogue/CatalogueSearch';
import { benefitSelectors } from './selectors';
import { useBenefitCatalogue } from './useBenefitCatalogue';

export default function ModalOrganizationBenefitsMainSearchAndroid({ organizationId }: { organizationId: string }) {
  const { getTile } = useBenefitCatalogue(organizationId);
  // Selected by organization, so benefits of other locations stay out of the results.
  const index = useAppSelector((state) => benefitSelectors.getOffersSearchIndex(state, organizationId));
  return <CatalogueSearch getTile={getTile} index={index} />;
}
