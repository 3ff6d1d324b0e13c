import { useState } from 'react';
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
  const request = useRequest(requests.get, isAsked ? scope : undefined);
  const [latest, setLatest] = useState<Account | null>();
  const disconnection = useAction(async () => {
    await dispatch(requests.disconnect(scope));
    setLatest(null);
  });
  const fetched = request.answer?.account as Account | undefined;
  return {
    account: latest === undefined ? fetched : (latest ?? undefined),
    /** Changes what is known of the account, as it is by then. */
    change: (getChanges: (account: Account) => Partial<Account>) =>
      setLatest((held) => {
        const account = held === undefined ? fetched : held;
        return account && { ...account, ...getChanges(account) };
      }),
    disconnection,
    isLinked,
    /** Takes the account as a form has left it. */
    keep: (account: Account) => setLatest(account),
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
