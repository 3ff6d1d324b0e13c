/*
 * Decides which buttons the bars of the three benefit pages have, from plain input and without
 * hooks. Each function gets the state and handlers of its page and returns a list, in which
 * helpers wrap buttons that depend on the platform. The identifiers are the same strings as in the
 * buttonIds of the pages.
 */
import { defineMessage } from 'react-intl';
import {
  type BarInput,
  deleteInMenu,
  editInMenu,
  iconButton,
  menuButton,
  notOnAndroid,
  searchOnAndroid,
  shareButton,
} from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const applications = defineMessage({ defaultMessage: 'Benefit Applications' });
const createBenefit = defineMessage({ defaultMessage: 'Create Benefit' });
const createCategory = defineMessage({
  id: 'suite-page-organization-benefits-main-create-category',
  defaultMessage: 'Create Category',
});

type BenefitsInput = BarInput<
  'hasCategories' | 'isAdmin' | 'onApplications' | 'onBenefitCreate' | 'onCategoryCreate' | 'onSearch'
>;

/**
 * Gives false instead of a list to whoever is not an administrator. Creating a benefit also takes
 * hasCategories, since a benefit has to be put into a category; creating a category has no such
 * condition.
 */
export const getBenefitsButtons = (bar: BenefitsInput): BarButtonIf[] | false =>
  bar.isAdmin && [
    searchOnAndroid('NAVBAR_BUTTON_BENEFITS_MAIN_SEARCH_ANDROID', bar.onSearch),
    notOnAndroid(menuButton('NAVBAR_BUTTON_BENEFITS_MAIN_CATEGORY_CREATE', createCategory, bar.onCategoryCreate)),
    notOnAndroid(
      menuButton('NAVBAR_BUTTON_BENEFITS_MAIN_BENEFIT_CREATE', createBenefit, bar.onBenefitCreate, bar.hasCategories),
    ),
    iconButton('NAVBAR_BUTTON_BENEFITS_MAIN_BENEFIT_APPLICATIONS', 'list', applications, bar.onApplications),
  ];

/**
 * Here too the whole list is for administrators, and false stands for no buttons.
 */
export const getBenefitCategoryButtons = (
  bar: BarInput<'isAdmin' | 'onBenefitCreate' | 'onDelete' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    deleteInMenu('NAVBAR_BUTTON_BENEFIT_CATEGORY_DELETE', bar.onDelete),
    editInMenu('NAVBAR_BUTTON_BENEFIT_CATEGORY_EDIT', bar.onEdit),
    notOnAndroid(
      iconButton('NAVBAR_BUTTON_BENEFIT_CATEGORY_BENEFIT_CREATE', 'add', createBenefit, bar.onBenefitCreate),
    ),
  ];

/**
 * Sharing is for everybody, so this returns a list in any case. For others the two administrator
 * entries are false, which BarButtonIf allows. Both of those depend on isDeleting, so that a
 * benefit is not edited or deleted again while its deletion is under way.
 */
export const getBenefitButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'isSharing' | 'onDelete' | 'onEdit' | 'onShare'>,
): BarButtonIf[] => [
  shareButton('NAVBAR_BUTTON_BENEFIT_SHARE', bar.onShare, !bar.isSharing),
  bar.isAdmin && deleteInMenu('NAVBAR_BUTTON_BENEFIT_DELETE', bar.onDelete, !bar.isDeleting),
  bar.isAdmin && editInMenu('NAVBAR_BUTTON_BENEFIT_EDIT', bar.onEdit, !bar.isDeleting),
];
