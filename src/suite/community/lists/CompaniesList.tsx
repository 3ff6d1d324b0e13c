import { useIntl } from 'react-intl';
import { useAppSelector } from '../../../store/store';
import {
  type CommunityCompany,
  getCommunityCompaniesByOrganizationId,
  getSearchIndexCompanies,
} from '../companies/selectors';
import { CompanyRow } from './CompanyRow';
import { HoldersList, type ListProps } from './HoldersList';

const getListed = (company: CommunityCompany) => ({ holder: company, name: company.title });

export function CompaniesList(props: ListProps) {
  const intl = useIntl();
  const companies = useAppSelector((state) => getCommunityCompaniesByOrganizationId(state, props.organization.id));
  return (
    <HoldersList
      {...props}
      getListed={getListed}
      getSearchIndex={getSearchIndexCompanies}
      items={companies}
      renderRow={(company, row) => <CompanyRow {...row} company={company} />}
      textEmpty={intl.formatMessage({
        id: 'suite-page-organization-community-main-companies-empty',
        defaultMessage: 'No Companies',
      })}
    />
  );
}
