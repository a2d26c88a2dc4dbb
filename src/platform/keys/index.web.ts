import type { Keys } from "./contract";

/**
 * Maps each key to a selector for the elements that this module clicks when the key is pressed. These are links without
 * an `href` and custom controls, which browsers don't click by themselves.
 */
const unserved: Record<string, string> = {
  Enter: "[role=link]:not(a)",
  " ": ":is([role=checkbox], [role=radio], [role=switch], [role=tab], [role=option]):not(input)",
};

function press(event: KeyboardEvent): void {
  const element = event.target as HTMLElement;
  if (!unserved[event.key] || !element.matches?.(unserved[event.key])) return;
  // By default, the space key would also scroll the page.
  event.preventDefault();
  if (!event.repeat) element.click();
}

export const keys: Keys = {
  // The capture phase is needed because the focused view may stop the propagation of the event.
  supplyPresses: () => document.addEventListener("keydown", press, true),
};
