/** The service sends push messages to phones only. */
export const startPush = () => () => undefined;

export function setBadge(count: number) {
  // Only an installed web app has an icon.
  navigator.setAppBadge?.(count).catch(() => undefined);
}
