import { createStore } from '../../store/store';
import { createOrganization } from '../../test/createOrganization';
import { fetchOrganizationSupportManagersUpdate } from '../support/requests';
import { fetchOrganizationGet, fetchOrganizationUpdate } from './requests';

const saved = createOrganization({ id: 'A', title: 'Old' });

/** Answers reads with the location as the service has it, and changes with what was sent. */
function serve() {
  const sent: unknown[] = [];
  globalThis.fetch = jest.fn(async (_url: string, init: RequestInit) => {
    if (init.method === 'PUT') return new Response(null, { status: 204 });
    if (init.method !== 'POST') {
      return Response.json({ memberships: [], organization: { ...saved, wifiPassword: 'secret' } });
    }
    const body = JSON.parse(String(init.body));
    sent.push(body);
    return Response.json(body);
  }) as unknown as typeof fetch;
  return sent;
}

test.each([
  ['that was restored without it', undefined, 'secret'],
  ['whose password was emptied', '', ''],
  ['whose password was changed', 'new', 'new'],
])('saving a location %s never loses its Wi-Fi password', async (_name, wifiPassword, expected) => {
  const sent = serve();
  await createStore().dispatch(
    fetchOrganizationUpdate({ organization: { ...saved, title: 'New', wifiPassword }, organizationId: 'A' }),
  );
  expect(sent).toEqual([{ organization: { ...saved, title: 'New', wifiPassword: expected } }]);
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
