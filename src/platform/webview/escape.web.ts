// A frame keeps its key presses to itself, so its page reports Escape, which is the back key. As elsewhere in the app,
// the first press in a field only takes the focus out of it.
export const ESCAPE_REPORTS = `addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  const field = event.target.closest('input, textarea, [contenteditable]');
  if (field) field.blur();
  else parent.postMessage({ key: 'Escape' }, '*');
});`;

export const isEscapeReport = (data: unknown): boolean =>
  (data as { key?: unknown } | null)?.key === "Escape";

/** Repeats the key press on the frame, from where it reaches the views around the frame. */
export const repeatEscape = (frame: HTMLIFrameElement) =>
  frame.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", bubbles: true, cancelable: true }));
