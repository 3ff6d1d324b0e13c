import type * as errorTypes from '@/store/error-types';
import type { User } from '@/suite/people/types';
import type { Session } from './account/sessions';
import type { Data } from './data';

export type ErrorType = (typeof errorTypes)[keyof typeof errorTypes];

/** What the service says instead of an answer. */
export class Refusal extends Error {
  constructor(
    readonly type: ErrorType,
    readonly status = 400,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(type);
  }
}

type ParamNames<Path extends string> = Path extends `${string}:${infer Rest}`
  ? Rest extends `${infer Name}/${infer Tail}`
    ? Name | ParamNames<Tail>
    : Rest
  : never;

interface Call<Params extends string> {
  /** The JSON that came with the request, as the client's types describe it. */
  body: <Body>() => Body;
  data: Data;
  params: Record<Params, string>;
  query: URLSearchParams;
  request: Request;
  session: Session;
  url: URL;
}

// biome-ignore lint/suspicious/noConfusingVoidType: routes whose answer nobody reads end with a call.
export type Answer = Response | object | undefined | void | Promise<Response | object | undefined>;

export interface Route {
  answer: (call: Call<string> & { user?: User }) => Answer;
  isOpen: boolean;
  method: string;
  segments: string[];
}

type Method = 'DELETE' | 'GET' | 'POST' | 'PUT';

const getSegments = (path: string) => path.split('/').slice(1);

/** A route for people who are signed in; everybody else gets a 401. */
export function route<const Path extends string>(
  method: Method,
  path: Path,
  answer: (call: Call<ParamNames<Path>> & { user: User }) => Answer,
): Route {
  return { answer: answer as Route['answer'], isOpen: false, method, segments: getSegments(path) };
}

/** A route for everybody. */
export function openRoute<const Path extends string>(
  method: Method,
  path: Path,
  answer: (call: Call<ParamNames<Path>> & { user?: User }) => Answer,
): Route {
  return { answer, isOpen: true, method, segments: getSegments(path) };
}

const fits = (segments: string[], asked: string[]) =>
  segments.length === asked.length &&
  segments.every((segment, index) => segment.startsWith(':') || segment === asked[index]);

const countParams = ({ segments }: Route) => segments.filter((segment) => segment.startsWith(':')).length;

/** The route with the fewest parameters wins: `/rooms/v1.0/images` before `/rooms/v1.0/:roomId`. */
export function findRoute(routes: Route[], method: string, path: string) {
  const asked = getSegments(path);
  const [found] = routes
    .filter((candidate) => candidate.method === method && fits(candidate.segments, asked))
    .sort((a, b) => countParams(a) - countParams(b));
  if (!found) return undefined;
  const params = found.segments.flatMap((segment, index) =>
    segment.startsWith(':') ? [[segment.slice(1), decodeURIComponent(asked[index] ?? '')]] : [],
  );
  return { route: found, params: Object.fromEntries(params) as Record<string, string> };
}
