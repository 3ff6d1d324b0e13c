import { openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import { v4 as createId } from 'uuid';
import whiteLabel from '../../config/white-label.json';
import { openOutside } from './links';

/** The address at which an outside page hands the person back to the app: another one for each visit. */
const createReturnLink = () => `${whiteLabel.config.scheme}://return/${createId()}`;

/** Shows a web page over the current screen. */
export async function openPage(url: string) {
  try {
    await openBrowserAsync(url);
  } catch {
    await openOutside(url);
  }
}

/**
 * Shows an outside page that ends by calling the link that it is given; answers what it added to that link, or nothing
 * when the person closed it before. A page that was left open answers no later visit. An iPhone asks first whether the
 * app may sign the person in there, unless the page `isPrivate`: then it finds nobody signed in.
 */
export async function visitPage(
  getUrl: (returnTo: string) => string,
  isPrivate = false,
): Promise<URLSearchParams | undefined> {
  const returnLink = createReturnLink();
  try {
    const result = await openAuthSessionAsync(getUrl(returnLink), returnLink, {
      preferEphemeralSession: isPrivate,
    });
    // iPhones end the visit at any link of this app.
    const hasReturned = result.type === 'success' && result.url.startsWith(returnLink);
    return hasReturned ? new URLSearchParams(result.url.split('?').at(-1)) : undefined;
  } catch {
    return undefined;
  }
}
