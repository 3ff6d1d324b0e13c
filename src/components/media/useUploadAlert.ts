import { useEffect, useEffectEvent, useRef } from 'react';
import { EXCEPTION_FILE_NOT_FOUND } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { useErrorAlert } from '../helpers/useErrorAlert';
import { useIsOpen } from '../helpers/useIsOpen';

/**
 * Tells why a picked file couldn't be stored: at once, or, where a sign-in covers the form, as soon as the person is back.
 * Whoever has closed the form doesn't hear of it.
 */
export function useUploadAlert(): (error: unknown) => void {
  const alertError = useErrorAlert();
  const isOpen = useIsOpen();
  const isUntold = useRef(false);
  const tellLate = useEffectEvent(() => {
    if (isUntold.current) alertError(getErrorWithType(EXCEPTION_FILE_NOT_FOUND));
    isUntold.current = false;
  });
  useEffect(() => tellLate(), []);
  return (error) => {
    if (isOpen.current) alertError(error);
    else isUntold.current = true;
  };
}
