/*
 * Connects the companies of one location to the shared list. It reads them from the store and
 * tells `HoldersList` how to name, index and draw each one; sorting, searching and the choice of
 * layout happen there. `hasMembers` goes on to the rows alone, where it decides whether a table
 * row says anything about members.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import {
  type CommunityCompany,
  getCommunityCompaniesByOrganizationId,
  getSearchIndexCompanies,
} from '../companies/selectors';
import { CompanyRow } from './CompanyRow';
import { HoldersList, type ListProps } from './HoldersList';

/**
 * Kept outside the component so that it stays the same function between renders: `HoldersList`
 * sorts again whenever it changes.
 */
const getListed = (company: CommunityCompany) => ({ holder: company, name: company.title });

interface Props extends ListProps {
  /** Whether the location's members have been loaded: before that nobody knows how many a company has. */
  hasMembers?: boolean;
}

export function CompaniesList({ hasMembers = true, ...props }: Props) {
  const intl = useIntl();
  const companies = useAppSelector((state) => getCommunityCompaniesByOrganizationId(state, props.organization.id));
  return (
    <HoldersList
      {...props}
      getListed={getListed}
      getSearchIndex={getSearchIndexCompanies}
      items={companies}
      labelName={intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' })}
      renderRow={(company, row) => <CompanyRow {...row} company={company} hasMembers={hasMembers} />}
      textEmpty={intl.formatMessage({
        id: 'suite-page-organization-community-main-companies-empty',
        defaultMessage: 'No Companies',
      })}
    />
  );
}
