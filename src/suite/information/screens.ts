/*
 * Declares the information pages and modals for the navigation: how each is loaded, what it is
 * called and, for pages, its path, its access and the event for opening it. The checked constant
 * keeps the literal names and paths while still having to fit `Screens`.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The keys are the names that `openPage`, `openModal` and `getHref` are called with, so renaming
 * one means changing those calls too. Parameters in a path carry the names of the page's props:
 * '/suite/organizations/old-brewery/information/guide/coffee' stands for organizationId
 * 'old-brewery' and guideId 'coffee'.
 */
export const informationScreens = {
  PageOrganizationInformationGuideMain: {
    access: ['information'],
    // The import sits inside a function, so the screen's module is loaded when this is called and
    // not along with the table.
    load: () => import('./guides/PageOrganizationInformationGuideMain'),
    opened: ['AMPLITUDE_EVENT_INFORMATION_GUIDE_OPENED', 'guide', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/information/guide/:guideId',
    title: defineMessage({ defaultMessage: 'Guide' }),
  },
  PageOrganizationInformationMain: {
    access: ['information'],
    load: () => import('./PageOrganizationInformationMain'),
    opened: ['AMPLITUDE_EVENT_INFORMATION_OPEN', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/information',
    title: defineMessage({ defaultMessage: 'Information' }),
    hasLargeTitle: true,
  },
  ModalOrganizationGuideCreate: {
    // Has no path, unlike the pages: its props include the function `onCreated`, which an address
    // couldn't carry.
    load: () => import('./guides/ModalOrganizationGuideCreate'),
    title: defineMessage({ defaultMessage: 'Create Guide' }),
  },
  ModalOrganizationGuideUpdate: {
    load: () => import('./guides/ModalOrganizationGuideUpdate'),
    title: defineMessage({ defaultMessage: 'Edit Guide' }),
  },
  ModalOrganizationInformationPolicyDetails: {
    isViewOnly: true,
    load: () => import('./ModalOrganizationInformationPolicyDetails'),
    title: defineMessage({ defaultMessage: 'Refund Policy' }),
    guard: 'none',
  },
  ModalOrganizationInformationUpdate: {
    load: () => import('./ModalOrganizationInformationUpdate'),
    title: defineMessage({
      id: 'suite-modal-organization-information-update-title',
      defaultMessage: 'Edit Information',
    }),
  },
} as const satisfies Screens;
