import { Component, type ErrorInfo, type ReactNode, useEffect } from 'react';
import { useIntl } from 'react-intl';
import { captureException } from './crash-reports';
import { DialogCard, DialogLayer, type Frame } from './DialogCard';
import { noteFormerView, noteNewView } from './double-taps';
import { hideKeyboard } from './keyboard';
import { createLiveValue } from './live-value';
import { showToast } from './toast';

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
  /** Without an answer, whether the person could leave it or not. */
  end: () => void;
}

const dialogs = createLiveValue<readonly Dialog[]>([]);
let nextId = 0;

/** Shows a card over everything until it calls `close` or the person dismisses it. */
export function openDialog(render: (close: () => void) => ReactNode, { onDismiss, ...options }: DialogOptions = {}) {
  // It would lie over the dialog, and take its first tap.
  void hideKeyboard();
  const id = nextId++;
  const close = () => {
    dialogs.set(dialogs.get().filter((dialog) => dialog.id !== id));
    noteFormerView();
  };
  const dismiss = () => {
    close();
    onDismiss?.();
  };
  const dialog = { ...options, content: render(close), id, onDismiss: onDismiss && dismiss, end: dismiss };
  dialogs.set([...dialogs.get(), dialog]);
  noteNewView();
}

/** The way back leads out of the topmost dialog first, unless it needs an answer. False when none is open. */
export function leaveDialog(): boolean {
  const dialog = dialogs.get().at(-1);
  dialog?.onDismiss?.();
  return dialog !== undefined;
}

interface BoundaryProps {
  children: ReactNode;
  /** Said in place of the dialog. */
  failure: string;
  onFail: () => void;
}

/** A crash inside a dialog ends the dialog, not the app. */
class DialogBoundary extends Component<BoundaryProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { componentStack });
    showToast(this.props.failure);
    this.props.onFail();
  }

  override render() {
    return !this.state.isBroken && this.props.children;
  }
}

/** Android may end the app's window and keep its scripts: what was open mustn't lie over the next window's home. */
function endAll() {
  for (const { end } of dialogs.get()) end();
}

/** Draws the dialogs that the platform lacks. Stands once, above all screens. */
export function DialogHost() {
  const intl = useIntl();
  useEffect(() => endAll, []);
  const failure = intl.formatMessage({
    id: 'suite-alerts-errors-internal-error',
    defaultMessage: 'Something went wrong. Try again.',
  });
  return dialogs.useValue().map((dialog) => (
    <DialogBoundary failure={failure} key={dialog.id} onFail={dialog.end}>
      <DialogLayer onDismiss={dialog.onDismiss}>
        {dialog.isFull ? dialog.content : <DialogCard {...dialog} />}
      </DialogLayer>
    </DialogBoundary>
  ));
}
