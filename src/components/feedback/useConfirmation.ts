import { useIntl } from 'react-intl';
import { alertConfirmation } from './alerts';

interface Question {
  /** Where something is called off, "Cancel" would be taken for the answer. */
  isCancellation?: boolean;
  text: string;
  title: string;
}

/** Asks with "Cancel", or "Back", and "OK" before what can't be undone: `confirm({ title, text }, () => remove.run(id))`. */
export function useConfirmation() {
  const intl = useIntl();
  return ({ isCancellation, ...question }: Question, onConfirmed: () => void) =>
    alertConfirmation({
      ...question,
      buttonNoLabel: isCancellation
        ? intl.formatMessage({ id: 'leave-uncanceled', defaultMessage: 'Back' })
        : intl.formatMessage({ defaultMessage: 'Cancel' }),
      buttonYesLabel: intl.formatMessage({ defaultMessage: 'OK' }),
      onButtonYesPress: onConfirmed,
    });
}
