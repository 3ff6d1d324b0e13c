import { useIntl } from 'react-intl';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getPlanTitle } from '@/suite/plans/texts';
import type { Plan } from '@/suite/plans/types';
import type { Assignment } from './useAssignmentForm';

interface Props extends Pick<Assignment, 'form' | 'pick' | 'plansRequest'> {
  /** Those that can be chosen. */
  plans: readonly Plan[];
}

/** Which template the plan is made from, or its name when it is made for this owner alone. */
export function PlanChoice({ form, pick, plans, plansRequest }: Props) {
  const intl = useIntl();
  const { planRef, planTitle } = form.values;
  const name = intl.formatMessage({ id: 'plan-name', defaultMessage: 'Name' });
  const templates = plans.map(({ id, title }) => ({ key: id, label: title, value: id }));
  const isGone = planRef !== null && templates.every(({ value }) => value !== planRef);
  const items = [
    ...templates,
    // Its template may be deleted, or not be known yet.
    ...(isGone ? [{ key: planRef, label: getPlanTitle(intl, planTitle), value: planRef }] : []),
    { key: 'custom', label: intl.formatMessage({ defaultMessage: 'Custom' }), value: null },
  ];
  return (
    <SectionGroup>
      <ListItemSelect<string | null>
        isBorderBottom={planRef === null}
        isDisabled={form.isBusy}
        items={items}
        label={intl.formatMessage({ defaultMessage: 'Plan' })}
        onChange={pick}
        request={plansRequest}
        selected={planRef}
      />
      {planRef === null && <ListItemInputText {...form.input('planTitle')} label={name} placeholder={name} />}
    </SectionGroup>
  );
}
