/*
 * Shows the plan that somebody has, and saves changes to it or deactivates it. Both ways first
 * check the plan, then call what the parent handed in, and close the modal last. The form starts
 * from the owner's present terms, and the same owner is later compared with it to tell what the
 * change means for price and credits. While a deactivation runs, the form gives way to a loader
 * and saving is blocked.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import { CreditsField, withKisiGroup } from '@/suite/plans/TermsFields';
import { getPlanEndDate, getPlanPeriodTranslated } from '@/suite/plans/texts';
import type { PlanAssignment } from '@/suite/plans/types';
import type { Edit } from '@/utils/changes';
import { formatInterval, getDateConfig } from '@/utils/time-formats';
import { AssignmentTerms } from './AssignmentTerms';
import { getOwnerTexts } from './owner-texts';
import { PlanChoice } from './PlanChoice';
import { RepeatField } from './RepeatField';
import { type Assigning, usePlanCheck } from './useAssigning';
import { type Assignment, useAssignmentForm } from './useAssignmentForm';
import { getAssignment, getValuesToChange, isPriceChanged, type PlanOwner } from './values';

/**
 * Both callbacks must return a promise that settles when the work is done, since closing waits for
 * it. One that rejects leaves the modal open.
 */
interface Props extends Pick<Assigning, 'fetchOwner'> {
  onDeactivate: () => Promise<unknown>;
  onSave: (edit: Edit<PlanAssignment>) => Promise<unknown>;
  organization: Organization;
  owner: PlanOwner;
  saveButtonId: string;
}

/** Changes or ends the plan that somebody has. Its period and its start stay as they are. */
export function ChangeForm({ fetchOwner, onDeactivate, onSave, organization, owner, saveButtonId }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const confirm = useConfirmation();
  // Kept beside the form, as the hint about the next renewal appears only while the credits differ
  // from these.
  const initial = getValuesToChange(owner);
  const assignment = useAssignmentForm(organization, initial, owner);
  const { doors, form, plans } = assignment;
  // One check serves both actions: deactivating calls it without an argument, saving with the
  // template that was chosen. Whatever isn't truthy stops the action before anything is sent.
  const checkPlan = usePlanCheck({ fetchOwner, owner });
  // The order matters: the success message comes only after the parent's promise is fulfilled, so
  // a failed call is never reported as done.
  const deactivate = useAction(async () => {
    if (!(await checkPlan())) return;
    await onDeactivate();
    alertSuccess({
      text: intl.formatMessage({
        id: 'suite-alerts-success-organization-plan-deactivated',
        defaultMessage: 'Plan is successfully deactivated.',
      }),
    });
    await close();
  });
  // Values are turned into a plan first, with the full list of templates, and the form then hands
  // over that plan together with the edit.
  const save = () =>
    form.submitAs(
      (values) => getAssignment(values, organization, plans),
      async (plan, edit) => {
        if (!(await checkPlan(plan.planRef))) return;
        // Only the "after" side gets the door group; the rest of the edit goes on as the form made
        // it.
        await onSave({ ...edit, after: withKisiGroup(plan, doors) });
        await close();
      },
    );
  // Asked before anything runs: the button opens this question, and deactivating is what it
  // confirms.
  const question = {
    text: getOwnerTexts(intl, owner).deactivateQuestion,
    title: intl.formatMessage({ defaultMessage: 'Deactivate Plan' }),
  };
  // A plan that is ending must not be saved again: it would be billed.
  const canSave = form.canSubmit && !doors.groups.isLoading && !deactivate.isRunning;
  // The bar stays in place while the loader shows, with its save button disabled. Since the period
  // can't change, the choice offers only templates of the same one: an owner with a monthly plan
  // sees no yearly templates. The list is narrowed for the choice alone.
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(saveButtonId, save, canSave)]} />
      {deactivate.isRunning ? (
        <PageBodyLoader />
      ) : (
        <ModalBodyKeyboardAwareScrollView>
          <PlanChoice {...assignment} plans={plans.filter(({ period }) => period === owner.planPeriod)} />
          <SectionPeriod form={form} organization={organization} owner={owner} />
          <CreditsField
            form={form}
            organization={organization}
            textError={intl.formatMessage({
              id: 'suite-modal-organization-community-user-plan-edit-error-amount',
              defaultMessage: 'Type a valid credit amount.',
            })}
            textHelper={
              form.values.credits === initial.credits
                ? undefined
                : intl.formatMessage({ defaultMessage: 'The change will apply on the next renewal date.' })
            }
          />
          <AssignmentTerms
            doors={doors}
            form={form}
            isPriceChanged={isPriceChanged(form.values, owner)}
            organization={organization}
            owner={owner}
          />
          <SectionDelete
            isDisabled={form.isBusy}
            label={intl.formatMessage({ defaultMessage: 'Deactivate' })}
            onTap={() => confirm(question, deactivate.run)}
          />
        </ModalBodyKeyboardAwareScrollView>
      )}
    </>
  );
}

/**
 * Period and dates come from the owner and are plain text here. Only the number of repeats comes
 * from the form and can be changed.
 */
function SectionPeriod({
  form,
  organization,
  owner,
}: Pick<Assignment, 'form'> & Pick<Props, 'organization' | 'owner'>) {
  const intl = useIntl();
  const { timezoneId } = organization;
  const { planDateStart, planIntervalDateEnd, planIntervalDateStart, planPeriod } = owner;
  const format = (date: string) => intl.formatDate(date, getDateConfig(timezoneId));
  // Counts from the start of the current period if there is one, otherwise from the start of the
  // plan. For a monthly plan begun in January whose current period began in March, the repeats are
  // counted from March.
  const end = getPlanEndDate(intl, {
    dateStart: planIntervalDateStart ?? planDateStart ?? '',
    planPeriod,
    planRepeat: form.values.planRepeat,
    timezoneId,
  });
  // Dates that are missing leave out their rows, and the current period needs both of its ends.
  return (
    <SectionGroup footer={Platform.OS !== 'android' && end}>
      <ListItemLabelValue
        isBorderBottom
        isPaddingLeftAndroid
        label={intl.formatMessage({ defaultMessage: 'Period' })}
        value={getPlanPeriodTranslated(intl, planPeriod)}
      />
      {planDateStart && (
        <ListItemLabelValue
          iconLeftNameAndroid="access-time"
          isBorderBottom
          label={intl.formatMessage({ defaultMessage: 'Plan Start' })}
          value={format(planDateStart)}
        />
      )}
      {planIntervalDateStart && planIntervalDateEnd && (
        <ListItemLabelValue
          iconLeftNameAndroid="access-time"
          isBorderBottom
          label={intl.formatMessage({ defaultMessage: 'Current Period' })}
          value={formatInterval(format(planIntervalDateStart), format(planIntervalDateEnd))}
          valueIsDescriptionIOS
        />
      )}
      <RepeatField end={end} form={form} period={form.values.planPeriod} />
    </SectionGroup>
  );
}
