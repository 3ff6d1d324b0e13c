import { EXCEPTION_INVALID_PARAMS } from '@/store/error-types';
import { CREDENTIALS_REFUSED, getErrorWithType, toTypedError } from '@/store/errors';

/** Payment gateways that don't take an account are reported like any request that makes no sense. */
export function toRefusal(error: unknown) {
  const typed = toTypedError(error);
  return typed.type === EXCEPTION_INVALID_PARAMS ? getErrorWithType(CREDENTIALS_REFUSED) : typed;
}

export const isRefusal = (type = '') => /(CREDENTIALS_NOT_VALID|CREDENTIALS_REFUSED|UNAUTHORIZED)$/.test(type);
