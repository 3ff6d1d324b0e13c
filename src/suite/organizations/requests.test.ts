/*
 * Runs the requests for locations through a real store, with a global `fetch` that answers from
 * one location held in memory. Each test calls `serve` before it dispatches anything, which
 * replaces `fetch` and starts again from `saved`. The tests then look at what the service kept,
 * what the store holds, or how the request settled.
 */
import { createStore } from '@/store/store';
import { fetchOrganizationSupportManagersUpdate } from '@/suite/support/requests';
import { createOrganization } from '@/test/createOrganization';
import { fetchOrganizationGet, fetchOrganizationRefresh, fetchOrganizationUpdate } from './requests';
import type { Organization } from './types';

const saved = createOrganization({ id: 'A', title: 'Old', wifiPassword: 'secret' });

/** A service that keeps what was sent to it last. */
function serve() {
  let organization = saved;
  globalThis.fetch = jest.fn(async (_url: string, init: RequestInit) => {
    // A 204 response must have a null body; the `Response` constructor throws for any other.
    if (init.method === 'PUT') return new Response(null, { status: 204 });
    // The record that was sent replaces the kept one whole, so a save built on an old record would
    // visibly lose the fields that changed since.
    if (init.method === 'POST') organization = JSON.parse(String(init.body)).organization;
    return Response.json({ memberships: [], organization });
  }) as unknown as typeof fetch;
  return {
    change: (changes: Partial<Organization>) => {
      organization = { ...organization, ...changes };
    },
    getOrganization: () => organization,
  };
}

test('changes that are saved at the same time undo neither each other nor those of others', async () => {
  const service = serve();
  const store = createStore();
  await store.dispatch(fetchOrganizationGet({ organizationId: 'A' }));
  // Changed at the service alone: the store still has the old address, and a save made from the
  // store's record would send it back.
  service.change({ address: 'Elsewhere' });
  await Promise.all([
    store.dispatch(fetchOrganizationUpdate({ edit: { after: { title: 'New' }, before: {} }, organizationId: 'A' })),
    store.dispatch(
      fetchOrganizationUpdate({ edit: { after: { eventsEnabled: true }, before: {} }, organizationId: 'A' }),
    ),
    store.dispatch(fetchOrganizationRefresh({ organizationId: 'A' })),
  ]);
  const expected = { ...saved, address: 'Elsewhere', eventsEnabled: true, title: 'New' };
  expect(service.getOrganization()).toEqual(expected);
  expect(store.getState().organizationsReducers.organizations).toEqual([expected]);
});

test('a location of another network counts as missing', async () => {
  serve();
  const store = createStore();
  await expect(store.dispatch(fetchOrganizationGet({ networkRef: 'M', organizationId: 'A' }))).rejects.toMatchObject({
    type: 'EXCEPTION_ORGANIZATION_NOT_FOUND',
  });
  expect(store.getState().organizationsReducers.organizations).toEqual([]);
});

test('support managers are saved although the service answers nothing', async () => {
  serve();
  await expect(
    createStore().dispatch(fetchOrganizationSupportManagersUpdate({ memberships: [], organizationId: 'A' })),
  ).resolves.toEqual({ membershipsWithSupportManagerPermission: [] });
});
