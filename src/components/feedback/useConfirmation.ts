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
      // Apart from other "Cancel" buttons: languages that call a ticket off with the same word say "Back" here.
      buttonNoLabel: intl.formatMessage({ id: 'leave-unconfirmed', defaultMessage: 'Cancel' }),
      buttonYesLabel: intl.formatMessage({ defaultMessage: 'OK' }),
      onButtonYesPress: onConfirmed,
    });
}
