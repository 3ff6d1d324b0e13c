/*
 * Builds the navigation bar buttons for the shop's main page, for a category and for a product.
 * The callers bring the handlers and flags, and nothing is stored here. The first two builders
 * give false to people who aren't administrators, while a product's bar is an array for everybody
 * because sharing is open to all.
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

/**
 * Shared by the main page and the category page, so both name the action alike.
 */
const addProduct = defineMessage({ defaultMessage: 'Add Product' });
const createCategory = defineMessage({
  id: 'suite-page-organization-services-main-create-category',
  defaultMessage: 'Create Category',
});
const orders = defineMessage({ defaultMessage: 'Orders' });

type ServicesInput = BarInput<
  'hasCategories' | 'isAdmin' | 'onCategoryCreate' | 'onOrders' | 'onSearch' | 'onServiceCreate'
>;

/**
 * Adding a product depends on hasCategories, while creating a category doesn't, so an empty shop
 * can get its first category.
 */
export const getServicesButtons = (bar: ServicesInput): BarButtonIf[] | false =>
  bar.isAdmin && [
    searchOnAndroid('NAVBAR_BUTTON_SERVICES_MAIN_SEARCH_ANDROID', bar.onSearch),
    notOnAndroid(menuButton('NAVBAR_BUTTON_SERVICES_MAIN_CATEGORY_CREATE', createCategory, bar.onCategoryCreate)),
    notOnAndroid(
      menuButton('NAVBAR_BUTTON_SERVICES_MAIN_SERVICE_CREATE', addProduct, bar.onServiceCreate, bar.hasCategories),
    ),
    iconButton('NAVBAR_BUTTON_SERVICES_MAIN_SERVICE_APPLICATIONS', 'list', orders, bar.onOrders),
  ];

export const getServiceCategoryButtons = (
  bar: BarInput<'isAdmin' | 'onDelete' | 'onEdit' | 'onServiceCreate'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    deleteInMenu('NAVBAR_BUTTON_SERVICE_CATEGORY_DELETE', bar.onDelete),
    editInMenu('NAVBAR_BUTTON_SERVICE_CATEGORY_EDIT', bar.onEdit),
    notOnAndroid(iconButton('NAVBAR_BUTTON_SERVICE_CATEGORY_SERVICE_CREATE', 'add', addProduct, bar.onServiceCreate)),
  ];

/**
 * Without isAdmin the last two entries are false, which BarButtonIf allows. Deleting and editing
 * both depend on isDeleting, as a product on its way out shouldn't be edited; sharing depends only
 * on isSharing.
 */
export const getServiceButtons = (
  bar: BarInput<'isAdmin' | 'isDeleting' | 'isSharing' | 'onDelete' | 'onEdit' | 'onShare'>,
): BarButtonIf[] => [
  shareButton('NAVBAR_BUTTON_SERVICE_SHARE', bar.onShare, !bar.isSharing),
  bar.isAdmin && deleteInMenu('NAVBAR_BUTTON_SERVICE_DELETE', bar.onDelete, !bar.isDeleting),
  bar.isAdmin && editInMenu('NAVBAR_BUTTON_SERVICE_EDIT', bar.onEdit, !bar.isDeleting),
];
