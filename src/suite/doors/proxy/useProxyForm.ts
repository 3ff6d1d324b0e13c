import { useForm } from '@/components/helpers/useForm';
import { useRequest } from '@/store/useRequest';
import { getPicked, type PickList } from '@/suite/integrations/picks';
import { fetchProxyGroupsGet, fetchProxyOrganizationsGet, fetchProxySitesGet } from './requests';
import type { ProxyAccount } from './types';

/** The account's choices, each among what the choice above it has. */
export function useProxyForm(account: ProxyAccount, organizationId: string) {
  const stored = { groupId: account.groupId ?? null, orgId: account.orgId ?? null, siteId: account.siteId ?? null };
  const form = useForm({ initial: { ...stored, isEnabled: account.isEnabled === true }, record: account });
  const { isEnabled } = form.values;

  const orgs = useRequest(fetchProxyOrganizationsGet, isEnabled ? { organizationId } : undefined);
  const orgId = getPicked(form.values.orgId, orgs);
  const sites = useRequest(fetchProxySitesGet, isEnabled && orgId ? { orgId, organizationId } : undefined);
  const siteId = orgId && getPicked(form.values.siteId, sites);
  const groups = useRequest(
    fetchProxyGroupsGet,
    isEnabled && orgId && siteId ? { orgId, organizationId, siteId } : undefined,
  );
  const groupId = siteId && getPicked(form.values.groupId, groups);

  // A choice that can't be checked stands only while what it belongs to is the stored one.
  const isUnknown = ({ answer, error }: PickList, isAsStored: boolean) => !answer && Boolean(error) && !isAsStored;
  const isOrgAsStored = orgId === stored.orgId;
  const isSiteAsStored = isOrgAsStored && siteId === stored.siteId;
  const isHeld =
    [orgs, sites, groups].some(({ isLoading }) => isLoading) ||
    isUnknown(sites, isOrgAsStored) ||
    isUnknown(groups, isSiteAsStored);

  return {
    canSave: form.canSubmit && !isHeld,
    form,
    lists: { groups, orgs, sites },
    picked: { groupId, orgId, siteId },
    // Nothing of one organization is in another; back at the stored one, everything is as it was.
    pickOrg: (id: string | null) =>
      form.change(id === stored.orgId ? stored : { groupId: null, orgId: id, siteId: null }),
    pickSite: (id: string | null) =>
      form.change({ groupId: isOrgAsStored && id === stored.siteId ? stored.groupId : null, siteId: id }),
  };
}
