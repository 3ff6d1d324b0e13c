/*
 * Edits a plan template in a modal, both for a new one and for an existing one, with `plan`
 * deciding which. The values live in `useForm` in the shape that inputs need: `getTermsValues`
 * brings the terms into it, and `getTerms` turns them back when saving. The form then calls
 * `onSubmit`, and the modal around it does the request and the closing. The list of Kisi groups is
 * requested here and passed down to its field.
 */
import { useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Organization } from '@/suite/organizations/types';
import type { Edit } from '@/utils/changes';
import { isFilled } from '@/utils/checks';
import { PLAN_PERIODS } from './rules';
import { CreditsField, DiscountFields, KisiGroupField, PriceField, useKisiGroups } from './TermsFields';
import { getTerms, getTermsValues, termsRules } from './terms';
import { getPlanPeriodTranslated } from './texts';
import type { Plan, PlanPeriod } from './types';

/**
 * A new plan has no id yet, and for an existing one the edit modal adds it.
 */
type PlanDraft = Omit<Plan, 'id'>;

interface Props {
  /** Gets all of it, and the edit of it. */
  onSubmit: (plan: PlanDraft, edit: Edit<PlanDraft>) => Promise<void>;
  organization: Organization;
  /** Without it a new one is made. */
  plan?: Plan;
}

/** A template from which members and companies get their plans. */
export function PlanForm({ onSubmit, organization, plan }: Props) {
  const intl = useIntl();
  // A new plan starts as a monthly one. For an existing plan this is also the value in its row, as
  // the period can be chosen only while a plan is being made.
  const period: PlanPeriod = plan?.period ?? 'MONTH';
  // `getTermsValues` gets an empty object for a new plan, so it has to cope with terms that aren't
  // there.
  const form = useForm({
    initial: { ...getTermsValues(plan ?? {}), period, title: plan?.title ?? '' },
    record: plan,
    rules: { title: isFilled, ...termsRules },
  });
  const groups = useKisiGroups(organization);
  // Period and title are taken out first, since `getTerms` deals only with the terms, and are
  // added again after them. An existing plan's period goes along as it was, because the form has
  // no input for it then.
  const save = () =>
    form.submitAs(
      ({ period, title, ...terms }) => ({
        organizationRef: organization.id,
        ...getTerms(terms, organization),
        period,
        title,
      }),
      onSubmit,
    );
  // The explicit id ties this to the label on the details page. The add-on's form has the same
  // English word under another id, so the two can be translated differently.
  const name = intl.formatMessage({ id: 'plan-name', defaultMessage: 'Name' });
  const periodLabel = intl.formatMessage({ defaultMessage: 'Period' });
  const button = plan ? 'NAVBAR_BUTTON_PLAN_EDIT_SAVE' : 'NAVBAR_BUTTON_PLAN_CREATE_SAVE';
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(button, save, form.canSubmit)]} />
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroup>
          <ListItemInputText
            {...form.input('title')}
            autoFocus={!plan}
            isBorderBottom
            isRequired
            label={name}
            placeholder={name}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a plan name.' })}
          />
          {plan ? (
            <ListItemLabelValue label={periodLabel} value={getPlanPeriodTranslated(intl, period)} />
          ) : (
            <ListItemSelect<PlanPeriod>
              {...form.select('period')}
              items={PLAN_PERIODS.map((value) => ({ key: value, label: getPlanPeriodTranslated(intl, value), value }))}
              label={periodLabel}
            />
          )}
        </SectionGroup>
        <CreditsField form={form} organization={organization} />
        <DiscountFields form={form} />
        <SectionGroup
          footer={
            plan && intl.formatMessage({ defaultMessage: "Changing the price won't affect already assigned plans." })
          }
          header={intl.formatMessage({ defaultMessage: 'Payment' })}
        >
          <PriceField form={form} organization={organization} />
        </SectionGroup>
        <KisiGroupField form={form} groups={groups} own={plan?.kisiGroupRef} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
