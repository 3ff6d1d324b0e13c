import type { IntlShape } from 'react-intl';
import { getErrorTypeForSuite } from '@/store/error-texts';
import {
  EXCEPTION_AUTH_TOO_MANY_FAILED_REQUESTS,
  EXCEPTION_DEVICE_IP_ADDRESS_BLOCKED,
  EXCEPTION_INTERNAL_ERROR,
  EXCEPTION_NO_INTERNET,
} from '@/store/error-types';
import type { TypedError } from '@/store/errors';

/** Why the service refused an address or a code; `textInvalid` when the fault lies in what was typed. */
export function getSignInErrorText(intl: IntlShape, error: TypedError | undefined, textInvalid: string): string {
  if (!error) return textInvalid;
  switch (error.type) {
    case EXCEPTION_AUTH_TOO_MANY_FAILED_REQUESTS:
    case EXCEPTION_DEVICE_IP_ADDRESS_BLOCKED:
      return intl.formatMessage({ defaultMessage: 'Too many attempts. Please try again later.' });
    case EXCEPTION_INTERNAL_ERROR:
    case EXCEPTION_NO_INTERNET:
    case undefined:
      return getErrorTypeForSuite(error, intl);
    default:
      return textInvalid;
  }
}
