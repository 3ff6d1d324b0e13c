import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import { accountRequests } from './requests';
import type { AccountScope, IntegrationAccount, VendorKey } from './types';

/** Send what a form holds, hand the account over as the service has it now, and close the form. */
export function useAccountChange<Account extends IntegrationAccount>(
  vendor: VendorKey,
  scope: AccountScope,
  onDone: (account: Account) => void,
) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const send = async (operation: 'connect' | 'update', fields: Record<string, unknown>) => {
    const { account } = await dispatch(accountRequests[vendor][operation]({ ...scope, ...fields }));
    onDone(account as Account);
    await close();
  };
  return {
    connect: (fields: Record<string, unknown>) => send('connect', fields),
    /** The account as it is by now, for forms that save it whole: somebody else may have changed it meanwhile. */
    getLatest: async () => (await dispatch(accountRequests[vendor].get(scope))).account as Account,
    update: (fields: Record<string, unknown>) => send('update', fields),
  };
}
