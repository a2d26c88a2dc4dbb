import type { PlayKey, PlayKeys } from "./contract";

const FIELDS = "input, textarea, select, [role=dialog]";
const SETS = "[role=tablist], [role=menu], [role=radiogroup], [role=listbox], [role=slider]";

/**
 * Maps each key to its command for the player. In elements that match `usedIn`, the key has another function and
 * doesn't control the player.
 */
const keys: Record<string, { tells: PlayKey; usedIn: string }> = {
  " ": { tells: "toggle", usedIn: "input, textarea, select, a, [role]" },
  ArrowLeft: { tells: "back", usedIn: `${FIELDS}, ${SETS}` },
  ArrowRight: { tells: "forward", usedIn: `${FIELDS}, ${SETS}` },
};

export const playKeys: PlayKeys = {
  subscribe: (listener) => {
    const hear = (event: KeyboardEvent) => {
      const { key, target, defaultPrevented, altKey, ctrlKey, metaKey } = event;
      const found = keys[key];
      if (!found || defaultPrevented || altKey || ctrlKey || metaKey) return;
      if (target instanceof Element && target.closest(found.usedIn)) return;
      if (listener(found.tells)) event.preventDefault();
    };
    window.addEventListener("keydown", hear);
    return () => window.removeEventListener("keydown", hear);
  },
};
