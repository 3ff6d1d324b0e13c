import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import { accountRequests } from './requests';
import type { AccountScope, IntegrationAccount, VendorKey } from './types';

/** Saves what a form has changed, hands the account over as the service has it now, and closes the form. */
export function useAccountUpdate<Account extends IntegrationAccount>(
  vendor: VendorKey,
  scope: AccountScope,
  onDone: (account: Account) => void,
) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  return async (fields: Record<string, unknown>) => {
    const answer = await dispatch(accountRequests[vendor].update({ ...scope, ...fields }));
    onDone(answer.account as Account);
    await close();
  };
}
