/*
 * Shows a location's companies, members and, for administrators, requests to join as searchable
 * tabs. The page itself starts the three requests and hands each list its own, so one tab can
 * depend on another's answer. The text in the search bar changes at once, while the lists get the
 * deferred copy. The open tab lives in the screen's query, and the administrators' buttons call
 * the shared community actions.
 */
import { useDeferredValue, useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { Platform, useWindowDimensions } from 'react-native';
import { TabsBarTop } from '@/components/bodies/TabsBarTop';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { FAB } from '@/components/buttons/FAB';
import { BUTTON_FULL_PHOTO_BIG, getMediaMobileMaxWidth } from '@/components/layout/sizes';
import { menuButton, notOnAndroid, searchOnAndroid, textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { fetchCompaniesGet } from './companies/requests';
import { CompaniesList } from './lists/CompaniesList';
import { MembersList } from './lists/MembersList';
import { RequestsList } from './lists/RequestsList';
import { useCommunityTabs } from './lists/useCommunityTabs';
import { fetchMembershipRequestsGet, fetchOrganizationMembershipsGet } from './requests';
import { createCompany, inviteMember, useCommunityActions } from './useCommunityActions';

const plans = defineMessage({ defaultMessage: 'Plans' });
const creditOptions = defineMessage({ defaultMessage: 'Credit Options' });

export default function PageOrganizationCommunityMain({
  organizationId,
  tab,
}: ScreenProps<'PageOrganizationCommunityMain'>) {
  const intl = useIntl();
  const { width } = useWindowDimensions();
  const { setQuery } = useScreen();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // The same actions object serves the navigation bar, the rows at the top of the lists and the
  // floating button, so create and invite behave alike wherever they are tapped.
  const actions = useCommunityActions(organization);
  const tabs = useCommunityTabs(organizationId);
  const [searchValue, setSearchValue] = useState('');
  // A long list follows a moment later, so that typing never waits for it.
  const search = useDeferredValue(searchValue);
  const companies = useRequest(fetchCompaniesGet, { organizationRef: organizationId });
  const members = useRequest(fetchOrganizationMembershipsGet, { organizationId });
  // Parameters are given for administrators only. For anybody else the argument is undefined, and
  // it turns into parameters as soon as isAdmin does.
  const requests = useRequest(fetchMembershipRequestsGet, isAdmin ? { organizationId } : undefined);

  const isWide = width > getMediaMobileMaxWidth();
  // On iOS, administrators get the create or invite button as the row that leads the list. In all
  // other cases actionRow is false.
  const isListLedByAction = isAdmin && Platform.OS === 'ios';
  const createLabel = intl.formatMessage(createCompany);
  const inviteLabel = intl.formatMessage(inviteMember);
  // The keys must match the keys of the tabs, because renderScene looks a list up by its route.
  // Functions rather than elements mean that a list is built only when its scene is rendered.
  const lists = {
    // A company's member count comes from the members' request. Until that has an answer,
    // hasMembers is false and the list can tell "not loaded" from "none".
    companies: () => (
      <CompaniesList
        actionRow={
          isListLedByAction && <ButtonFull isBorderBottom isWide={isWide} label={createLabel} onTap={actions.create} />
        }
        hasMembers={members.answer !== undefined}
        organization={organization}
        request={companies}
        search={search}
      />
    ),
    // The width reserved for the icon is the size of a big photo, which lines the label up with
    // rows that have one.
    members: () => (
      <MembersList
        actionRow={
          isListLedByAction && (
            <ButtonFull
              iconLeftContainerWidth={BUTTON_FULL_PHOTO_BIG}
              iconLeftNameIOS="person.badge.plus"
              isBorderBottom
              isWide={isWide}
              label={inviteLabel}
              onTap={actions.invite}
            />
          )
        }
        organization={organization}
        request={members}
        search={search}
      />
    ),
    // Requests come from people who want to join, so there is no action to lead this list.
    requests: () => <RequestsList organization={organization} request={requests} search={search} />,
  };
  // Without a tab in the query, both the tab bar and the Android search fall back to companies;
  // the two defaults have to stay the same. Changing tabs writes the key to the query, from where
  // it returns as the tab prop. Create and invite are left out of the bar on Android, and the
  // floating button offers the same two actions. On narrow windows the invitation moves into the
  // context menu.
  return (
    <>
      <NavBarForPages
        onSearchValueChange={setSearchValue}
        rightButtons={
          isAdmin && [
            searchOnAndroid('NAVBAR_BUTTON_COMMUNITY_MAIN_SEARCH_ANDROID', () => actions.search(tab || 'companies')),
            menuButton('NAVBAR_BUTTON_COMMUNITY_MAIN_PLANS', plans, actions.openPlans),
            organization.creditsEnabled &&
              menuButton('NAVBAR_BUTTON_COMMUNITY_MAIN_CREDIT_OPTIONS', creditOptions, actions.openCreditOptions),
            notOnAndroid(menuButton('NAVBAR_BUTTON_COMMUNITY_MAIN_COMPANY_CREATE', createCompany, actions.create)),
            notOnAndroid({
              ...textButton('NAVBAR_BUTTON_COMMUNITY_MAIN_USER_INVITE', inviteMember, actions.invite),
              showInContextMenu: !isWide,
            }),
          ]
        }
        searchBar
        searchValue={searchValue}
      />
      <TabsBarTop
        onTabChange={({ tab: { key } }) => setQuery({ tab: key })}
        renderScene={({ route }) => lists[route.key]()}
        tabKey={tab || 'companies'}
        tabs={tabs}
      />
      <FAB
        actions={[
          { icon: 'person', label: inviteLabel, onPress: actions.invite },
          { icon: 'people', label: createLabel, onPress: actions.create },
        ]}
        icon="add"
        visible={isAdmin}
      />
    </>
  );
}
