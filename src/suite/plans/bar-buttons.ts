/*
 * Builds the navigation bar buttons for the list of plans and for a single plan; whoever isn't an
 * admin gets `false` instead of a list.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, deleteOnAndroid, editButton, iconButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const createPlan = defineMessage({ defaultMessage: 'Create Plan' });

export const getPlansButtons = (bar: BarInput<'isAdmin' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [iconButton('NAVBAR_BUTTON_COMMUNITY_PLAN_CREATE', 'add', createPlan, bar.onCreate)];

/**
 * Both buttons take the same `!bar.isDeleting`, so a running deletion concerns editing too.
 */
export const getPlanButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_PLAN_DETAILS_PLAN_EDIT', bar.onEdit, !bar.isDeleting),
    deleteOnAndroid('NAVBAR_BUTTON_PLAN_DETAILS_PLAN_DELETE', bar.onDelete, !bar.isDeleting),
  ];
