/*
 * Supplies the sentences of the plan forms that depend on who has the plan. The owner's shape
 * decides: whatever has a `title` key counts as a company, even if that title is empty, so a
 * membership must not get such a key. Both sets have the same keys, and callers can read them
 * without knowing the kind of owner.
 */
import type { IntlShape } from 'react-intl';
import type { PlanOwner } from './values';

/** A company has a title, a member has a name of their own. */
const isCompany = (owner: PlanOwner) => 'title' in owner;

/**
 * Made with the `intl` of the call, so another language needs another call. A key added here
 * belongs in `getMemberTexts` too.
 */
const getCompanyTexts = (intl: IntlShape) => ({
  autoBillHint: intl.formatMessage({
    defaultMessage:
      'When the billing period ends, the active bill becomes available for payment automatically. At the same time, the company manager receives a push notification and an email with a link to pay. The bill also goes to the company email. If the company manager adds a default payment method and Auto-Pay is enabled, the bill payment is collected automatically.',
  }),
  deactivateQuestion: intl.formatMessage({
    defaultMessage:
      'Are you sure you want to deactivate the active company plan? All membership privileges, including credits, will be lost. This action is irreversible and NON-REFUNDABLE',
  }),
  payWithBillFooter: intl.formatMessage({
    defaultMessage: 'Members will be able to pay by company bill for selected services.',
  }),
});

/**
 * Says nothing of a bill sent to a company's email, which only the other set mentions.
 */
const getMemberTexts = (intl: IntlShape) => ({
  autoBillHint: intl.formatMessage({
    defaultMessage:
      'When the billing period ends, the active bill becomes available for payment automatically. At the same time, the member receives a push notification and an email with a link to pay. If the member adds a default payment method and Auto-Pay is enabled, the bill payment is collected automatically.',
  }),
  deactivateQuestion: intl.formatMessage({
    defaultMessage:
      'Are you sure you want to deactivate active plan? All membership privileges, including credits, will be lost. This action is irreversible and NON-REFUNDABLE',
  }),
  payWithBillFooter: intl.formatMessage({
    defaultMessage: 'Member will be able to pay by personal bill for selected services.',
  }),
});

/** What is said to administrators of a company's plan and of a member's in different words. */
export const getOwnerTexts = (intl: IntlShape, owner: PlanOwner) =>
  isCompany(owner) ? getCompanyTexts(intl) : getMemberTexts(intl);
