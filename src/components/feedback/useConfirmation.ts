import { useIntl } from 'react-intl';
import { alertConfirmation } from './alerts';

interface Question {
  text: string;
  title: string;
}

/** Asks with "Cancel" and "OK" before what can't be undone: `confirm({ title, text }, () => remove.run(id))`. */
export function useConfirmation() {
  const intl = useIntl();
  return (question: Question, onConfirmed: () => void) =>
    alertConfirmation({
      ...question,
      buttonNoLabel: intl.formatMessage({ defaultMessage: 'Cancel' }),
      buttonYesLabel: intl.formatMessage({ defaultMessage: 'OK' }),
      onButtonYesPress: onConfirmed,
    });
}
