import { defineMessage } from 'react-intl';
import { showToast } from './toast';

const copied = defineMessage({ defaultMessage: 'Copied to the clipboard.' });

const copy = (text: string) =>
  navigator.clipboard.writeText(text).then(
    () => showToast(copied),
    () => undefined,
  );

/** Browsers that have no share sheet, or don't open it so long after the tap, copy the text and say so. */
export function shareText(message: string) {
  if (!navigator.share) return void copy(message);
  navigator.share({ text: message }).catch(({ name }: DOMException) => {
    // The person left the sheet.
    if (name !== 'AbortError') void copy(message);
  });
}
