import { dispatching } from '../../../store/request';

export const fetchCompaniesGet = dispatching('FETCH_COMPANIES_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationRef/companies',
});
