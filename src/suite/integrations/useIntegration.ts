import { useRef, useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import { useAppDispatch } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { accountRequests } from './requests';
import type { AccountScope, IntegrationAccount, IntegrationConnectionStatus, VendorKey } from './types';
import { type LocationVendor, locationVendors, type Vendor } from './vendors';

interface Options {
  key: VendorKey;
  scope: AccountScope;
  status: IntegrationConnectionStatus | undefined;
  vendor: Vendor;
}

const isLinkedBy = (status: IntegrationConnectionStatus | undefined) =>
  status === 'INTEGRATION_CONNECTION_STATUS_CONNECTED' || status === 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE';

/**
 * The account that a location, or the network, has with a vendor. The store holds how it is doing, which other features
 * go by; the rest of it stays on the page.
 */
export function useIntegration<Account extends IntegrationAccount>({ key, scope, status, vendor }: Options) {
  const dispatch = useAppDispatch();
  const requests = accountRequests[key];
  const isLinked = isLinkedBy(status);
  // Also once it turns out that somebody else has connected it.
  const isAsked = isLinked || vendor.isAlwaysAsked === true;
  // What was done here holds until the service has answered anew: somebody else may have connected another account.
  const step = useRef(0);
  const [latest, setLatest] = useState<{ account?: Account; step: number }>();
  const set = (account?: Account) => setLatest({ account, step: ++step.current });
  const request = useRequest(
    async (asked: AccountScope) => {
      const answer = await dispatch(requests.get(asked));
      return { account: answer.account as Account | undefined, step: ++step.current };
    },
    isAsked ? scope : undefined,
  );
  const getNewest = (held: typeof latest) => ((held?.step ?? 0) > (request.answer?.step ?? 0) ? held : request.answer);
  const newest = getNewest(latest);
  const disconnection = useAction(async () => {
    await dispatch(requests.disconnect(scope));
    set();
  });
  return {
    account: newest?.account,
    /** Changes what is known of the account, as it is by then. */
    change: (getChanges: (account: Account) => Partial<Account>) =>
      setLatest((held) => {
        const { account } = getNewest(held) ?? {};
        return { account: account && { ...account, ...getChanges(account) }, step: ++step.current };
      }),
    disconnection,
    isLinked,
    isLoading: request.isLoading || request.isRefreshing || (latest === newest && !latest?.account && !request.error),
    /** Takes the account as a form has left it. */
    keep: (account: Account) => set(account),
    request,
    scope,
    status,
    vendor,
  };
}

export type Integration<Account extends IntegrationAccount> = ReturnType<typeof useIntegration<Account>>;

/** That of a location, for its administrators. */
export function useLocationIntegration<Account extends IntegrationAccount>(
  key: LocationVendor,
  organizationId: string,
) {
  const organization = useOrganization(organizationId);
  const vendor = locationVendors[key];
  return useIntegration<Account>({
    key,
    scope: { organizationId },
    status: organization[vendor.statusField],
    vendor,
  });
}
