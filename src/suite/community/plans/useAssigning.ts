import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { alertError } from '@/components/feedback/alerts';
import { isAnswerLost } from '@/store/errors';
import { hasPlan, isPlanAssigned } from '@/suite/plans/rules';
import { getPlanTitle } from '@/suite/plans/texts';
import type { PlanAssignment } from '@/suite/plans/types';
import type { PlanOwner } from './values';

export interface Assigning {
  /** As the service has it now. */
  fetchOwner: () => Promise<PlanOwner>;
  onAssign: (plan: PlanAssignment) => Promise<unknown>;
}

function useReplacedAlert() {
  const intl = useIntl();
  return ({ planTitle }: PlanOwner) =>
    alertError({
      text: intl.formatMessage(
        { defaultMessage: '{planTitle} has been assigned in the meantime.' },
        { planTitle: getPlanTitle(intl, planTitle) },
      ),
      title: intl.formatMessage({ defaultMessage: 'Plan Has Changed' }),
    });
}

const getStart = ({ planDateStart }: PlanOwner) => new Date(planDateStart ?? 0).getTime();

/**
 * Whether a form's plan is still the one that its owner has: what another administrator has given them meanwhile mustn't
 * be changed or ended in its place. `planRef` is the template that the form is about to choose.
 */
export function usePlanCheck({ fetchOwner, owner }: Pick<Assigning, 'fetchOwner'> & { owner: PlanOwner }) {
  const alertReplaced = useReplacedAlert();
  // A try whose answer got lost may have chosen one.
  const ownRefs = useRef(new Set([owner.planRef ?? null]));
  return async (planRef = owner.planRef): Promise<boolean> => {
    const latest = await fetchOwner();
    ownRefs.current.add(planRef ?? null);
    const isOwn = ownRefs.current.has(latest.planRef ?? null) && getStart(latest) === getStart(owner);
    if (!isPlanAssigned(latest) || isOwn) return true;
    alertReplaced(latest);
    return false;
  };
}

/** Gives somebody a plan, unless another administrator was faster: theirs would be replaced. Answers whether it's there. */
export function useAssigning({ fetchOwner, onAssign }: Assigning) {
  const alertReplaced = useReplacedAlert();
  const isInDoubt = useRef(false);
  return async (plan: PlanAssignment): Promise<boolean> => {
    const latest = await fetchOwner();
    const isDone = hasPlan(latest, plan);
    if (isPlanAssigned(latest) && !isDone) {
      alertReplaced(latest);
      return false;
    }
    // A try whose answer got lost has yet to learn that it was the one.
    if (isDone && !isInDoubt.current) return true;
    await onAssign(plan).catch((error) => {
      isInDoubt.current = isAnswerLost(error);
      throw error;
    });
    return true;
  };
}
