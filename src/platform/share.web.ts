import { defineMessage } from 'react-intl';
import { showToast } from './toast';

const copied = defineMessage({ defaultMessage: 'Copied to the clipboard.' });
const failed = defineMessage({
  id: 'suite-alerts-errors-internal-error',
  defaultMessage: 'Something went wrong. Try again.',
});

/** Browsers refuse when a link took too long to make after the tap. By the next tap it is there. */
const copy = (text: string) =>
  navigator.clipboard.writeText(text).then(
    () => showToast(copied),
    () => showToast(failed),
  );

/** Browsers that have no share sheet, or don't open it so long after the tap, copy the text and say so. */
export function shareText(message: string) {
  if (!navigator.share) return void copy(message);
  navigator.share({ text: message }).catch(({ name }: DOMException) => {
    // The person left the sheet.
    if (name !== 'AbortError') void copy(message);
  });
}
