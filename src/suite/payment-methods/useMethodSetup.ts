/*
 * Takes the person through the gateway's page to add or verify a payment method, then waits until
 * the method shows up in the saved lists. Both ways in share one action: open the window, get the
 * setup, show its page, handle the outcome. After success the lists are asked for repeatedly, and
 * a first method may be offered as the default. The lists themselves belong to useSavedMethods,
 * whose refresh and setAsDefault are used here.
 */
import { useIntl } from 'react-intl';
import { alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { openPaymentWindow, type PaymentOutcome } from '@/platform/payment-window';
import { getErrorWithType } from '@/store/errors';
import { getPaymentMethodSetupUrl } from '@/suite/payments/gateway';
import type { PaymentMethodLists } from '@/suite/payments/types';
import { useGatewayPage } from '@/suite/payments/useGatewayPage';
import { convertFromSecToMsec } from '@/utils/units';
import { fetchPaymentMethodCreate } from './requests';
import type { MethodsOwner, SavedMethods } from './useSavedMethods';

/** The gateway tells the person before it tells the service. */
const QUESTIONS_AFTER_SUCCESS = 5;
const QUESTION_INTERVAL_MSEC = convertFromSecToMsec(1);

const wait = (msec: number) => new Promise((resolve) => setTimeout(resolve, msec));

interface Setup {
  paymentMethodSetupId: string;
  setupUrl: string;
}

/** Adds a card or an account on the gateway's page, or verifies one there. Both are called within the tap. */
export function useMethodSetup<Scope>(
  { companyRef, organizationRef, setDefault }: MethodsOwner<Scope>,
  { lists, refresh, setAsDefault }: SavedMethods,
) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const show = useGatewayPage();
  // An id outside this list counts as newly added. Setups are left out on purpose of the
  // comparison, so a verified account counts as new once it becomes a method.
  const heldIds = lists.paymentMethods.map(({ id }) => id);

  /** Bills need a default: the first method that is added may become it. */
  const offerDefault = ({ paymentMethods }: PaymentMethodLists) => {
    const added = paymentMethods.find(({ id }) => !heldIds.includes(id));
    // With "a" held and "a" and "b" in the answer, "b" is offered, but not if either is already
    // the default or the owner can't set one.
    if (!added || !setDefault || paymentMethods.some(({ isDefault }) => isDefault)) return;
    const text = intl.formatMessage(
      {
        defaultMessage:
          'Would you like to set {paymentMethod} as a default payment method for quick and automatic payments?',
      },
      { paymentMethod: added.label ?? '' },
    );
    const title = intl.formatMessage({ defaultMessage: 'Set Payment Method as Default' });
    confirm({ text, title }, () => setAsDefault.run(added.id));
  };

  // Waits before each question, so five questions take at least five seconds. The count runs from
  // 5 down to 1 and then ends silently, and a failed refresh uses up one question like an answer
  // without the new method.
  const waitForNew = async (questions: number): Promise<void> => {
    await wait(QUESTION_INTERVAL_MSEC);
    // The method is saved: an error now would make people add it again.
    const next = await refresh().catch(() => undefined);
    const isThere = next?.paymentMethods.some(({ id }) => !heldIds.includes(id));
    if (next && isThere) offerDefault(next);
    else if (questions > 1) await waitForNew(questions - 1);
  };

  const finish = async ({ isDeclined, isPaid }: PaymentOutcome) => {
    // Throwing ends the run here, before any success message or refresh.
    if (isDeclined) throw getErrorWithType(undefined);
    if (isPaid) {
      const text = intl.formatMessage({ defaultMessage: 'Success. The payment method will appear momentarily.' });
      alertSuccess({ text });
      await waitForNew(QUESTIONS_AFTER_SUCCESS);
    } else {
      // The page was closed; it may have been at its end.
      await refresh().catch(() => undefined);
    }
  };
  // The same ending for an outcome that arrives through the callback given to show instead of its
  // result. It has its own running state, which isRunning below includes.
  const lateEnd = useAction(finish);

  const visit = useAction(async (getSetup: () => Promise<Setup>) => {
    // Must come before the first await: browsers may block a window that isn't opened directly
    // within the tap.
    const page = openPaymentWindow();
    // The window is already open by now, so a failed request has to close it; rethrowing lets the
    // action still end in failure.
    const { paymentMethodSetupId, setupUrl } = await getSetup().catch((error) => {
      page.close();
      throw error;
    });
    await finish(await show(page, getPaymentMethodSetupUrl(intl.locale, paymentMethodSetupId, setupUrl), lateEnd.run));
  });

  return {
    add: () => visit.run(() => fetchPaymentMethodCreate({ companyRef, organizationRef })),
    isRunning: visit.isRunning || lateEnd.isRunning,
    verify: (setupId: string) => {
      // A setup already has its URL, so nothing is created at the service. An id that is no longer
      // listed does nothing.
      const setup = lists.paymentMethodSetups.find(({ id }) => id === setupId);
      if (setup) void visit.run(async () => ({ paymentMethodSetupId: setupId, setupUrl: setup.setupUrl }));
    },
  };
}
