/*
 * Serves and changes the settings of the one network in data, and pages through product news. The
 * networkId in the paths is not read. Changes are merged into the shared data.network object, so
 * the next request sees them.
 */
import type { Network } from '@/suite/organizations/types';
import { findById, getPage } from '../lists';
import { isDomainReady } from '../organizations/settings';
import { allow, hasEditPermission, isNetworkEditor } from '../rights';
import { openRoute, route } from '../router';

/**
 * With the six sample updates this makes two pages, of four and two.
 */
const PAGE_SIZE = 4;

/** An uploaded icon is named by its key. */
const withIcon = (network: Network): Network => ({
  ...network,
  iconOriginalUrl: network.iconOriginalUrl ?? (network.iconOriginalKey && `/storage/${network.iconOriginalKey}`),
});

/** A messenger that has been switched on once stays known. */
const withMessengers = (network: Network): Network => ({
  ...network,
  ...((network.intercomEnabled || network.intercomAppId) && {
    intercomConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  }),
  ...((network.zendeskEnabled || network.zendeskKey) && {
    zendeskConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  }),
});

export const productRoutes = [
  openRoute('GET', '/networks/v1.0/:networkId', ({ data }) => ({ network: data.network })),
  route('PUT', '/networks/v1.0/:networkId', ({ body, data, user }) => {
    allow(isNetworkEditor(data, user));
    // The body is completed with icon address and messenger status before the merge. A field that
    // neither the body nor these helpers set keeps its value.
    return { network: Object.assign(data.network, withMessengers(withIcon(body<{ network: Network }>().network))) };
  }),
  route('DELETE', '/networks/v1.1/:networkId', ({ data, user }) => {
    allow(hasEditPermission(data, user));
    // Deleting only sets a date: the network stays in data and is still served.
    return { network: Object.assign(data.network, { deleteDate: new Date().toISOString() }) };
  }),
  // Only the build's own domain leads here.
  route('GET', '/networks/v1.0/:networkId/custom_domain', ({ data }) => ({
    isConfigured: isDomainReady(data.network),
  })),
  route('GET', '/networks/v1.0/:networkId/admins', ({ data }) => {
    const admins = data.memberships.filter(({ roleType }) => roleType === 'ADMIN_ROLE_TYPE');
    // Somebody may be an admin in several locations. The set holds them once, and filtering the
    // users lists each of them once.
    const userRefs = new Set(admins.map(({ userRef }) => userRef));
    return { users: data.users.filter(({ id }) => userRefs.has(id)) };
  }),
  route('GET', '/networks/v1.0/:networkId/oauth_client', ({ data, user }) => {
    allow(isNetworkEditor(data, user));
    return { oauthClient: { id: `${data.network.subdomain}-programs`, secret: 'sk_sample_4f1b9c27d5e08a63' } };
  }),
  route('GET', '/product_updates/v1.0', ({ data, query }) => {
    const { items, searchQueryNext } = getPage(data.productUpdates, query, PAGE_SIZE);
    return { productUpdates: items, searchQueryNext };
  }),
  route('GET', '/product_updates/v1.0/:productUpdateId/translation', ({ data, params, query }) => {
    const { description } = findById(data.productUpdates, params.productUpdateId);
    // Nothing is translated: the requested locale is put before the original text, so a request
    // for de gets [de] and the description as it is.
    return { text: `[${query.get('locale')}] ${description}` };
  }),
];
