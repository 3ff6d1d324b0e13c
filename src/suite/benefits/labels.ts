/*
 * Holds the types that pickers offer and turns types into translated words. The lists set the
 * order, the message tables give the words, and each function falls back to a default when the
 * table has no entry. Pickers and the button to apply share these functions, so a type is called
 * the same in both.
 */
import { defineMessage, defineMessages, type IntlShape } from 'react-intl';
import type { BenefitAllowanceType, BenefitApplicationType, BenefitApplyButtonType } from './types';

/** What pickers offer, in their order. */
export const BENEFIT_ALLOWANCE_TYPES: readonly BenefitAllowanceType[] = [
  'BENEFIT_ALLOWANCE_TYPE_ONCE',
  'BENEFIT_ALLOWANCE_TYPE_UNLIMITED',
];
/**
 * A type added to the union does not have to be added here for the code to compile, unlike in the
 * message tables below. Without an entry it can't be picked.
 */
export const BENEFIT_APPLICATION_TYPES: readonly BenefitApplicationType[] = [
  'APPLICATION_TYPE_NONE',
  'APPLICATION_TYPE_BY_EMAIL',
  'BENEFIT_APPLICATION_TYPE_BY_LINK',
];
export const BENEFIT_APPLY_BUTTON_TYPES: readonly BenefitApplyButtonType[] = [
  'BENEFIT_APPLY_BUTTON_TYPE_APPLY',
  'BENEFIT_APPLY_BUTTON_TYPE_BUY',
  'BENEFIT_APPLY_BUTTON_TYPE_CONTACT',
  'BENEFIT_APPLY_BUTTON_TYPE_GET',
  'BENEFIT_APPLY_BUTTON_TYPE_LEARN_MORE',
];

/**
 * The type argument makes the compiler ask for a message for each member of the union.
 */
const allowances = defineMessages<BenefitAllowanceType>({
  BENEFIT_ALLOWANCE_TYPE_ONCE: { id: 'utils-benefits-allowance-type-once', defaultMessage: 'Once' },
  BENEFIT_ALLOWANCE_TYPE_UNLIMITED: { id: 'utils-benefits-allowance-type-unlimited', defaultMessage: 'Unlimited' },
});

/**
 * What people read differs from the type's name: applying by email is shown as `Free`.
 */
const applications = defineMessages<BenefitApplicationType>({
  APPLICATION_TYPE_BY_EMAIL: { defaultMessage: 'Free' },
  APPLICATION_TYPE_NONE: { defaultMessage: 'No Application' },
  BENEFIT_APPLICATION_TYPE_BY_LINK: { defaultMessage: 'Link' },
});

const buttons = defineMessages<BenefitApplyButtonType>({
  BENEFIT_APPLY_BUTTON_TYPE_APPLY: { id: 'utils-benefits-apply-button-type-apply', defaultMessage: 'Apply' },
  BENEFIT_APPLY_BUTTON_TYPE_BUY: { id: 'utils-benefits-apply-button-type-buy', defaultMessage: 'Buy' },
  BENEFIT_APPLY_BUTTON_TYPE_CONTACT: { id: 'utils-benefits-apply-button-type-contact', defaultMessage: 'Contact' },
  BENEFIT_APPLY_BUTTON_TYPE_GET: { id: 'utils-benefits-apply-button-type-get', defaultMessage: 'Get' },
  BENEFIT_APPLY_BUTTON_TYPE_LEARN_MORE: { defaultMessage: 'Learn More' },
});

// The service may know more types than this app.

export const getBenefitAllowanceTypeTranslated = (intl: IntlShape, type: BenefitAllowanceType | undefined) =>
  intl.formatMessage((type && allowances[type]) ?? allowances.BENEFIT_ALLOWANCE_TYPE_UNLIMITED);

/**
 * An undefined type ends the `&&` early, and a type the table lacks is looked up as undefined.
 * Both reach the `??` and read `No Application`, which fits the page, where such a benefit gets no
 * button to apply.
 */
export const getBenefitApplicationTypeTranslated = (intl: IntlShape, type: BenefitApplicationType | undefined) =>
  intl.formatMessage((type && applications[type]) ?? applications.APPLICATION_TYPE_NONE);

/**
 * The fallback is `Apply`, the same as the form's default, so a button is not left without a
 * label.
 */
export const getBenefitApplyButtonTypeTranslated = (intl: IntlShape, type: BenefitApplyButtonType | undefined) =>
  intl.formatMessage((type && buttons[type]) ?? buttons.BENEFIT_APPLY_BUTTON_TYPE_APPLY);

/**
 * A descriptor, not a finished text: it is translated where it is shown, in the language of that
 * moment.
 */
export const benefitApplicationsTitle = defineMessage({ defaultMessage: 'Benefit Applications' });
