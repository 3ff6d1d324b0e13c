import { openAuthSessionAsync, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { Linking } from 'react-native';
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

type OnAnswer = (answer: URLSearchParams) => void;

const readAnswer = (url: string) => new URLSearchParams(url.split('?').at(-1));

function waitForLink(returnLink: string, onAnswer: OnAnswer) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!url.startsWith(returnLink)) return;
    subscription.remove();
    onAnswer(readAnswer(url));
  });
}

interface Options {
  /** An iPhone then doesn't ask first whether the app may sign the person in there; the page finds nobody signed in. */
  isPrivate?: boolean;
  /** Hears what a page that was left open adds to its link in the end. */
  onLateAnswer?: OnAnswer;
}

interface Visit {
  /** What the page added to its link. */
  answer?: URLSearchParams;
  /** The page may still be open. */
  isLeftOpen?: boolean;
}

/**
 * Shows an outside page that ends by calling the link that it is given, until the person is back. A page that was left
 * open answers no later visit.
 */
export async function visitPage(
  getUrl: (returnTo: string) => string,
  { isPrivate, onLateAnswer }: Options,
): Promise<Visit> {
  const returnLink = createReturnLink();
  const session = openAuthSessionAsync(getUrl(returnLink), returnLink, { preferEphemeralSession: isPrivate });
  const result = await session.catch(() => undefined);
  // iPhones end the visit at any link of this app.
  if (result?.type === 'success') return result.url.startsWith(returnLink) ? { answer: readAnswer(result.url) } : {};
  // Android can't tell a page that was closed from a look into another app, such as the bank's.
  const isLeftOpen = result?.type === WebBrowserResultType.DISMISS;
  if (isLeftOpen && onLateAnswer) waitForLink(returnLink, onLateAnswer);
  return { isLeftOpen };
}
