/*
 * Holds the order types and button labels that a product can have, in the order pickers show them,
 * and translates each into text. The lists are for choosing, the message tables for display, and
 * the two functions look a type up in its table with a fallback for types that have no entry.
 */
import { defineMessage, defineMessages, type IntlShape } from 'react-intl';
import type { ServiceApplicationType, ServiceApplyButtonType } from './types';

/** What pickers offer, in their order. */
export const SERVICE_APPLICATION_TYPES: readonly ServiceApplicationType[] = [
  'SERVICE_APPLICATION_TYPE_NONE',
  'SERVICE_APPLICATION_TYPE_BY_EMAIL',
  'SERVICE_APPLICATION_TYPE_BY_LINK',
  'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
];
/**
 * A type has to be added here to be offered and in `buttons` to have a text of its own.
 */
export const SERVICE_APPLY_BUTTON_TYPES: readonly ServiceApplyButtonType[] = [
  'SERVICE_APPLY_BUTTON_TYPE_APPLY',
  'SERVICE_APPLY_BUTTON_TYPE_BUY',
  'SERVICE_APPLY_BUTTON_TYPE_CONTACT',
  'SERVICE_APPLY_BUTTON_TYPE_GET',
  'SERVICE_APPLY_BUTTON_TYPE_LEARN_MORE',
];

/**
 * By email reads "Free" because such products are given away: the price code shows them as free
 * whatever their options cost.
 */
const applications = defineMessages<ServiceApplicationType>({
  SERVICE_APPLICATION_TYPE_BY_EMAIL: { defaultMessage: 'Free' },
  SERVICE_APPLICATION_TYPE_BY_LINK: { defaultMessage: 'Link' },
  SERVICE_APPLICATION_TYPE_BY_PURCHASE: {
    id: 'utils-services-application-type-by-purchase',
    defaultMessage: 'Purchase',
  },
  SERVICE_APPLICATION_TYPE_NONE: { defaultMessage: 'No Order' },
});

const buttons = defineMessages<ServiceApplyButtonType>({
  SERVICE_APPLY_BUTTON_TYPE_APPLY: { defaultMessage: 'New Order' },
  SERVICE_APPLY_BUTTON_TYPE_BUY: { id: 'utils-services-apply-button-type-buy', defaultMessage: 'Buy' },
  SERVICE_APPLY_BUTTON_TYPE_CONTACT: { id: 'utils-services-apply-button-type-contact', defaultMessage: 'Contact' },
  SERVICE_APPLY_BUTTON_TYPE_GET: { id: 'utils-services-apply-button-type-get', defaultMessage: 'Get' },
  SERVICE_APPLY_BUTTON_TYPE_LEARN_MORE: { defaultMessage: 'Learn More' },
});

// The service may know more types than this app.

export const getServiceApplicationTypeTranslated = (intl: IntlShape, type: ServiceApplicationType | undefined) =>
  intl.formatMessage((type && applications[type]) ?? applications.SERVICE_APPLICATION_TYPE_NONE);

/**
 * An undefined type, or one without an entry, reads "New Order", the text of the same type that
 * the form starts with.
 */
export const getServiceApplyButtonTypeTranslated = (intl: IntlShape, type: ServiceApplyButtonType | undefined) =>
  intl.formatMessage((type && buttons[type]) ?? buttons.SERVICE_APPLY_BUTTON_TYPE_APPLY);

export const ordersTitle = defineMessage({ defaultMessage: 'Orders' });
