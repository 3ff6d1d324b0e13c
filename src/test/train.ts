import type { MessageDescriptor } from 'react-intl';
import { settleLost } from '@/store/creations/lost-answers';
import { setStoreOfApp } from '@/store/session-end';
import { createStore, type Store } from '@/store/store';
import { createService } from '../../service';
import { createFetch, createSend } from '../../service/fetch';

/** Somebody's new address, and the code that the service has mailed to it. */
export const newEmail = { address: 'nora@home.example', code: Promise.resolve('') };

/** The service as it is reached from a train, by somebody who is signed in. */
export function takeTrain(userRef = 'nora') {
  let tellCode = (_code: string) => {};
  newEmail.code = new Promise((resolve) => {
    tellCode = resolve;
  });
  const service = createService({ onMail: ({ code }) => tellCode(code) });
  void createSend(service, userRef)('POST', '/settings/v1.0/email/code', { email: newEmail.address });
  const send = createFetch(service, { userRef });
  const train = {
    isInTunnel: false,
    /** The next answer to a request that changes something gets lost, and the tunnel begins. */
    isNearTunnel: false,
    made: 0,
  };
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    if (train.isInTunnel) throw new TypeError('offline');
    const answer = await send(url, init);
    if (init.method !== 'POST') return answer;
    if (answer.status < 300) train.made += 1;
    if (!train.isNearTunnel) return answer;
    Object.assign(train, { isInTunnel: true, isNearTunnel: false });
    throw new TypeError('offline');
  }) as typeof fetch;
  return train;
}

/** The app's store, as it was saved or new. */
export function openStore({ saved, userRef = 'nora' }: { saved?: string; userRef?: string } = {}): Store {
  const store = createStore();
  if (saved) store.dispatch({ type: 'STORE_RESTORE', payload: JSON.parse(saved) });
  store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef } });
  setStoreOfApp(store);
  return store;
}

/** Comes to another page, and answers what is told there of things whose answer got lost. */
export async function lookAround({ dispatch }: Store): Promise<MessageDescriptor[]> {
  const told: MessageDescriptor[] = [];
  await dispatch(settleLost((label) => told.push(label)));
  return told;
}
