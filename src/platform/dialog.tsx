import type { ReactNode } from 'react';
import { DialogCard, DialogLayer, type Frame } from './DialogCard';
import { createLiveValue } from './live-value';

interface DialogOptions {
  /** Hangs the dialog, as a menu, under what was tapped. */
  anchor?: Frame;
  /** Fills the window, without a card. */
  isFull?: boolean;
  /** Called when the person leaves the dialog without an answer; without it only an answer closes it. */
  onDismiss?: () => void;
}

interface Dialog extends DialogOptions {
  content: ReactNode;
  id: number;
}

const dialogs = createLiveValue<readonly Dialog[]>([]);
let nextId = 0;

/** Shows a card over everything until it calls `close` or the person dismisses it. */
export function openDialog(render: (close: () => void) => ReactNode, { onDismiss, ...options }: DialogOptions = {}) {
  const id = nextId++;
  const close = () => dialogs.set(dialogs.get().filter((dialog) => dialog.id !== id));
  const dismiss = () => {
    close();
    onDismiss?.();
  };
  dialogs.set([...dialogs.get(), { ...options, content: render(close), id, onDismiss: onDismiss && dismiss }]);
}

/** The way back leads out of the topmost dialog first, unless it needs an answer. False when none is open. */
export function leaveDialog(): boolean {
  const dialog = dialogs.get().at(-1);
  dialog?.onDismiss?.();
  return dialog !== undefined;
}

/** Draws the dialogs that the platform lacks. Stands once, above all screens. */
export function DialogHost() {
  return dialogs.useValue().map((dialog) => (
    <DialogLayer key={dialog.id} onDismiss={dialog.onDismiss}>
      {dialog.isFull ? dialog.content : <DialogCard {...dialog} />}
    </DialogLayer>
  ));
}
