import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TypedError, toTypedError } from './errors';
import { type AppDispatch, type RootState, type Thunk, useAppDispatch, useAppSelector } from './store';

/** A request of either kind: one whose answer goes into the store, or one that only answers. */
export type Operation<Args, Answer> = (args: Args) => Thunk<Promise<Answer>> | Promise<Answer>;

export function send<Args, Answer>(dispatch: AppDispatch, operation: Operation<Args, Answer>, args: Args) {
  const request = operation(args);
  return typeof request === 'function' ? dispatch(request) : request;
}

/** Who asks, and as what: the service answers accordingly. */
function getAccess({ membershipsReducers, settingsReducers }: RootState, organizationId?: string) {
  const { userRef } = settingsReducers;
  if (!userRef || !organizationId) return userRef;
  const membership = membershipsReducers.memberships.find(
    (each) => each.userRef === userRef && each.organizationRef === organizationId,
  );
  return `${userRef} ${membership?.roleType}`;
}

/** Changes whenever a request has to be sent again: with its arguments, or with the person's access. */
export function useRequestKey(args: unknown): string | undefined {
  const { organizationId } = (args ?? {}) as { organizationId?: string };
  const access = useAppSelector((state) => getAccess(state, organizationId));
  return args === undefined ? undefined : JSON.stringify([args, access]);
}

/** How loading a record goes. */
export interface RecordRequest {
  error?: TypedError;
  isLoading: boolean;
  isRefreshing: boolean;
  refresh: () => void;
}

/** What loads the items of a picker. */
export interface ItemsRequest extends RecordRequest {
  answer?: unknown;
  /** Sends it, where nobody has asked before the picker was wanted. */
  ask?: () => void;
}

interface Result<Answer> {
  answer?: Answer;
  error?: TypedError;
  key?: string;
}

/**
 * Loads when the screen opens, and again when its arguments or the person's access change.
 * What was answered to older arguments isn't shown. With `undefined` for arguments it waits.
 */
export function useRequest<Args, Answer>(operation: Operation<Args, Answer>, args: Args | undefined) {
  const dispatch = useAppDispatch();
  const key = useRequestKey(args);
  const [result, setResult] = useState<Result<Answer>>({});
  const [isRefreshing, setIsRefreshing] = useState(false);
  const lastSent = useRef(0);
  const first = useRef<Promise<void>>(undefined);

  const load = async () => {
    if (args === undefined) return;
    lastSent.current += 1;
    const number = lastSent.current;
    const next: Result<Answer> = await send(dispatch, operation, args).then(
      (answer) => ({ answer, error: undefined }),
      (error) => ({ error: toTypedError(error) }),
    );
    // A failed refresh leaves what is known on the screen.
    if (number === lastSent.current) setResult((former) => ({ ...(former.key === key && former), ...next, key }));
  };
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!key) return;
    const loading = loadNow().finally(() => {
      if (first.current === loading) first.current = undefined;
    });
    first.current = loading;
  }, [key]);

  /** While the first answer is on its way, nothing is asked for twice. */
  const refresh = async () => {
    setIsRefreshing(true);
    await (first.current ?? load());
    setIsRefreshing(false);
  };

  const isCurrent = result.key === key;
  return {
    answer: isCurrent ? result.answer : undefined,
    error: isCurrent ? result.error : undefined,
    /** Until the first answer or failure. */
    isLoading: key !== undefined && !isCurrent,
    isRefreshing,
    refresh,
  };
}

/** For long lists that few people need: it waits until one of them asks. */
export function useRequestLater<Args, Answer>(operation: Operation<Args, Answer>, args: Args | undefined) {
  const [isAsked, setIsAsked] = useState(false);
  const request = useRequest(operation, isAsked ? args : undefined);
  return { ...request, ask: () => (request.error ? request.refresh() : setIsAsked(true)) };
}
