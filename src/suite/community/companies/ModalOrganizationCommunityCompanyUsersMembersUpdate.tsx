import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '../../../components/bodies/PageBodyError';
import { PageBodyFlatList } from '../../../components/bodies/PageBodyFlatList';
import { PageBodyLoader } from '../../../components/bodies/PageBodyLoader';
import { PageBodySearchNoResults } from '../../../components/bodies/PageBodySearchNoResults';
import { useAction } from '../../../components/helpers/useAction';
import { LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT } from '../../../components/layout/sizes';
import { ListItemCheckboxWithPhoto } from '../../../components/list-items/ListItemCheckboxWithPhoto';
import { saveButton } from '../../../components/nav-bars/bar-buttons';
import { NavBarForModals } from '../../../components/nav-bars/NavBarForPages';
import { useScreen } from '../../../navigation/useScreen';
import { getErrorTypeForSuite } from '../../../store/error-texts';
import { useAppDispatch, useAppSelector } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { isStringTrimmedEmpty } from '../../../utils/checks';
import { getSearchResults } from '../../../utils/search';
import { getUserFullNameForMembershipActivated } from '../../people/names';
import { fetchOrganizationMembershipsGet } from '../requests';
import { getCommunityUsersByOrganizationId, getSearchIndexUsers } from '../selectors';
import { fetchCompanyMembershipsAdd } from './requests';

interface Props {
  companyId: string;
  organizationId: string;
}

/** Puts members of the location into a company. Whoever has left the location can't be put anywhere. */
export default function ModalOrganizationCommunityCompanyUsersMembersUpdate({ companyId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const [search, setSearch] = useState('');
  const [marked, setMarked] = useState<readonly string[]>([]);
  const people = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organizationId));
  const request = useRequest(fetchOrganizationMembershipsGet, { includeCompanies: true, organizationId });

  const candidates = people.filter(({ membership }) => membership.companyRef !== companyId);
  const index = getSearchIndexUsers(candidates);
  const found = isStringTrimmedEmpty(search) ? candidates : getSearchResults(index, search);
  const mark = (id: string, isChecked: boolean) =>
    setMarked((former) => (isChecked ? [...former, id] : former.filter((other) => other !== id)));
  const save = useAction(async () => {
    const chosen = candidates.filter(({ id }) => marked.includes(id));
    await dispatch(
      fetchCompanyMembershipsAdd({ companyId, membershipIds: chosen.map(({ membership }) => membership.id) }),
    );
    await close();
  });

  const renderBody = () => {
    if (candidates.length === 0 && (request.isLoading || request.isRefreshing)) return <PageBodyLoader />;
    if (candidates.length === 0 && request.error) {
      return <PageBodyError onRetry={request.refresh} text={getErrorTypeForSuite(request.error, intl)} />;
    }
    if (found.length === 0) return <PageBodySearchNoResults />;
    return (
      <PageBodyFlatList
        getRowHeight={() => LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT}
        items={found}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
        renderRow={({ isBorderBottom, item: user }) => (
          <ListItemCheckboxWithPhoto
            id={user.id}
            isBorderBottom={isBorderBottom}
            isChecked={marked.includes(user.id)}
            label={getUserFullNameForMembershipActivated(intl, user)}
            onChange={mark}
            photoUrl={user.photoUrl}
            value={user.company?.title}
          />
        )}
      />
    );
  };
  return (
    <>
      <NavBarForModals
        onSearchValueChange={setSearch}
        rightButtons={[
          saveButton('NAVBAR_BUTTON_COMPANY_USERS_EDIT_SAVE', save.run, candidates.length > 0 && !save.isRunning),
        ]}
        searchBar={candidates.length > 0}
        searchValue={search}
      />
      {renderBody()}
    </>
  );
}
