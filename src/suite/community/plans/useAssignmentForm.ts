import { useForm } from '@/components/helpers/useForm';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';
import { fetchPlansGet } from '@/suite/plans/requests';
import { getPlansByOrganizationId } from '@/suite/plans/selectors';
import { useKisiGroups } from '@/suite/plans/TermsFields';
import { getTermsValues, termsRules } from '@/suite/plans/terms';
import type { AssignmentValues, PlanOwner } from './values';

/** A plan that somebody gets or has: its values, and what they can be chosen from. */
export function useAssignmentForm(organization: Organization, initial: AssignmentValues, owner?: PlanOwner) {
  const form = useForm({ initial, record: owner, rules: termsRules });
  const plans = useAppSelector((state) => getPlansByOrganizationId(state, organization.id));
  const plansRequest = useRequest(fetchPlansGet, { organizationId: organization.id });
  const template = plans.find(({ id }) => id === form.values.planRef);
  return {
    doors: {
      groups: useKisiGroups(organization),
      /** Those of a template that is chosen here. */
      own: form.values.planRef === initial.planRef ? undefined : template?.kisiGroupRef,
    },
    form,
    /** A template brings its terms along; a plan of one's own goes on from what stands there. */
    pick: (planRef: string | null) => {
      const template = plans.find(({ id }) => id === planRef);
      form.change({ planRef, ...(template && getTermsValues(template)) });
    },
    plans,
    plansRequest,
    template,
  };
}

export type Assignment = ReturnType<typeof useAssignmentForm>;
