/*
 * Lists a location's companies and adds the given member to the one that is tapped. The rows come
 * from the store, through the search index, while a request loads the companies anew. There is no
 * save button: a tap runs the action, which sends the change and then closes the modal.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { useAction } from '@/components/helpers/useAction';
import { BUTTON_FULL_ANDROID_HEIGHT } from '@/components/layout/sizes';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import type { Membership, Organization } from '@/suite/organizations/types';
import { getSearchResults } from '@/utils/search';
import { fetchCompaniesGet, fetchCompanyMembershipAdd } from './companies/requests';
import { getCompaniesByOrganizationId, getSearchIndexCompanies } from './companies/selectors';
import { CommunityList } from './lists/CommunityList';

interface Props {
  membership: Membership;
  organization: Organization;
}

/** Puts a member into one of the location's companies; a tap does it. */
export default function ModalOrganizationCommunityUserCompanySelect({ membership, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const [search, setSearch] = useState('');
  // Companies already in the store show at once, without waiting for the request below.
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organization.id));
  const index = getSearchIndexCompanies(companies);
  const request = useRequest(fetchCompaniesGet, { organizationRef: organization.id });
  // One action serves all rows, and isRunning disables every one of them, so a second tap can't
  // put the member into another company while the first is under way.
  const add = useAction(async (companyId: string) => {
    await dispatch(fetchCompanyMembershipAdd({ companyId, membershipId: membership.id }));
    // Closes only after the membership has been added; if the dispatch throws, this line is
    // skipped and the list stays open for another try.
    await close();
  });
  return (
    <>
      <NavBarForModals onSearchValueChange={setSearch} searchBar={companies.length > 0} searchValue={search} />
      <CommunityList
        canPull={false}
        getRowHeight={() => BUTTON_FULL_ANDROID_HEIGHT}
        items={getSearchResults(index, search)}
        renderRow={({ isBorderBottom, item: { id, title } }) => (
          <ButtonFull
            isBorderBottom={isBorderBottom}
            isDisabled={add.isRunning}
            label={title}
            onTap={() => add.run(id)}
          />
        )}
        request={request}
        search={search}
        textEmpty={intl.formatMessage({ defaultMessage: 'No companies.' })}
      />
    </>
  );
}
