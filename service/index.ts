import { createSessions, type Session } from './account/sessions';
import type { Mail } from './account/sign-in-codes';
import { present } from './account/visibility';
import { routes } from './areas';
import { createData } from './data';
import { cancelUnpaid } from './payments/window';
import { type Answer, findRoute, Refusal } from './router';

interface Options {
  /** The sample's days lie around this one. */
  now?: Date;
  /** Takes the e-mails that the service would send. */
  onMail?: (mail: Mail) => void;
}

export interface Service {
  handle(request: Request): Promise<Response>;
  /** Answers the cookie of a new session, for tests of what comes after the sign-in. */
  signIn(userRef: string): string;
}

/** Pages and scripts of the app have other paths. */
export const isServicePath = (path: string) => /^\/((\w+\/){1,2}v\d+\.\d+|storage)(\/|$)/.test(path);

/** Pictures of the sample have no host of their own: they are read from wherever the service runs. */
const withAddresses = (json: string, { origin }: URL) => json.replaceAll('"/storage/', `"${origin}/storage/`);

function toResponse(answer: Awaited<Answer>, url: URL, reveal: (value: unknown) => unknown): Response {
  if (answer instanceof Response) return answer;
  const json = JSON.stringify(answer ?? {}, (_key, value) => reveal(value));
  return new Response(withAddresses(json, url), { headers: { 'content-type': 'application/json' } });
}

function toRefusal(error: unknown): Response {
  if (!(error instanceof Refusal)) throw error;
  const { fields, status, type } = error;
  return Response.json({ error: { type, ...fields } }, { status });
}

async function readJson(request: Request): Promise<unknown> {
  if (!request.headers.get('content-type')?.startsWith('application/json')) return {};
  const text = await request.text();
  return text ? JSON.parse(text) : {};
}

/** The hosted service's stand-in: the same paths, fields and errors, with a sample network kept in memory. */
export function createService({ now = new Date(), onMail = () => {} }: Options = {}): Service {
  const data = createData(now, onMail);
  const sessions = createSessions();

  async function answer(request: Request, session: Session): Promise<Response> {
    const url = new URL(request.url);
    const found = findRoute(routes, request.method, url.pathname);
    if (!found) {
      const message = `The local service doesn't know ${request.method} ${url.pathname}.`;
      throw new Refusal('EXCEPTION_INTERNAL_ERROR', 501, { message });
    }
    cancelUnpaid(data);
    const { params, route } = found;
    const user = data.users.find(({ deleteDate, id }) => id === session.userRef && !deleteDate);
    if (!user && !route.isOpen) throw new Refusal('EXCEPTION_UNAUTHORIZED', 401);
    const json = await readJson(request);
    const body = <Body>() => json as Body;
    const call = { body, data, params, query: url.searchParams, request, session, url, user };
    return toResponse(await route.answer(call), url, (value) => present(data, user, value));
  }

  return {
    async handle(request) {
      const session = sessions.find(request);
      const response = await answer(request, session).catch(toRefusal);
      if (session.newCookie) response.headers.append('set-cookie', session.newCookie);
      return response;
    },
    signIn: sessions.begin,
  };
}
