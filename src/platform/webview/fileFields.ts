import { permissions } from "../permissions";

const PRESSED = "a file field is pressed";

/**
 * Runs in a page when it starts to load. For a file field, Android only offers the camera if the app has the camera
 * permission. Without the permission, a field that only accepts new photos opens nothing, and never opens again. So the
 * app requests the permission before the field opens. Fields for documents or audio don't need the camera. They would
 * open nothing if they had the `capture` attribute, so this attribute is removed.
 */
export const holdFileFields = `if (!window.openFileField) {
  let held, opening;
  addEventListener("click", (event) => {
    const [field] = event.composedPath();
    const isOpening = field === opening;
    opening = undefined;
    if (field.type !== "file" || isOpening) return;
    const takesPhotos = /^$|image|[*]\\/[*]|[.](jpe?g|png|webp|heic)/i.test(field.accept);
    if (!takesPhotos) field.removeAttribute("capture");
    if (!takesPhotos && !/video/.test(field.accept)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    held = field;
    window.ReactNativeWebView.postMessage(${JSON.stringify(PRESSED)});
  }, true);
  window.openFileField = (mayPhotograph) => {
    if (!mayPhotograph) held.removeAttribute("capture");
    opening = held;
    held.click();
  };
}`;

export const isFileFieldPress = (text: unknown) => text === PRESSED;

/** Requests the camera permission, and returns a script that opens the pressed file field in the page. */
export async function askForCamera(): Promise<string> {
  const state = await permissions.request("camera").catch(() => "unavailable");
  return `openFileField(${state === "granted"});`;
}
