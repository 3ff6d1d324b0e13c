import { useIntl } from 'react-intl';
import { getAlertErrorForSuite } from '@/store/error-texts';
import { toTypedError } from '@/store/errors';
import { alertError } from '../feedback/alerts';

/** Shows whatever was thrown, in the person's language. */
export function useErrorAlert(): (error: unknown) => void {
  const intl = useIntl();
  return (error) => alertError(getAlertErrorForSuite(toTypedError(error), intl));
}
