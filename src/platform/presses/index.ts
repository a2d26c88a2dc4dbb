import { openStore } from "../storage";

const KEPT = 20;

/**
 * Whether nobody has heard of this press on a notification yet. The system and its libraries tell of one again: when the
 * app's screen is built anew, when its code starts anew, when it is opened from the list of recent apps.
 */
export function isNewPress(id: string): boolean {
  const store = openStore("presses");
  const known: string[] = JSON.parse(store.getString("known") ?? "[]");
  if (known.includes(id)) return false;
  try {
    store.set("known", JSON.stringify([...known, id].slice(-KEPT)));
  } catch {
    // Without room on the phone the press counts all the same.
  }
  return true;
}
