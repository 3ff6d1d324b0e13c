import type { Service } from './index';

interface Options {
  origin?: string;
  /** Who is signed in from the start. */
  userRef?: string;
}

/** Talks to the service as one browser would: it keeps the session cookie. */
export function createFetch(service: Service, { origin = 'http://localhost:8081', userRef }: Options = {}) {
  let cookie = userRef ? service.signIn(userRef) : '';
  return async (input: string | URL, init?: RequestInit): Promise<Response> => {
    const request = new Request(new URL(input, origin), init);
    if (cookie) request.headers.set('cookie', cookie);
    const response = await service.handle(request);
    cookie = response.headers.get('set-cookie') ?? cookie;
    return response;
  };
}

/** Sends and reads JSON as somebody who is signed in. */
export function createSend(service: Service, userRef?: string) {
  const fetch = createFetch(service, { userRef });
  return async (method: string, path: string, body?: object) => {
    const json = { body: JSON.stringify(body), headers: { 'content-type': 'application/json' } };
    return (await fetch(path, { ...(body && json), method })).json();
  };
}
