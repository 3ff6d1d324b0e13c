import { readPdf } from '@/platform/pdf-file';
import { encodeForUrl } from '@/utils/encode';
import { getCompanyApiUrl } from '@/utils/environment';
import { learnServiceTime } from '@/utils/service-time';
import type { Action, FetchedType, MetaOf, PayloadOf } from './actions';
import { joinPages, parse, readBody, refusePage } from './answer';
import { type Creation, declareCreation } from './creations/creation';
import { makeOnce } from './creations/make-once';
import { EXCEPTION_INVALID_PARAMS, EXCEPTION_NO_INTERNET } from './error-types';
import {
  type ErrorFields,
  FETCH_FAILURE_UNAUTHORIZED,
  getErrorWithFields,
  getErrorWithType,
  isRecordMissing,
  toTypedError,
} from './errors';
import { noteChange, readLatest } from './reading';
import { getSession, getStoreOfApp, type SentIn } from './session-end';
import type { Thunk } from './store';
import { longestMsec, withinLimit } from './time-limit';

/** A query parameter without a value. */
export const flag = Symbol('flag');

type QueryValue = string | number | boolean | typeof flag | null | undefined;
type Query = Record<string, QueryValue | Record<string, QueryValue>>;

type PathFields<Field extends string> = Field extends `${infer Name}.${infer Inner}`
  ? { [Key in Name]: PathFields<Inner> }
  : { [Key in Field]: string };

/** What a path's pattern reads: `:roomId` a field, `:altCurrency.id` a record's field. */
type PathArgs<Path extends string> = Path extends `${string}:${infer Field}/${infer Rest}`
  ? PathArgs<Rest> & PathFields<Field>
  : Path extends `${string}:${infer Field}`
    ? PathFields<Field>
    : unknown;

/** What a request is given: the fields that its path reads, and whatever else it was said to take. */
type ArgsOf<Given, Path extends string> = Given &
  (unknown extends PathArgs<Path> ? unknown : Omit<PathArgs<Path>, keyof Given>);

interface RequestData<Args, Path extends string = string> {
  answer?: unknown;
  body?: (args: Args) => unknown;
  /** The app sends it by itself, and nobody has changed anything of what is being read meanwhile. */
  isIncidental?: boolean;
  /** The list that is asked for: an answer without it counts as none. */
  list?: PropertyKey;
  method?: 'DELETE' | 'POST' | 'PUT';
  path: Path;
  /** What isn't given isn't sent; a record gives one pair for each of its keys. */
  query?: (args: Args) => Query;
}

/** Nothing, and texts that a URL reads as "here" or "one up", would change the path, however they are encoded. */
function encodeSegment(text: string): string {
  if (['', '.', '..'].includes(text)) throw getErrorWithType(EXCEPTION_INVALID_PARAMS);
  return encodeForUrl(text);
}

type ListsOf<Body> = {
  [Field in keyof Body]-?: Body[Field] extends readonly unknown[] ? Field : never;
}[keyof Body];

/** Whatever asks for a list says for which. */
type Naming<Body> = [ListsOf<Body>] extends [never] ? unknown : { list: ListsOf<Body> } | { method: string };

function getPath(pattern: string, args: unknown): string {
  return pattern.replace(/:([\w.]+)/g, (_, fields: string) => {
    const value = fields.split('.').reduce((record, key) => (record as Record<string, unknown> | null)?.[key], args);
    return encodeSegment(String(value ?? ''));
  });
}

export function getQueryText(query: Query): string {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    typeof value === 'object' && value !== null
      ? Object.entries(value).map(([key, inner]): [string, QueryValue] => [`${name}[${key}]`, inner])
      : ([[name, value]] as [string, QueryValue][]),
  );
  const given = pairs.filter(([, value]) => value !== undefined && value !== null);
  return given.map(([name, value]) => (value === flag ? name : `${name}=${encodeForUrl(String(value))}`)).join('&');
}

function getUrl<Args>({ path, query }: RequestData<Args>, args: Args): string {
  const { searchQueryNext } = (args ?? {}) as { searchQueryNext?: string };
  const queryText = searchQueryNext || (query ? getQueryText(query(args)) : '');
  return `${getCompanyApiUrl()}${getPath(path, args)}${queryText && `?${queryText}`}`;
}

async function send<Args>(data: RequestData<Args>, args: Args, signal: AbortSignal): Promise<Response> {
  const url = getUrl(data, args);
  const init: RequestInit = { credentials: 'include', method: data.method ?? 'GET', signal };
  if (data.body) {
    init.body = JSON.stringify(data.body(args));
    init.headers = { 'Content-Type': 'application/json' };
  }
  const sentDate = Date.now();
  try {
    const response = await fetch(url, init);
    learnServiceTime(response.headers.get('date'), sentDate);
    return response;
  } catch {
    throw getErrorWithType(EXCEPTION_NO_INTERNET);
  }
}

interface Reading<Content> {
  isBeforeSignIn?: boolean;
  longest?: number;
  read: (response: Response) => Promise<Content>;
}

/** What a success says; every other answer is thrown. */
function receive<Args, Content>(
  data: RequestData<Args>,
  args: Args,
  { isBeforeSignIn, longest = longestMsec[data.method ? 'writing' : 'reading'], read }: Reading<Content>,
): Promise<Content> {
  const { signal } = (args ?? {}) as { signal?: AbortSignal };
  const exchange = async (signal: AbortSignal) => {
    const response = await send(data, args, signal);
    if (response.status === 401 && !isBeforeSignIn) throw getErrorWithType(FETCH_FAILURE_UNAUTHORIZED);
    if (response.status < 300) return readBody(() => read(response));
    const answer = parse<{ error?: ErrorFields } | null>(await readBody(() => response.text()));
    throw getErrorWithFields(answer?.error, response.status);
  };
  const ask = (end?: AbortSignal) => withinLimit(exchange, longest, [signal, end]);
  if (!data.method && data.answer !== 'ignored') return readLatest(ask, () => !signal?.aborted);
  const isChange = data.method && !data.isIncidental && !isBeforeSignIn;
  return isChange ? ask().finally(noteChange) : ask();
}

/** Where a deletion says in `gone` what it means that nothing was found, that is no success. */
type Sent<Args> = RequestData<Args> & { gone?: unknown };

/** What a deletion didn't find is gone: the answer to an earlier one got lost, or somebody else was faster. */
const isDone = <Args>({ gone, method, path }: Sent<Args>, error: unknown) =>
  method === 'DELETE' &&
  (/:[\w.]+$/.test(path) ? !gone && isRecordMissing(error) : /_NOT_CONNECTED$/.test(toTypedError(error).type ?? ''));

/** Nothing when there was nothing left to do. */
async function receiveText<Args>(data: Sent<Args>, args: Args, isBeforeSignIn?: boolean): Promise<string | undefined> {
  try {
    const text = await receive(data, args, { isBeforeSignIn, read: (response) => response.text() });
    refusePage(text);
    return text;
  } catch (error) {
    if (isDone(data, error)) return undefined;
    throw error;
  }
}

/** Whatever else the service refuses, it tells everybody who is signed in their own settings. */
async function isSessionOver(): Promise<boolean> {
  const settings = receive({ path: '/settings/v1.0' }, undefined, { read: (response) => response.text() });
  return settings.then(
    () => false,
    (error) => toTypedError(error).type === FETCH_FAILURE_UNAUTHORIZED,
  );
}

interface Sending<Answer> {
  isAside?: boolean;
  request: () => Promise<Answer>;
  session: SentIn | undefined;
}

/** Lets a refusal end the session in which the request was sent. */
async function sendIn<Answer>({ isAside, request, session }: Sending<Answer>): Promise<Answer> {
  try {
    return await request();
  } catch (error) {
    const isRefused = toTypedError(error).type === FETCH_FAILURE_UNAUTHORIZED;
    if (isRefused && session?.isRunning() && (!isAside || (await isSessionOver()))) session.end();
    throw error;
  }
}

interface DispatchingData<Args, Payload, Meta, Body, Path extends string> extends RequestData<Args, Path> {
  /** Takes the payload out of the body, which is the payload itself otherwise. */
  answer?: ((body: Body, args: Args) => Payload | Promise<Payload>) | Ignored<Payload>;
  /** For what mustn't be made twice when an answer gets lost. */
  creates?: Creation<Args, Payload>;
  /** Dispatched for every failure that `gone` doesn't name. */
  failure?: Action;
  /** What is dispatched before the throw: for an error type, or whenever the service knows of no such record. */
  gone?: Record<string, (args: Args) => Action> | ((args: Args) => Action);
  /** It may be refused for itself alone: then no session ends, unless the service says so when it is asked. */
  isAside?: boolean;
  /** Before anybody has signed in, a 401 ends no session. */
  isBeforeSignIn?: boolean;
  /** The store gets all pages of the list at once: meanwhile what lies on later ones would seem not to be there. */
  isWhole?: boolean;
  /** What the action says of the request, if not `args`. */
  meta?: (args: Args) => Meta;
  /** The payload of a request whose answer isn't read: what was sent is what holds from now on. */
  sent?: (args: Args) => Payload;
  /** Dispatched before the request is sent. */
  start?: Action;
}

/** Only an action without payload leaves its answer unread. */
type Ignored<Payload> = Payload extends undefined ? 'ignored' : never;

/** What a definition has to say: that there is no payload to read, and the meta where `args` aren't it. */
type Indispensable<Args, Payload, Meta> = (Payload extends undefined ? { answer: 'ignored' } : unknown) &
  ([Args] extends [Meta] ? unknown : { meta: (args: Args) => Meta });

/** Whatever makes something says how the service is asked for it. */
type Guarded<Type> = Type extends `FETCH_${string}_${'APPLY' | 'ASSIGN' | 'CREATE' | 'INVITE' | 'REACTION_ADD'}_SUCCESS`
  ? { creates: unknown }
  : unknown;

function withoutSignal(args: unknown): unknown {
  const { signal: _, ...meta } = (args ?? {}) as { signal?: AbortSignal };
  return meta;
}

/**
 * A request whose answer goes into the store. `dispatch(fetchX(args))` answers the payload.
 * The action's meta is `args`, unless `meta` says otherwise.
 */
export function dispatching<
  Type extends FetchedType,
  const Path extends string,
  Given = MetaOf<Type>,
  Body = PayloadOf<Type>,
>(
  type: Type,
  data: DispatchingData<ArgsOf<Given, Path>, PayloadOf<Type>, MetaOf<Type>, Body, Path> &
    Indispensable<ArgsOf<Given, Path>, PayloadOf<Type>, MetaOf<Type>> &
    Guarded<Type> &
    Naming<Body>,
) {
  type Args = ArgsOf<Given, Path>;
  type Payload = PayloadOf<Type>;
  const {
    answer,
    creates,
    failure,
    gone,
    isAside,
    isBeforeSignIn,
    isWhole,
    list,
    meta = withoutSignal,
    sent,
    start,
  } = data;

  const request = async (args: Args): Promise<Payload> => {
    const text = await receiveText(data, args, isBeforeSignIn);
    if (sent) return sent(args);
    if (answer === 'ignored' || text === undefined) return undefined as Payload;
    const body = parse<Body & Payload>(text, list);
    const payload = await (answer ? answer(body, args) : body);
    const fetchNext = (searchQueryNext: string) => request(Object.assign({}, args, { searchQueryNext }));
    return isWhole ? joinPages(payload, String(list), fetchNext) : payload;
  };

  const getSuccess = (payload: Payload, args: Args) => ({ type, payload, meta: meta(args) }) as unknown as Action;
  if (creates) declareCreation(creates, getSuccess);

  return (args: Args): Thunk<Promise<Payload>> =>
    async (dispatch, _getState, session) => {
      const sessionAtStart = session.count;
      const isOutdated = () => session.count !== sessionAtStart;
      const sending = { isAside, request: () => request(args), session: dispatch(getSession()) };
      const dispatchAnswer = (action: Action) => dispatch({ ...action, isOutdated: isOutdated() });
      if (start) dispatch(start);
      let payload: Payload;
      try {
        payload = await (creates
          ? dispatch(makeOnce({ args, creation: creates, request: () => sendIn(sending) }))
          : sendIn(sending));
      } catch (thrown) {
        const error = toTypedError(thrown);
        const onGone = typeof gone === 'function' ? isRecordMissing(error) && gone : gone?.[error.type ?? ''];
        const action = onGone ? onGone(args) : failure;
        if (action) dispatchAnswer(action);
        throw error;
      }
      dispatchAnswer(getSuccess(payload, args));
      return payload;
    };
}

/** For requests that answer their caller alone. */
const sendAside = <Answer>(request: () => Promise<Answer>): Promise<Answer> =>
  sendIn({ isAside: true, request, session: getStoreOfApp()?.dispatch(getSession()) });

/** A request whose answer the store doesn't keep: `await fetchX(args)` answers what `answer` takes from the body. */
export function plain<
  const Path extends string,
  Given = unknown extends PathArgs<Path> ? void : unknown,
  Answer = void,
  Body = unknown,
>(
  data: RequestData<ArgsOf<Given, Path>, Path> & {
    answer: 'ignored' | ((body: Body, args: ArgsOf<Given, Path>) => Answer);
    /** For what mustn't be made twice when an answer gets lost. */
    creates?: Creation<ArgsOf<Given, Path>, Answer>;
  } & Naming<Body>,
) {
  type Args = ArgsOf<Given, Path>;
  const { answer, creates, list } = data;
  const request = async (args: Args): Promise<Answer> => {
    const text = await receiveText(data, args);
    return answer === 'ignored' || text === undefined ? (undefined as Answer) : answer(parse(text, list), args);
  };
  if (creates) declareCreation(creates, () => undefined);
  return async (args: Args): Promise<Answer> => {
    const store = creates && getStoreOfApp();
    const ask = () => sendAside(() => request(args));
    return store ? store.dispatch(makeOnce({ args, creation: creates, request: ask })) : ask();
  };
}

/** A request for a PDF that only the signed-in person may read. */
export const download =
  <const Path extends string>(path: Path) =>
  (args: PathArgs<Path>) => {
    const read = async (response: Response) => readPdf(new Uint8Array(await response.arrayBuffer()));
    return sendAside(() => receive({ path }, args, { longest: longestMsec.file, read }));
  };
