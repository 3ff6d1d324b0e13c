/** Under it the window, and no other one, keeps what it has left for, however many pages it shows on the way. */
const key = 'logInBegun';

/** The whole window goes to the log-in, which sends it back to the page that it came from. */
export function logInOutside(authorizeUrl: string, purpose: string): Promise<string | undefined> {
  window.sessionStorage.setItem(key, purpose);
  const { origin, pathname } = window.location;
  window.location.assign(`${authorizeUrl}?redirect_url=${origin}${pathname}`);
  return new Promise((resolve) => {
    // Whoever turns back finds the page as it was left.
    const onShow = ({ persisted }: PageTransitionEvent) => {
      // A page that loads slowly is first shown only after the tap.
      if (!persisted) return;
      window.removeEventListener('pageshow', onShow);
      window.sessionStorage.removeItem(key);
      resolve(undefined);
    };
    window.addEventListener('pageshow', onShow);
  });
}

/** Tells it once, so that the next link with credentials is nobody's. */
export function takeLogInBegun(purpose: string): boolean {
  const begun = window.sessionStorage.getItem(key);
  window.sessionStorage.removeItem(key);
  return begun === purpose;
}
