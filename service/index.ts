import { randomUUID } from 'node:crypto';
import { createData } from './data';
import { findRoute, Refusal, type Route, type Session } from './router';
import { settingsRoutes } from './settings';

const routes: Route[] = [...settingsRoutes];

const sessionCookie = 'session';
const sessionSeconds = 30 * 24 * 60 * 60;

export interface Service {
  handle(request: Request): Promise<Response>;
}

/** App pages and bundles have other paths. */
export const isServicePath = (path: string) => /^\/[a-z_]+\/v\d+\.\d+\//.test(path);

const toResponse = (answer: Response | object | undefined) =>
  answer instanceof Response ? answer : Response.json(answer ?? {});

function toRefusal(error: unknown): Response {
  if (!(error instanceof Refusal)) throw error;
  const { fields, status, type } = error;
  return Response.json({ error: { type, ...fields } }, { status });
}

const getCookie = (request: Request, name: string) =>
  request.headers.get('cookie')?.match(new RegExp(`(?:^|;\\s*)${name}=([^;]*)`))?.[1];

/** The hosted service's stand-in: the same paths, fields and errors, with a sample network kept in memory. */
export function createService(): Service {
  const data = createData();
  const sessions = new Map<string, Session>();

  async function answer(request: Request, session: Session): Promise<Response> {
    const url = new URL(request.url);
    const found = findRoute(routes, request.method, url.pathname);
    if (!found) {
      const message = `The local service doesn't know ${request.method} ${url.pathname}.`;
      throw new Refusal('EXCEPTION_INTERNAL_ERROR', 501, { message });
    }
    const user = data.users.find(({ id }) => id === session.userRef);
    if (!user && !found.route.isOpen) throw new Refusal('EXCEPTION_UNAUTHORIZED', 401);
    const isJson = request.headers.get('content-type')?.startsWith('application/json');
    const text = isJson ? await request.text() : '';
    const json: unknown = text ? JSON.parse(text) : {};
    const body = <Body>() => json as Body;
    return toResponse(
      await found.route.answer({
        body,
        data,
        params: found.params,
        query: url.searchParams,
        request,
        session,
        url,
        user,
      }),
    );
  }

  /** Whoever signs in gets a new session, so that nobody can have chosen its id before. */
  function keepSession(oldId: string | undefined, before: string | undefined, session: Session, response: Response) {
    if (session.userRef === before) return;
    if (oldId) sessions.delete(oldId);
    const id = session.userRef ? randomUUID() : '';
    if (id) sessions.set(id, session);
    const age = id ? sessionSeconds : 0;
    response.headers.append('set-cookie', `${sessionCookie}=${id}; Path=/; Max-Age=${age}; HttpOnly; SameSite=Lax`);
  }

  return {
    async handle(request) {
      const sessionId = getCookie(request, sessionCookie);
      const session: Session = { ...sessions.get(sessionId ?? '') };
      const before = session.userRef;
      const response = await answer(request, session).catch(toRefusal);
      keepSession(sessionId, before, session, response);
      return response;
    },
  };
}
