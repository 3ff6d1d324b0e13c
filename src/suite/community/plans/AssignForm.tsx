/*
 * Shows the form that assigns a plan and sends it off. One assignment, made from the location's
 * starting values, holds the form, the chosen template and the doors, and is shared by all
 * sections. On a tap its values become a plan, which gets its start date at the time of sending,
 * and the modal closes once the plan is there.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useTimeOfSending } from '@/components/helpers/useTimeOfSending';
import { ListItemDatePicker } from '@/components/list-items/ListItemDatePicker';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import { PLAN_PERIODS } from '@/suite/plans/rules';
import { CreditsField, withKisiGroup } from '@/suite/plans/TermsFields';
import { getPlanEndDate, getPlanPeriodTranslated } from '@/suite/plans/texts';
import type { PlanPeriod } from '@/suite/plans/types';
import { getDateObjectFromDate, getTimestampFromDate } from '@/utils/dates';
import { useNow } from '@/utils/useNow';
import { AssignmentTerms } from './AssignmentTerms';
import { PlanChoice } from './PlanChoice';
import { RepeatField } from './RepeatField';
import { type Assigning, useAssigning } from './useAssigning';
import { type Assignment, useAssignmentForm } from './useAssignmentForm';
import { getAssignment, getValuesToAssign, type PlanOwner } from './values';

interface Props extends Assigning {
  organization: Organization;
  owner: PlanOwner;
}

/** Gives a plan to somebody who has none. */
export function AssignForm({ organization, owner, ...assigning }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const assignPlan = useAssigning(assigning);
  const sendInTime = useTimeOfSending();
  const assignment = useAssignmentForm(organization, getValuesToAssign(organization));
  const { doors, form, plans } = assignment;
  // The steps run in this order: values to plan, plan to request, and closing last. Until then the
  // button shows that the form is busy.
  const assign = () =>
    form.submit(async (values) => {
      // The period is sent only for a plan without a template. With one, planRef stands for it,
      // and a period left over in the form from before the choice must not go along.
      const plan = {
        ...withKisiGroup(getAssignment(values, organization, plans), doors),
        ...(values.planRef === null && { planPeriod: values.planPeriod }),
      };
      // A start that was never picked is still undefined here and becomes the moment of sending,
      // not the moment when the form was opened. A form opened at 9:00 and sent at 9:20 starts its
      // plan at 9:20, while a picked date is kept.
      const isThere = await sendInTime((now) =>
        assignPlan({ ...plan, planDateStart: new Date(values.planDateStart ?? now).toISOString() }),
      );
      // With no plan assigned the modal stays open, and what was typed is still there for another
      // try.
      if (isThere) await close();
    });
  // Assigning waits for the door groups to load, since the plan that is sent is completed from
  // them.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <PlanChoice {...assignment} />
        <SectionPeriod assignment={assignment} organization={organization} />
        <CreditsField form={form} organization={organization} />
        <AssignmentTerms doors={doors} form={form} organization={organization} owner={owner} />
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          isDisabled={!form.canSubmit || doors.groups.isLoading}
          isLoading={form.isBusy}
          label={intl.formatMessage({
            id: 'suite-modal-organization-community-user-plan-assign-button-assign',
            defaultMessage: 'Assign',
          })}
          onTap={assign}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

/**
 * The period can be chosen only where there is no template; otherwise it is shown as plain text.
 * Start and repeats can be changed in both cases.
 */
function SectionPeriod({ assignment, organization }: { assignment: Assignment; organization: Organization }) {
  const intl = useIntl();
  const { form, template } = assignment;
  const { timezoneId } = organization;
  const now = useNow();
  // The default is for display and isn't written to the form, so an untouched start moves on with
  // the clock. Only a change in the date picker stores a timestamp, read in the location's time
  // zone.
  const { planDateStart = now, planRef, planRepeat } = form.values;
  // Its template was deleted meanwhile: nobody knows how long its periods were.
  if (planRef !== null && !template) return null;
  // A template's own period goes before the one in the form, which may still hold an earlier
  // choice.
  const period = template?.period ?? form.values.planPeriod;
  const label = intl.formatMessage({ defaultMessage: 'Period' });
  // Worked out again from start, period and repeats at each change. It goes to the repeat field on
  // every platform, and under the section everywhere but on Android.
  const end = getPlanEndDate(intl, { dateStart: planDateStart, planPeriod: period, planRepeat, timezoneId });
  return (
    <SectionGroup footer={Platform.OS !== 'android' && end}>
      {planRef === null ? (
        <ListItemSelect<PlanPeriod>
          {...form.select('planPeriod')}
          isBorderBottom
          isPaddingLeftAndroid
          items={PLAN_PERIODS.map((value) => ({ key: value, label: getPlanPeriodTranslated(intl, value), value }))}
          label={label}
        />
      ) : (
        <ListItemLabelValue
          isBorderBottom
          isPaddingLeftAndroid
          label={label}
          value={getPlanPeriodTranslated(intl, period)}
        />
      )}
      <ListItemDatePicker
        date={getDateObjectFromDate(planDateStart, timezoneId)}
        iconLeftNameAndroid="access-time"
        isBorderBottom
        isDisabled={form.isBusy}
        label={intl.formatMessage({
          id: 'suite-modal-organization-community-user-plan-assign-period-from',
          defaultMessage: 'Start',
        })}
        onChange={(date) => form.change({ planDateStart: getTimestampFromDate(date, timezoneId) })}
      />
      <RepeatField end={end} form={form} period={period} />
    </SectionGroup>
  );
}
