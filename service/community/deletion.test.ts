/*
 * Checks what is left after something is deleted, by sending requests to a service the way its
 * users would. Bills must keep their names, home must still load, other locations must keep their
 * data, and membership ids must not come back. Each case creates its own service, so one deletion
 * can't affect the next.
 */
import { createFetch, createSend } from '../fetch';
import { createService } from '../index';

// Bill ids are made of the payer's id and the number of months ago: "6-1" is last month's bill of
// membership 6.
test.each([
  ['a member', '/memberships/v1.2/6', '6-1', 'Jonas Weber'],
  ['a company', '/companies/v1.0/kiln-studio', 'kiln-studio-1', 'Kiln Studio'],
  [
    'a company with its members',
    '/companies/v1.0/northlight-studio?isDeleteMembers',
    'northlight-studio-1',
    'Northlight Studio',
  ],
])(
  '%s that owes a bill can be deleted: everybody keeps their home, and the bill its name',
  async (_, path, billId, name) => {
    const service = createService();
    const [leo, nora] = [createSend(service, 'leo'), createSend(service, 'nora')];
    expect(await nora('DELETE', path)).toEqual({});
    expect(await leo('GET', '/widget/v1.0/items')).toHaveProperty('items');
    expect(await nora('GET', '/widget/v1.0/items')).toHaveProperty('items');
    // The PDF is read as raw text, so this takes the plain fetch.
    const pdf = await createFetch(service, { userRef: 'nora' })(`/bills/v1.0/${billId}/pdf`);
    // PDF writes literal strings in parentheses, so this looks for the name as a whole string.
    expect(await pdf.text()).toContain(`(${name})`);
  },
);

test('a location takes along whatever belongs to it, and nothing of the others', async () => {
  const service = createService();
  const leo = createSend(service, 'leo');
  await createSend(service, 'nora')('DELETE', '/organizations/v1.3/old-brewery');
  // An empty list here matches only an empty list, while other keys of the answer are ignored.
  expect(await leo('GET', '/widget/v1.0/items')).toMatchObject({ bills: [], deskBookings: [], roomBookings: [] });
  expect((await leo('GET', '/organizations/v1.0/harbour-loft/rooms')).rooms).toHaveLength(1);
});

test('a new member isn’t taken for one who has left', async () => {
  const service = createService();
  const nora = createSend(service, 'nora');
  const { membership } = await nora('POST', '/memberships/v1.3', {
    membership: { organizationRef: 'old-brewery', roleType: 'MEMBER_ROLE_TYPE' },
    user: { email: 'first@fernhill.example' },
  });
  // The newest membership has the highest id. If 10 is the one removed, counting just the
  // remaining ones would give out 10 again.
  await nora('DELETE', `/memberships/v1.2/${membership.id}`);
  const later = await nora('POST', '/memberships/v1.3', {
    membership: { organizationRef: 'old-brewery', roleType: 'MEMBER_ROLE_TYPE' },
    user: { email: 'second@fernhill.example' },
  });
  expect(later.membership.id).not.toBe(membership.id);
});
