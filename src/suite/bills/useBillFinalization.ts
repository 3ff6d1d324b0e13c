/*
 * Finalizes a bill in two steps, each starting with a fresh fetch whose totals must match those on
 * the screen. `ask` compares and opens the confirmation, which is handed `send`; `send` compares
 * again before its request goes out, since time passes while the question is open. Both share a
 * ref that tells whether the last request ended without an answer, so that a bill found finalized
 * afterwards counts as a success.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { alertError, alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { EXCEPTION_BILL_ALREADY_FINALIZED } from '@/store/error-types';
import { getErrorWithType, isAnswerLost } from '@/store/errors';
import { useAppDispatch } from '@/store/store';
import { getFinalizeQuestion } from './finalize-texts';
import { fetchBillFinalize, fetchBillItemsGet, refreshBillOwner } from './requests';
import { displayTotals } from './texts';
import type { Bill } from './types';

/** Sends a bill to its payer, or charges them, for what the administrator has seen and nothing else. */
export function useBillFinalization(bill: Bill, textSent: string) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const { id: billId } = bill;
  // A ref, as later runs of `ask` and `send` must read it and nothing on the screen depends on it.
  const isInDoubt = useRef(false);
  const tellSent = () => {
    dispatch(refreshBillOwner(bill));
    alertSuccess({ text: textSent });
  };

  /** Others may write the same bill, and purchases add to it. */
  const isAsShown = async () => {
    const { bill: latest } = await dispatch(fetchBillItemsGet({ billId }));
    if (latest.finalizeDate) {
      if (!isInDoubt.current) throw getErrorWithType(EXCEPTION_BILL_ALREADY_FINALIZED);
      tellSent();
      return false;
    }
    // Compared as the joined texts of `displayTotals`: a change that doesn't show in them doesn't
    // stop the sending.
    const [amount, shown] = [latest, bill].map((each) => displayTotals(intl, each).join(' '));
    if (amount === shown) return true;
    alertError({
      text: intl.formatMessage(
        { defaultMessage: 'The total is {amount} now. Check the bill, then try again.' },
        { amount },
      ),
      title: intl.formatMessage({ defaultMessage: 'Bill Has Changed' }),
    });
    return false;
  };

  const send = useAction(async () => {
    if (!(await isAsShown())) return;
    await dispatch(fetchBillFinalize({ billId })).catch(async (error) => {
      // Somebody may have sent it before, or only the answer got lost.
      const held = await dispatch(fetchBillItemsGet({ billId })).catch(() => undefined);
      // Kept for the next attempt, hence set before the throw. If the fetch above fails too,
      // `held` is undefined and the error goes on.
      isInDoubt.current = isAnswerLost(error);
      if (!isInDoubt.current || !held?.bill.finalizeDate) throw error;
    });
    tellSent();
  });
  const ask = useAction(async () => {
    if (await isAsShown()) confirm(getFinalizeQuestion(intl, bill), send.run);
  });
  return { ask: ask.run, isAsking: ask.isRunning, isSending: send.isRunning };
}
