import { useAppSelector } from '../../../store/store';
import type { RecordRequest } from '../../organizations/RecordAbsent';
import type { Organization } from '../../organizations/types';
import {
  type CommunityCompany,
  getCommunityCompaniesByOrganizationId,
  getSearchIndexCompanies,
} from '../companies/selectors';
import { CommunityList } from './CommunityList';
import { CompanyRow } from './CompanyRow';
import { HolderTableHead } from './HolderTable';
import { useListed } from './useListed';
import { usePlace } from './usePlace';

interface Props {
  /** Stands above the companies unless one is searched. */
  createRow?: React.ReactNode;
  organization: Organization;
  request?: RecordRequest;
  search: string;
}

const getListed = (company: CommunityCompany) => ({ holder: company, name: company.title });

export function CompaniesList({ createRow, organization, request, search }: Props) {
  const place = usePlace(organization);
  const { found, getRowHeight, isAdmin, isWide, setSortBy, sortBy } = useListed({
    getListed,
    getSearchIndex: getSearchIndexCompanies,
    items: useAppSelector((state) => getCommunityCompaniesByOrganizationId(state, organization.id)),
    organization,
    search,
  });
  return (
    <CommunityList
      getRowHeight={getRowHeight}
      head={
        isAdmin && isWide && <HolderTableHead onSortByChange={setSortBy} organization={organization} sortBy={sortBy} />
      }
      items={found}
      ListHeaderComponent={createRow}
      renderRow={({ isBorderBottom, item }) => (
        <CompanyRow company={item} isAdmin={isAdmin} isBorderBottom={isBorderBottom} isWide={isWide} place={place} />
      )}
      request={request}
      search={search}
      textEmpty={place.intl.formatMessage({
        id: 'suite-page-organization-community-main-companies-empty',
        defaultMessage: 'No Companies',
      })}
    />
  );
}
