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

/** Gives somebody a plan, unless another administrator was faster: theirs would be replaced. Answers whether it's there. */
export function useAssigning({ fetchOwner, onAssign }: Assigning) {
  const intl = useIntl();
  const isInDoubt = useRef(false);
  return async (plan: PlanAssignment): Promise<boolean> => {
    const latest = await fetchOwner();
    const isDone = hasPlan(latest, plan);
    if (isPlanAssigned(latest) && !isDone) {
      alertError({
        text: intl.formatMessage(
          { defaultMessage: '{planTitle} has been assigned in the meantime.' },
          { planTitle: getPlanTitle(intl, latest.planTitle) },
        ),
        title: intl.formatMessage({ defaultMessage: 'Plan Has Changed' }),
      });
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
