import { openFeed } from "../feed";
import type { Back } from "./contract";

let handlers: (() => boolean)[] = [];

const press = () => [...handlers].reverse().some((handler) => handler());
const feed = openFeed("back", { press, hasExited: false });

const isTyping = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

// As on the phone, the first press only puts the keyboard away. A field lets no key past, so it is caught before.
window.addEventListener(
  "keydown",
  (event) => {
    if (event.key === "Escape" && isTyping(event.target)) event.target.blur();
  },
  true,
);

// An open dialog keeps its Escape to itself.
window.addEventListener("keydown", (event) => {
  if (event.key === "Escape" && !event.defaultPrevented) press();
});

// The browser's back button is the phone's back key. The page keeps a spare entry of the history that a press uses up.
let hasSpare = false;
function keepSpare() {
  if (hasSpare) return;
  hasSpare = true;
  history.pushState(null, "");
}
window.addEventListener("pointerdown", keepSpare);
// A press inside a frame reaches only the frame's own page, but it takes the focus there.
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
    feed.hasExited = true;
  },
};
