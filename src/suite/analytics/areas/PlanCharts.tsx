/*
 * Shows plans as pies: by assignment, by who holds one, by period and by template. A pie appears
 * only when its figures are in the answer, so the grid may hold fewer than five. Who has no plan
 * isn't sent by the service but worked out from the total.
 */
import { type IntlShape, useIntl } from 'react-intl';
import { getPlanPeriodTranslated } from '@/suite/plans/texts';
import { ChartGrid } from '../charts/ChartGrid';
import { PieChart } from '../charts/PieChart';
import type { Slice } from '../charts/ring';
import type { AreaFigures } from '../types';
import type { ChartsProps } from './AreaPage';
import { getRankedSlices, getSlices } from './series-names';

/** Who has a plan, and who hasn't. */
const getHolders = (intl: IntlShape, { plans = 0, total = 0 }: { plans?: number; total?: number }): Slice[] => [
  { name: intl.formatMessage({ defaultMessage: 'Active Plan' }), value: plans },
  { name: intl.formatMessage({ defaultMessage: 'No Plan' }), value: total - plans },
];

type Templates = NonNullable<AreaFigures['plans']['plansByTemplate']>;

/** The largest first; plans that were made for one member or company count together, and the rest comes last. */
function getTemplateSlices(intl: IntlShape, { custom = 0, other, plans }: Templates): Slice[] {
  // Custom plans have no template of their own, so they get a title here to be ranked like one.
  const customPlans = { title: intl.formatMessage({ defaultMessage: 'Custom' }), value: custom };
  // Left out at 0, so no empty slice appears. The spread makes a new array, which keeps the sort
  // below from reordering the answer itself.
  const ranked = [...(custom > 0 ? [customPlans] : []), ...(plans ?? [])];
  // With 4 custom plans and templates of 2 and 7, the order is 7, Custom 4, 2. The rest is passed
  // apart from the sort, so its size doesn't move it forward.
  return getRankedSlices(
    intl,
    ranked.sort((first, second) => second.value - first.value),
    other,
  );
}

export function PlanCharts({ figures }: ChartsProps<'plans'>) {
  const intl = useIntl();
  const { company, membership, plansActive, plansByPeriod, plansByTemplate } = figures;
  // For 10 members of whom 3 have a plan, the holders' pie gets 3 and 10 - 3 = 7; an empty object
  // gives 0 and 0. The total therefore has to include those with a plan.
  return (
    <ChartGrid>
      {plansActive && (
        <PieChart
          label={intl.formatMessage({ defaultMessage: 'Active Plans by Assignment' })}
          slices={getSlices(intl, plansActive, ['members', 'companies'])}
        />
      )}
      {membership && (
        <PieChart
          label={intl.formatMessage({ defaultMessage: 'Members by Plan' })}
          slices={getHolders(intl, membership)}
        />
      )}
      {company && (
        <PieChart
          label={intl.formatMessage({ defaultMessage: 'Companies by Plan' })}
          slices={getHolders(intl, company)}
        />
      )}
      {plansByPeriod && (
        <PieChart
          label={intl.formatMessage({ defaultMessage: 'Active Plans by Period' })}
          slices={plansByPeriod.map(({ period, value }) => ({ name: getPlanPeriodTranslated(intl, period), value }))}
        />
      )}
      {plansByTemplate && (
        <PieChart
          label={intl.formatMessage({ defaultMessage: 'Active Plans by Template' })}
          slices={getTemplateSlices(intl, plansByTemplate)}
        />
      )}
    </ChartGrid>
  );
}
