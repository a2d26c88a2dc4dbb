import { permissions } from "../permissions";

const PRESSED = "a file field is pressed";

/**
 * Runs in a page that has begun. At a file field Android offers the camera only while the app may use it, and one that
 * wants a photo of the camera alone opens nothing without, and never again. So the app asks before the field opens, except where it wants documents or sound: those need no camera, and
 * the camera alone would open nothing for them.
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

/** The script that lets the field open, once the learner has answered. */
export async function askForCamera(): Promise<string> {
  const state = await permissions.request("camera").catch(() => "unavailable");
  return `openFileField(${state === "granted"});`;
}
