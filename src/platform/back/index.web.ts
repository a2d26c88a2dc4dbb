import { openFeed } from "../feed";
import type { Back } from "./contract";

let handlers: (() => boolean)[] = [];

const press = () => [...handlers].reverse().some((handler) => handler());
const feed = openFeed("back", { press, hasExited: false });

// An open dialog keeps its Escape to itself.
window.addEventListener("keydown", (event) => {
  if (event.key === "Escape" && !event.defaultPrevented) press();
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
