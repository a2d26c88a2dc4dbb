import { openStore } from "../storage";

const KEPT = 20;

/**
 * Whether a press on a notification is reported for the first time. Android and the notification libraries report the
 * same press again when the app's screen is recreated, when its JavaScript restarts, and when the app is opened from
 * the list of recent apps.
 */
export function isNewPress(id: string): boolean {
  const store = openStore("presses");
  const known: string[] = JSON.parse(store.getString("known") ?? "[]");
  if (known.includes(id)) return false;
  try {
    store.set("known", JSON.stringify([...known, id].slice(-KEPT)));
  } catch {
    // If the storage is full, the press on the notification is handled anyway.
  }
  return true;
}
