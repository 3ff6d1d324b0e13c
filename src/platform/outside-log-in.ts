import { visitPage } from './browser';

const getCredentials = (answer: URLSearchParams | undefined) =>
  (!answer?.get('error') && answer?.get('credentials')) || undefined;

/**
 * Lets somebody log in at an outside service, and answers with the credentials that it sends back, if it does; those of
 * a page that was left open come late. `purpose` says what the log-in is for: in a browser it outlives the page.
 */
export async function logInOutside(
  authorizeUrl: string,
  _purpose: string,
  onLateCredentials: (credentials: string) => void,
): Promise<string | undefined> {
  const onLateAnswer = (late: URLSearchParams) => {
    const credentials = getCredentials(late);
    if (credentials) onLateCredentials(credentials);
  };
  const { answer } = await visitPage((returnTo) => `${authorizeUrl}?redirect_url=${returnTo}`, { onLateAnswer });
  return getCredentials(answer);
}

/** Whether a log-in for this purpose has left the app and comes back with a page that opens anew. */
export const takeLogInBegun = (_purpose: string): boolean => false;
