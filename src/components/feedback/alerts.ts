/*
 * Passes messages on to the platform: errors and questions become an alert, a success becomes a
 * toast. Nothing comes back to the caller, so what follows a question has to be in its handlers.
 */
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';

export function alertError({ text, title }: { text: string; title: string }) {
  showAlert({ text, title });
}

export function alertSuccess({ text }: { text: string }) {
  showToast(text);
}

interface Confirmation {
  buttonNoLabel: string;
  buttonYesLabel: string;
  /**
   * A button without a handler is still shown, with `onTap` undefined.
   */
  onButtonNoPress?: () => void;
  onButtonYesPress?: () => void;
  text: string;
  title: string;
}

/** Asks before what can't be undone; only its two buttons close it. */
export function alertConfirmation({
  buttonNoLabel,
  buttonYesLabel,
  onButtonNoPress,
  onButtonYesPress,
  text,
  title,
}: Confirmation) {
  showAlert({
    buttons: [
      { label: buttonNoLabel, onTap: onButtonNoPress },
      { label: buttonYesLabel, onTap: onButtonYesPress },
    ],
    isCancelable: false,
    text,
    title,
  });
}
