/**
 * Called when the text that is being typed is about to be replaced, up to the cursor: a browser would put the cursor at
 * the text's end.
 */
export function keepCursor() {
  const field = document.activeElement;
  if (!(field instanceof HTMLTextAreaElement || field instanceof HTMLInputElement)) return;
  const behind = field.value.length - (field.selectionEnd ?? 0);
  queueMicrotask(() => {
    const cursor = field.value.length - behind;
    field.setSelectionRange(cursor, cursor);
  });
}
