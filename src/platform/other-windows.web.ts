/** Hears what the app's other windows in this browser say, as long as this one is open, and answers how to tell them. */
export function joinOtherWindows(onTold: (message: string) => void): (message: string) => void {
  // Browsers of before 2022 have none.
  if (typeof BroadcastChannel === 'undefined') return () => undefined;
  const channel = new BroadcastChannel('app');
  channel.onmessage = ({ data }: MessageEvent<string>) => onTold(data);
  return (message) => channel.postMessage(message);
}
