import { useIsOpen } from '@/components/helpers/useIsOpen';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { updating } from '@/store/updating';
import type { Edit } from '@/utils/changes';
import { getKeys } from '@/utils/keys';
import { toRefusal } from './refusal';
import { accountRequests } from './requests';
import type { AccountScope, IntegrationAccount, OnDone, VendorKey } from './types';

/** What a request sends of an account: the fields that the form shows, unless the vendor's account is written otherwise. */
type Write<Account> = (fields: Partial<Account>, account: Account) => object;

/** Send what a form holds, hand the account over as the service has it now, and close the form. */
export function useAccountChange<Account extends IntegrationAccount>(
  vendor: VendorKey,
  scope: AccountScope,
  onDone: OnDone<Account>,
) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const requests = accountRequests[vendor];
  const isOpen = useIsOpen();
  const finish = async (account: IntegrationAccount) => {
    onDone(account as Account, !isOpen.current);
    await close();
  };
  return {
    connect: async (fields: Record<string, unknown>) => {
      const connection = dispatch(requests.connect({ ...scope, ...fields }));
      const { account } = await connection.catch((error) => Promise.reject(toRefusal(error)));
      await finish(account);
    },
    update: async (edit: Edit<Account>, write: Write<Account> = (fields) => fields) => {
      const change = updating('account', requests.get, ({ account }: { account: IntegrationAccount }) => {
        const changed = account as Account;
        const fields = Object.fromEntries(getKeys(edit.after).map((key) => [key, changed[key]])) as Partial<Account>;
        return requests.update({ ...scope, ...write(fields, changed) });
      });
      await finish((await dispatch(change({ ...scope, edit }))).saved);
    },
  };
}
