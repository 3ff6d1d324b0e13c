import { getAppRoute, openAppLink } from '@/platform/app-links';
import { openPage } from '@/platform/browser';
import { openOutside } from '@/platform/links';

/** People write addresses without their beginning. */
export function prependHttp(url: string) {
  const address = url.trim();
  return /^[a-z][a-z0-9+.-]*:(\/\/|[^\d])/i.test(address) ? address : `http://${address}`;
}

/** Shows a web page over the current screen; what isn't a web page goes to the app that it belongs to. */
export function openURLEmbedded(url: string) {
  const address = prependHttp(url);
  void (/^https?:/i.test(address) ? openPage(address) : openOutside(address));
}

/** Opens a link that came with content: a page of this app in the app. */
export function openURLInAppOrEmbedded(url: string) {
  if (getAppRoute(url)) openAppLink(url);
  else openURLEmbedded(url);
}
