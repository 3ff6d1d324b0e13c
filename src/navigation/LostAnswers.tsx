import { type MessageDescriptor, useIntl } from 'react-intl';
import { alertError } from '@/components/feedback/alerts';
import { settleLost } from '@/store/creations/lost-answers';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { EXCEPTION_CREATED_ALREADY } from '@/store/error-types';
import { useAppDispatch } from '@/store/store';
import { useAppeared } from './useScreen';

/** Tells whoever comes to a screen what became of the things whose answer got lost, before they make them again. */
export function LostAnswers() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const tell = (label: MessageDescriptor) =>
    alertError({
      text: getErrorTypeForSuite({ type: EXCEPTION_CREATED_ALREADY }, intl),
      title: intl.formatMessage(label),
    });
  useAppeared(() => {
    void dispatch(settleLost(tell));
  });
  return null;
}
