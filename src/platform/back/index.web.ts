import { exposeControls } from "../simulated-device";
import type { Back } from "./contract";

let handlers: (() => boolean)[] = [];

const press = () => [...handlers].reverse().some((handler) => handler());
const controls = exposeControls("back", { press, hasExited: false });

const isTyping = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

// Escape first removes the focus from a text field, just as the phone's back key first closes the keyboard.
// Text fields stop the propagation of key events, so this listener uses the capture phase.
window.addEventListener(
  "keydown",
  (event) => {
    if (event.key === "Escape" && isTyping(event.target)) event.target.blur();
  },
  true,
);

// If a dialog is open, it handles Escape itself and calls `preventDefault`, so the key press is ignored here.
window.addEventListener("keydown", (event) => {
  if (event.key === "Escape" && !event.defaultPrevented) press();
});

// The browser's back button acts as the phone's back key. For this, the page adds a spare history entry, which the back
// button removes instead of leaving the page.
let hasSpare = false;
function keepSpare() {
  if (hasSpare) return;
  hasSpare = true;
  history.pushState(null, "");
}
window.addEventListener("pointerdown", keepSpare);
// A click in an iframe sends no event to this window, but it moves the focus into the iframe.
window.addEventListener("blur", () => {
  if (document.activeElement instanceof HTMLIFrameElement) keepSpare();
});
window.addEventListener("popstate", () => {
  hasSpare = false;
  if (press()) keepSpare();
  else history.back();
});

export const back: Back = {
  subscribe: (handler) => {
    const own = () => handler();
    handlers.push(own);
    return () => {
      handlers = handlers.filter((other) => other !== own);
    };
  },
  exitApp: () => {
    controls.hasExited = true;
  },
};
