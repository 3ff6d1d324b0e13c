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
    update: (fields: Record<string, unknown>) => send('update', fields),
  };
}
