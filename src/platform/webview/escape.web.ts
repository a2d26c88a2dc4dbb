// Key presses in an iframe don't reach the app, so the page reports Escape, which acts as the back key. As elsewhere in
// the app, the first press in a text field only removes the focus from the field.
export const ESCAPE_REPORTS = `addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  const field = event.target.closest('input, textarea, [contenteditable]');
  if (field) field.blur();
  else parent.postMessage({ key: 'Escape' }, '*');
});`;

export const isEscapeReport = (data: unknown): boolean =>
  (data as { key?: unknown } | null)?.key === "Escape";

/**
 * Dispatches the key press on the iframe element, so that it bubbles up to the surrounding views. `keyup` is dispatched
 * as well, because dialogs close when the key is released.
 */
export function repeatEscape(frame: HTMLIFrameElement): void {
  for (const type of ["keydown", "keyup"])
    frame.dispatchEvent(new KeyboardEvent(type, { key: "Escape", bubbles: true, cancelable: true }));
}
