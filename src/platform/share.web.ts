import { defineMessage } from 'react-intl';
import { showToast } from './toast';

const copied = defineMessage({ defaultMessage: 'Copied to the clipboard.' });

/** Browsers without a share sheet copy the text, and say so. */
export function shareText(message: string) {
  if (navigator.share) navigator.share({ text: message }).catch(() => undefined);
  else
    navigator.clipboard.writeText(message).then(
      () => showToast(copied),
      () => undefined,
    );
}
