/*
 * Renders the row that chooses how often a plan repeats, bound to `planRepeat` of the form it is
 * given. The parent works out `end` and passes it in, so this row neither calculates nor checks
 * the date.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { PLAN_REPEAT_TYPES } from '@/suite/plans/rules';
import { getPlanRepeatTypeTranslated } from '@/suite/plans/texts';
import type { PlanPeriod, PlanRepeat } from '@/suite/plans/types';
import type { Assignment } from './useAssignmentForm';

interface Props extends Pick<Assignment, 'form'> {
  /** When the plan ends by that; Android says it under the row, others under the group. */
  end: string;
  /**
   * Changes the labels only; the value put into the form is the repeat type, whatever the period.
   */
  period: PlanPeriod;
}

export function RepeatField({ end, form, period }: Props) {
  const intl = useIntl();
  return (
    <ListItemSelect<PlanRepeat>
      {...form.select('planRepeat')}
      iconLeftNameAndroid="repeat"
      items={PLAN_REPEAT_TYPES.map((value) => ({
        key: value,
        label: getPlanRepeatTypeTranslated(intl, period, value),
        value,
      }))}
      label={intl.formatMessage({
        id: 'suite-modal-organization-community-user-plan-assign-repeat',
        defaultMessage: 'Repeat',
      })}
      textHelperAndroid={Platform.OS === 'android' && end}
    />
  );
}
