/*
 * Sends the same requests as leo and as nora, and expects the permission error for leo and no
 * error for nora. The first table takes records of a location through creation, change and
 * deletion; the second covers what belongs to a person or a company. Each case builds its own
 * service, and leo goes first, because nora's request may remove the record.
 */
import { createSend } from './fetch';
import { createService } from './index';

const organizationRef = 'old-brewery';

test.each([
  ['benefit', '/benefits/v1.0/climbing', {}],
  ['creditOption', '/credit_options/v1.0/old-brewery-10', {}],
  ['altCurrency', '/currencies/v1.0', { currencyCode: 'USD', exchangeRate: 1.1 }],
  ['desk', '/desks/v1.0/hall-table', { seats: [] }],
  ['event', '/events/v1.0/pricing-talk', {}],
  ['guide', '/guides/v1.0', { media: [] }],
  ['organization', '/organizations/v1.3/old-brewery', {}],
  ['plan', '/plans/v1.0/old-brewery-night-owl', {}],
  ['room', '/rooms/v1.0/linden-room', {}],
  ['service', '/services/v1.0/lunch-box', { options: [] }],
  ['serviceCategory', '/service_categories/v1.0/food', {}],
])('only administrators make, change and delete a location’s records: %s', async (what, path, draft) => {
  const service = createService();
  const [leo, nora] = [createSend(service, 'leo'), createSend(service, 'nora')];
  const record = { ...draft, organizationRef, title: 'New' };
  // '/rooms/v1.0/linden-room' gives 'rooms', 'v1.0' and 'linden-room'; '/currencies/v1.0' has no
  // fourth part, so known is undefined there.
  const [, area, version, known] = path.split('/');
  // An empty id addresses the whole list, as a POST needs. Leaving the id out, or passing
  // undefined, falls back to known.
  const change = async (send: typeof leo, method: string, id = known) =>
    (await send(method, `/${area}/${version}${id ? `/${id}` : ''}`, { [what]: record })).error?.type;
  const refused = 'EXCEPTION_USER_HAS_NO_PERMISSION';

  if (what !== 'organization') {
    expect(await change(leo, 'POST', '')).toBe(refused);
    expect(await change(nora, 'POST', '')).toBeUndefined();
  }
  // Where the path names no record, nora makes one and its new id is used.
  const id = known ?? (await nora('POST', path, { [what]: record }))[what].id;
  // DELETE comes last, since the change before it needs the record.
  for (const method of [what === 'organization' ? 'POST' : 'PUT', 'DELETE']) {
    expect(await change(leo, method, id)).toBe(refused);
    expect(await change(nora, method, id)).toBeUndefined();
  }
});

test.each([
  ['the booking of a desk', 'DELETE', '/desk_bookings/v1.0/sample-desk-booking-1'],
  ['the booking of a room', 'DELETE', '/room_bookings/v1.0/sample-booking-1'],
  ['a ticket', 'DELETE', '/event_users/v1.0/amir-at-pricing-talk'],
  ['a card', 'DELETE', '/settings/v1.0/payment_methods/visa-of-nora'],
  ['a company’s card', 'DELETE', '/companies/v1.1/kiln-studio/payment_methods/amex-of-kiln-studio'],
  ['a visit', 'DELETE', '/visits/v1.0/sample-visit-1'],
  ['the request of a visitor', 'POST', '/visit_requests/v1.0/request-of-hugo/reject'],
  ['a comment on a problem', 'DELETE', '/tickets/v1.0/comment/ticket-128-entry-5'],
])('%s is left alone by other members', async (_, method, path) => {
  const service = createService();
  expect((await createSend(service, 'leo')(method, path)).error.type).toBe('EXCEPTION_USER_HAS_NO_PERMISSION');
  expect(await createSend(service, 'nora')(method, path)).not.toHaveProperty('error');
});
