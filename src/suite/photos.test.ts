/*
 * Sends two photo updates for the same record through the real requests and a service running in
 * the test, and reads what was sent. Both forms were opened while there was no photo, so the
 * second knows nothing of the first one's.
 */
import { createStore, type Thunk } from '@/store/store';
import whiteLabel from '../../config/white-label.json';
import { createService } from '../../service';
import { createFetch } from '../../service/fetch';
import { fetchDeskUpdate } from './desks/requests';
import { fetchEventUpdate } from './events/requests';
import { fetchNetworkUpdate } from './organizations/requests';
import { fetchRoomUpdate } from './rooms/requests';

const { networkId } = whiteLabel.config;

/** A form that was opened while there was no photo. */
const give = (imageKey: string) => ({
  after: { imageKey, imageUrl: null },
  before: { imageKey: null, imageUrl: null },
});
/**
 * The network keeps its picture under other field names than the desk, event and room.
 */
const giveIcon = (iconOriginalKey: string) => ({
  after: { iconOriginalKey, iconOriginalUrl: null },
  before: { iconOriginalKey: null, iconOriginalUrl: null },
});

test.each<[record: string, update: (key: string) => Thunk<Promise<unknown>>]>([
  ['desk', (key) => fetchDeskUpdate({ deskId: 'hall-table', edit: give(key) })],
  ['event', (key) => fetchEventUpdate({ edit: give(key), eventId: 'pricing-talk' })],
  ['network', (key) => fetchNetworkUpdate({ edit: giveIcon(key), networkId })],
  ['room', (key) => fetchRoomUpdate({ edit: give(key), roomId: 'linden-room' })],
])('a new photo of the %s comes without the address of the one that somebody else has given it', async (_, update) => {
  const send = createFetch(createService(), { userRef: 'nora' });
  const sent: string[] = [];
  // Notes the body of each PUT and passes every call on to the service, so that the first update
  // really takes effect before the second.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    if (init?.method === 'PUT') sent.push(String(init.body));
    return send(url, init);
  }) as typeof fetch;
  const store = createStore();
  await store.dispatch(update('theirs'));
  await store.dispatch(update('own'));
  expect(sent).toHaveLength(2);
  // The second body must carry its own key and no trace of 'theirs', which the service has stored
  // by then.
  expect(sent[1]).toContain('"own"');
  expect(sent[1]).not.toContain('theirs');
});
