import type { Keys } from "./contract";

/**
 * Elements that browsers don't press by themselves, by the key that presses them: links without an `href`, and custom
 * controls.
 */
const unserved: Record<string, string> = {
  Enter: "[role=link]:not(a)",
  " ": ":is([role=checkbox], [role=radio], [role=switch], [role=tab], [role=option]):not(input)",
};

function press(event: KeyboardEvent): void {
  const element = event.target as HTMLElement;
  if (!unserved[event.key] || !element.matches?.(unserved[event.key])) return;
  // Space would also scroll the page.
  event.preventDefault();
  if (!event.repeat) element.click();
}

export const keys: Keys = {
  // The capture phase is needed because the views stop the event.
  supplyPresses: () => document.addEventListener("keydown", press, true),
};
