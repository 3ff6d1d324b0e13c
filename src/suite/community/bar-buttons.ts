/*
 * Builds the navigation bar's buttons for the community's main page and for a member's page. Both
 * builders work only from the values they are given, and return false in place of a list when the
 * viewer isn't an admin.
 */
import { defineMessage } from 'react-intl';
import {
  type BarInput,
  deleteOnAndroid,
  editButton,
  menuButton,
  notOnAndroid,
  searchOnAndroid,
  textButton,
} from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const createCompany = defineMessage({
  id: 'suite-page-organization-community-main-button-company-create',
  defaultMessage: 'Create Company',
});
const creditOptions = defineMessage({ defaultMessage: 'Credit Options' });
const inviteMember = defineMessage({
  id: 'suite-page-organization-community-main-button-invite-member',
  defaultMessage: 'Invite Member',
});
const plans = defineMessage({ defaultMessage: 'Plans' });

type CommunityInput = BarInput<
  'hasCredits' | 'isAdmin' | 'isWide' | 'onCompanyCreate' | 'onCreditOptions' | 'onInvite' | 'onPlans' | 'onSearch'
>;

/**
 * The list may itself hold false, as it does without credits, so items have to be checked before
 * use. The invite button moves to the context menu when isWide is false and stays out of it when
 * true.
 */
export const getCommunityButtons = (bar: CommunityInput): BarButtonIf[] | false =>
  bar.isAdmin && [
    searchOnAndroid('NAVBAR_BUTTON_COMMUNITY_MAIN_SEARCH_ANDROID', bar.onSearch),
    menuButton('NAVBAR_BUTTON_COMMUNITY_MAIN_PLANS', plans, bar.onPlans),
    bar.hasCredits && menuButton('NAVBAR_BUTTON_COMMUNITY_MAIN_CREDIT_OPTIONS', creditOptions, bar.onCreditOptions),
    notOnAndroid(menuButton('NAVBAR_BUTTON_COMMUNITY_MAIN_COMPANY_CREATE', createCompany, bar.onCompanyCreate)),
    notOnAndroid({
      ...textButton('NAVBAR_BUTTON_COMMUNITY_MAIN_USER_INVITE', inviteMember, bar.onInvite),
      showInContextMenu: !bar.isWide,
    }),
  ];

/**
 * While a removal runs, !isRemoving hands false to both buttons, so editing and deleting change
 * state together.
 */
export const getCommunityMemberButtons = (
  bar: BarInput<'isAdmin' | 'isRemoving' | 'onEdit' | 'onRemove'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_COMMUNITY_USER_MAIN_SETTINGS', bar.onEdit, !bar.isRemoving),
    deleteOnAndroid('NAVBAR_BUTTON_COMMUNITY_USER_MAIN_REMOVE', bar.onRemove, !bar.isRemoving),
  ];
