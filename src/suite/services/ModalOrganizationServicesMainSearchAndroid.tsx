/*
 * Searches the shop's offers: the index comes from the store, and the catalogue hook supplies the
 * tile that shows each result.
 */
import { useAppSelector } from '@/store/store';
import { CatalogueSearch } from '@/suite/catalogue/CatalogueSearch';
import { serviceSelectors } from './selectors';
import { useServiceCatalogue } from './useServiceCatalogue';

export default function ModalOrganizationServicesMainSearchAndroid({ organizationId }: { organizationId: string }) {
  const { getTile } = useServiceCatalogue(organizationId);
  const index = useAppSelector((state) => serviceSelectors.getOffersSearchIndex(state, organizationId));
  return <CatalogueSearch getTile={getTile} index={index} />;
}
