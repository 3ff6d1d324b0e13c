/*
 * Edits a location's Proxy account step by step: the switch first, then organization, site and
 * group, where a list shows only once something is picked in the one above it. `useProxyForm`
 * keeps the values, fetches the lists and says whether saving is allowed, and the component draws
 * them. On save, the stored account and the current picks both go through `getFields` to `update`.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { ListItemPick } from '@/suite/integrations/ListItemPick';
import type { UpdateProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import type { ProxyAccount } from './types';
import { useProxyForm } from './useProxyForm';

/**
 * Gives the stored account and the form one way to say "nothing", so that `before` and `after`
 * match where nothing has changed. A stored `orgId: null` and an empty pick both become undefined,
 * and a missing `isEnabled` becomes false.
 */
const getFields = ({
  groupId,
  isEnabled,
  orgId,
  siteId,
}: Pick<ProxyAccount, 'groupId' | 'isEnabled' | 'orgId' | 'siteId'>) => ({
  groupId: groupId || undefined,
  isEnabled: isEnabled === true,
  orgId: orgId || undefined,
  siteId: siteId || undefined,
});

export default function ModalSettingsIntegrationProxyUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<ProxyAccount>) {
  const intl = useIntl();
  const { update } = useAccountChange('proxy', { organizationId }, onDone);
  const { canSave, form, lists, picked, pickOrg, pickSite } = useProxyForm(account, organizationId);
  const { isEnabled } = form.values;
  // The ids come from `picked`, not from `form.values`: with no organization picked, `picked` has
  // no site and no group either, whatever the form still holds.
  const save = () =>
    form.submit((_, edit) =>
      update({ ...edit, after: getFields({ ...picked, isEnabled }), before: getFields(account) }, (fields) => ({
        account: fields,
      })),
    );
  // Organization and site use `pickOrg` and `pickSite` because a change there also resets what is
  // below; nothing hangs on the group, so it is a plain `form.select`. The stored site and group
  // names are handed over only while an id is picked.
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_INTEGRATION_PROXY_UPDATE_SAVE', save, canSave)]} />
      <ModalBodyScrollView>
        <SectionGroupSwitch {...form.toggle('isEnabled')} isPaddingLeftAndroid label="Proxy" />
        {isEnabled && (
          <SectionGroup footer={intl.formatMessage({ defaultMessage: 'Required to identify your organization.' })}>
            <ListItemPick
              label="Organization"
              list={lists.orgs}
              name={account.orgName}
              onChange={pickOrg}
              selected={picked.orgId}
            />
          </SectionGroup>
        )}
        {isEnabled && picked.orgId && (
          <SectionGroup footer={intl.formatMessage({ defaultMessage: 'Required to identify your site.' })}>
            <ListItemPick
              label="Site"
              list={lists.sites}
              name={picked.siteId && account.siteName}
              onChange={pickSite}
              selected={picked.siteId}
            />
          </SectionGroup>
        )}
        {isEnabled && picked.siteId && (
          <SectionGroup
            footer={intl.formatMessage({ defaultMessage: 'Select the group where to sync members.' })}
            header={intl.formatMessage({ defaultMessage: 'Sync' })}
          >
            <ListItemPick
              {...form.select('groupId')}
              label="Group"
              list={lists.groups}
              name={picked.groupId && account.groupName}
              selected={picked.groupId}
            />
          </SectionGroup>
        )}
      </ModalBodyScrollView>
    </>
  );
}
