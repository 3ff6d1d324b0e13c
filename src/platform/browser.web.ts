import { openOutside } from './links';

const LOOK_EVERY_MSEC = 300;

const returnLink = `${window.location.origin}/return`;

const isReturnLink = (url: string) => url.split(/[?#]/)[0] === returnLink;

export async function openPage(url: string) {
  await openOutside(url);
}

/** The address of a window, as long as it shows a page of this app; other sites hide theirs. */
function getOwnAddress(page: Window): string | undefined {
  try {
    return page.location.href;
  } catch {
    return undefined;
  }
}

export function visitPage(getUrl: (returnTo: string) => string): Promise<URLSearchParams | undefined> {
  const page = window.open(getUrl(returnLink), '_blank', 'popup,width=480,height=720');
  return new Promise((resolve) => {
    const timer = setInterval(() => {
      const address = page && !page.closed ? getOwnAddress(page) : undefined;
      const hasReturned = address !== undefined && isReturnLink(address);
      if (page && !page.closed && !hasReturned) return;
      clearInterval(timer);
      page?.close();
      resolve(address === undefined ? undefined : new URL(address).searchParams);
    }, LOOK_EVERY_MSEC);
  });
}
