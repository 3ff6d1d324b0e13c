import { EXCEPTION_INTERNAL_ERROR, EXCEPTION_NO_INTERNET, EXCEPTION_USER_HAS_NO_PERMISSION } from './error-types';

/** The type that a request's error carries after the service has ended the session. */
export const FETCH_FAILURE_UNAUTHORIZED = 'FETCH_FAILURE_UNAUTHORIZED';

/** What is said of a record that somebody else has removed while it was being changed. */
export const RECORD_REMOVED = 'RECORD_REMOVED';

/** What is said of a request to join that an administrator has answered while it was being changed. */
export const REQUEST_ANSWERED = 'REQUEST_ANSWERED';

/** What is said of an event or a booking that somebody else has moved while its time was being changed. */
export const RECORD_MOVED = 'RECORD_MOVED';

/** What is said of keys, or of a log-in, that an outside service doesn't take. */
export const CREDENTIALS_REFUSED = 'CREDENTIALS_REFUSED';

/** What the service says of a failed request: a type and, for some types, words for people. */
export interface ErrorFields {
  [field: string]: unknown;
  message?: string | null;
  type?: string;
}

/** What every failed operation throws. A type that no constant names passes through as it came. */
export class TypedError extends Error {
  readonly fields: ErrorFields;
  /** That of the service's answer, where it gave one. */
  readonly status: number | undefined;
  readonly type: string | undefined;

  constructor(fields: ErrorFields = {}, status?: number) {
    super(fields.message ?? '');
    this.name = 'TypedError';
    this.fields = fields;
    this.status = status;
    this.type = fields.type;
  }
}

export const getErrorWithType = (type: string | undefined) => new TypedError({ type });

export const getErrorWithFields = (fields?: ErrorFields | null, status?: number) =>
  new TypedError(fields ?? {}, status);

/** Whatever was thrown, as an error that screens can read: without type unless the service or the client gave one. */
export function toTypedError(error: unknown): TypedError {
  return error instanceof TypedError ? error : new TypedError();
}

const missingStatuses: (number | undefined)[] = [404, 410];

/** Whether the service itself says that there is no such record; an error of the server says nothing of it. */
export function isRecordMissing(error: unknown): boolean {
  const { status, type = '' } = toTypedError(error);
  return missingStatuses.includes(status) || /_(IS_MISSING|NOT_FOUND)$/.test(type);
}

export const isAccessRefused = ({ type }: TypedError) =>
  type === FETCH_FAILURE_UNAUTHORIZED || type === EXCEPTION_USER_HAS_NO_PERMISSION;

/** Whether the service may have done what it was asked for, although it didn't say so. */
export function isAnswerLost(error: unknown): boolean {
  const { status = 500, type } = toTypedError(error);
  // A refusal needn't say why.
  if (type === undefined) return status >= 500;
  return type === EXCEPTION_NO_INTERNET || type === EXCEPTION_INTERNAL_ERROR;
}
