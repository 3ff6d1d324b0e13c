/*
 * Defines the bar buttons for a company's main page, its member profile and its settings. Each
 * function turns the state and callbacks of a page into a list of buttons, and the two that depend
 * on a right return false when it is missing.
 */
import { defineMessage } from 'react-intl';
import {
  type BarInput,
  deleteOnAndroid,
  editButton,
  iconButton,
  menuButton,
  onAndroid,
} from '../../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../../components/nav-bars/ScreenFrame';

const deleteWithMembers = defineMessage({
  id: 'suite-page-organization-community-company-main-action-delete-with-members',
  defaultMessage: 'Delete with members',
});

/**
 * Gives false to anyone but administrators. Editing and both ways of deleting receive
 * `!bar.isDeleting`, so a deletion under way is passed on to all of them alike.
 */
export const getCompanyButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'onDelete' | 'onDeleteWithMembers' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_COMMUNITY_COMPANY_MAIN_SETTINGS', bar.onEdit, !bar.isDeleting),
    onAndroid(
      menuButton(
        'NAVBAR_BUTTON_COMMUNITY_COMPANY_MAIN_DELETE_WITH_MEMBERS',
        deleteWithMembers,
        bar.onDeleteWithMembers,
        !bar.isDeleting,
      ),
    ),
    deleteOnAndroid('NAVBAR_BUTTON_COMMUNITY_COMPANY_MAIN_DELETE', bar.onDelete, !bar.isDeleting),
  ];

const inviteMember = defineMessage({ defaultMessage: 'Invite Member' });

export const getCompanyProfileButtons = (bar: BarInput<'onInvite'>): BarButtonIf[] => [
  iconButton('NAVBAR_BUTTON_MEMBERSHIP_COMPANY_PROFILE_INVITE_OPEN', 'person-add-alt', inviteMember, bar.onInvite),
];

/**
 * Follows `mayManage` for whether there is a button at all, and `isLoading` for its last argument.
 */
export const getCompanySettingsButtons = (bar: BarInput<'isLoading' | 'mayManage' | 'onEdit'>): BarButtonIf[] | false =>
  bar.mayManage && [editButton('NAVBAR_BUTTON_MEMBERSHIP_COMPANY_SETTINGS_EDIT', bar.onEdit, !bar.isLoading)];
