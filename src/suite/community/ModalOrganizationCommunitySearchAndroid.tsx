/*
 * Searches members, companies and requests from one field, with a tab for each. The text and the
 * open tab are kept here and handed down: every list gets the same search, so changing tabs keeps
 * what was typed. While nothing is typed, the tabs give way to an empty page.
 */
import { useDeferredValue, useState } from 'react';
import { PageBodySearchEmpty } from '@/components/bodies/PageBodySearchNoResults';
import { TabsBarTop } from '@/components/bodies/TabsBarTop';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import type { Organization } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { CompaniesList } from './lists/CompaniesList';
import { MembersList } from './lists/MembersList';
import { RequestsList } from './lists/RequestsList';
import { useCommunityTabs } from './lists/useCommunityTabs';

interface Props {
  organization: Organization;
  /** Where the search begins. */
  tab: string;
}

/**
 * The keys must match those of useCommunityTabs, since the open route's key picks the list from
 * here.
 */
const lists = { companies: CompaniesList, members: MembersList, requests: RequestsList };

/** On Android the community is searched on a screen of its own, among what the app knows. */
export default function ModalOrganizationCommunitySearchAndroid({ organization, tab }: Props) {
  // Kept above the tab bar, which is unmounted whenever the field is emptied; the next search thus
  // begins in the tab that was open last.
  const [tabKey, setTabKey] = useState(tab);
  const [searchValue, setSearchValue] = useState('');
  // The field shows each letter at once while the lists follow with a deferred value, so slow
  // lists don't hold up typing.
  const search = useDeferredValue(searchValue);
  // Who waits is counted on the community's own page.
  const tabs = useCommunityTabs(organization.id).map(({ key, title }) => ({ key, title }));
  return (
    <>
      <NavBarForModals onSearchValueChange={setSearchValue} searchAutoFocus searchBar searchValue={searchValue} />
      {isFilled(search) ? (
        <TabsBarTop
          onTabChange={({ tab: { key } }) => setTabKey(key)}
          renderScene={({ route }) => {
            const List = lists[route.key];
            return <List organization={organization} search={search} />;
          }}
          tabKey={tabKey}
          tabs={tabs}
        />
      ) : (
        <PageBodySearchEmpty />
      )}
    </>
  );
}
