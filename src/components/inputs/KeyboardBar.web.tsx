import type { ReactNode } from 'react';

/** A browser makes room for its keyboard. A tap on the bar must leave the focus in the text. */
export function KeyboardBar({ children }: { children: ReactNode }) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only keeps a tap from moving the focus.
    <div onMouseDown={(event) => event.preventDefault()}>{children}</div>
  );
}
