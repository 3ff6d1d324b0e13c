import { visitPage } from './browser';

/**
 * Lets somebody log in at an outside service, and answers with the credentials that it sends back, if it does.
 * `purpose` says what the log-in is for: in a browser it outlives the page.
 */
export async function logInOutside(authorizeUrl: string, _purpose: string): Promise<string | undefined> {
  const answer = await visitPage((returnTo) => `${authorizeUrl}?redirect_url=${returnTo}`);
  return answer?.get('error') ? undefined : (answer?.get('credentials') ?? undefined);
}

/** Whether a log-in for this purpose has left the app and comes back with a page that opens anew. */
export const takeLogInBegun = (_purpose: string): boolean => false;
