/*
 * Lays out the terms that a new plan and a changed one have in common: discounts, payment, billing
 * and door access. All sections read from and write to the one form they are given, and nothing is
 * sent from here. The location decides whether billing appears at all, and the owner decides the
 * second currency and the wording of the hints.
 */
import { useIntl } from 'react-intl';
import { ListItemCheckbox } from '@/components/list-items/ListItemCheckbox';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { StyledText } from '@/components/texts/StyledText';
import { hasOrganizationBillingEnabled } from '@/suite/organizations/rules';
import type { Organization } from '@/suite/organizations/types';
import { SectionPlanAddons } from '@/suite/plans/addons/SectionPlanAddons';
import { DiscountFields, KisiGroupField, PriceField } from '@/suite/plans/TermsFields';
import { getPlanTotal } from '@/suite/plans/texts';
import { getOwnerTexts } from './owner-texts';
import type { Assignment } from './useAssignmentForm';
import type { PlanOwner } from './values';

/**
 * The form and the doors belong to the caller, who also submits them. They must come from the same
 * assignment, as the door field is bound to both.
 */
interface Props extends Pick<Assignment, 'doors' | 'form'> {
  /** What was changed is billed from the next renewal on. */
  isPriceChanged?: boolean;
  organization: Organization;
  owner: PlanOwner;
}

/** What a plan costs its owner and gives them, whether it is new or changed. */
export function AssignmentTerms(props: Props) {
  const intl = useIntl();
  const { doors, form, organization } = props;
  // Without billing its section isn't rendered at all, but its values remain in the form.
  return (
    <>
      <DiscountFields
        footer={intl.formatMessage({
          defaultMessage:
            'Members see lower prices across all locations. If personal and company plans have a different discount, the biggest applies.',
        })}
        form={form}
      />
      <SectionPayment {...props} />
      {hasOrganizationBillingEnabled(organization) && <SectionBill {...props} />}
      <KisiGroupField {...doors} form={form} />
    </>
  );
}

/**
 * Price and add-ons stand together because the footer adds them up. It is worked out from the
 * form's current values, so it follows what is typed before anything is saved.
 */
function SectionPayment({ form, isPriceChanged, organization, owner }: Props) {
  const intl = useIntl();
  const { planAddons, price } = form.values;
  const { notes, total } = getPlanTotal(intl, {
    altCurrency: owner.altCurrency,
    isPriceChanged,
    organization,
    planAddons,
    price,
  });
  // Total and notes can each be missing. The line break is put in only between the two, so that a
  // lone total or a lone note gets no empty line.
  const footer = (
    <>
      {total && <StyledText material="textAppearanceTitleSmall">{total}</StyledText>}
      {total && notes && '\n'}
      {notes}
    </>
  );
  // The footer is tested by its parts, because the element itself is truthy even with nothing in
  // it. Add-ons are changed by a function of the form's values, not of those that this render has
  // read.
  return (
    <SectionGroup
      footer={total || notes ? footer : undefined}
      header={intl.formatMessage({ defaultMessage: 'Payment' })}
    >
      <PriceField form={form} isBorderBottom organization={organization} />
      <SectionPlanAddons
        addons={planAddons}
        currencyCode={organization.currencyCode}
        isDisabled={form.isBusy}
        onChange={(update) => form.change((values) => ({ planAddons: update(values.planAddons) }))}
      />
    </SectionGroup>
  );
}

function SectionBill({ form, owner }: Props) {
  const intl = useIntl();
  const { autoBillHint, payWithBillFooter } = getOwnerTexts(intl, owner);
  // Each key is the name of a form field, and "as const" keeps it a literal type that the form can
  // check. The order here is the order of the rows.
  const services = [
    ['billRoomBookingEnabled', intl.formatMessage({ defaultMessage: 'Room Booking' })],
    ['billDeskBookingEnabled', intl.formatMessage({ defaultMessage: 'Desk Booking' })],
    ['billEventEnabled', intl.formatMessage({ defaultMessage: 'Events' })],
    ['billServiceEnabled', intl.formatMessage({ defaultMessage: 'Shop' })],
    ['billCreditsEnabled', intl.formatMessage({ defaultMessage: 'Credits' })],
  ] as const;
  return (
    <>
      <SectionGroupSwitch
        {...form.toggle('billAutoFinalize')}
        header={intl.formatMessage({ defaultMessage: 'Bill' })}
        label={intl.formatMessage({ defaultMessage: 'Auto-Bill' })}
        textHelper={autoBillHint}
      />
      <SectionGroup footer={payWithBillFooter} header={intl.formatMessage({ defaultMessage: 'Pay with Bill' })}>
        {services.map(([key, label], index) => {
          // The checkbox calls back with its id first and the new state second, while the form's
          // toggle wants the state alone. So onChange is taken out and wrapped, and the rest is
          // passed on. Of the five rows the last, with index 4, has no border.
          const { onChange, ...field } = form.toggle(key);
          return (
            <ListItemCheckbox
              {...field}
              id={key}
              isBorderBottom={index < services.length - 1}
              key={key}
              label={label}
              onChange={(_, isChecked) => onChange(isChecked)}
            />
          );
        })}
      </SectionGroup>
    </>
  );
}
