import { openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import whiteLabel from '../../config/white-label.json';
import { openOutside } from './links';

/** The address at which an outside page hands the person back to the app. */
const returnLink = `${whiteLabel.config.scheme}://return`;

/** Shows a web page over the current screen. */
export async function openPage(url: string) {
  try {
    await openBrowserAsync(url);
  } catch {
    await openOutside(url);
  }
}

/**
 * Shows an outside page that ends by calling `returnLink`; answers what it added to that link, or nothing when the
 * person closed it before.
 */
export async function visitPage(getUrl: (returnTo: string) => string): Promise<URLSearchParams | undefined> {
  try {
    const result = await openAuthSessionAsync(getUrl(returnLink), returnLink);
    return result.type === 'success' ? new URLSearchParams(result.url.split('?').at(-1)) : undefined;
  } catch {
    return undefined;
  }
}
