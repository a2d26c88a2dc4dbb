import type { Keys } from "./contract";

/** What a browser leaves to the page: links without an address, and controls that are drawn, each with its own key. */
const unserved: Record<string, string> = {
  Enter: "[role=link]:not(a)",
  " ": ":is([role=checkbox], [role=radio], [role=switch], [role=tab], [role=option]):not(input)",
};

function press(event: KeyboardEvent): void {
  const element = event.target as HTMLElement;
  if (!unserved[event.key] || !element.matches?.(unserved[event.key])) return;
  // Space would scroll the page as well.
  event.preventDefault();
  if (!event.repeat) element.click();
}

export const keys: Keys = {
  // Before the views hear of the key: they keep it to themselves.
  supplyPresses: () => document.addEventListener("keydown", press, true),
};
