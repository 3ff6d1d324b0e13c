import type { Service } from './index';

/** Talks to the service as one browser would: it keeps the session cookie. */
export function createFetch(service: Service, { cookie = '', origin = 'http://localhost:8081' } = {}) {
  let kept = cookie;
  return async (input: string | URL, init?: RequestInit): Promise<Response> => {
    const request = new Request(new URL(input, origin), init);
    if (kept) request.headers.set('cookie', kept);
    const response = await service.handle(request);
    kept = response.headers.get('set-cookie') ?? kept;
    return response;
  };
}
