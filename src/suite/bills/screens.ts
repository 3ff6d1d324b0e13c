import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

const itemDetails = defineMessage({ id: 'suite-modal-organization-bill-item-title', defaultMessage: 'Item Details' });

export const billScreens = {
  PageOrganizationCommunityBillMain: {
    path: '/suite/organizations/:organizationId/community/bills/:billId',
    title: defineMessage({ defaultMessage: 'Bill' }),
  },
  PageOrganizationCommunityCompanyBills: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  PageOrganizationCommunityUserBills: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  PageOrganizationMembershipBillMain: {
    path: '/suite/organizations/:organizationId/membership/bills/:billId',
    load: () => import('./PageOrganizationMembershipBillMain'),
    title: defineMessage({ defaultMessage: 'Bill' }),
  },
  PageOrganizationMembershipCompanyBillsMain: {
    path: '/suite/organizations/:organizationId/membership/company/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  PageOrganizationMembershipUserBillsMain: {
    path: '/suite/organizations/:organizationId/membership/member/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  ModalOrganizationBillItemCreate: {},
  ModalOrganizationBillItemDetails: {
    load: () => import('./ModalOrganizationBillItemDetails'),
    title: itemDetails,
  },
  ModalOrganizationBillItemEdit: {},
} as const satisfies Screens;
