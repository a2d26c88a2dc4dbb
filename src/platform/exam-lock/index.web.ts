/*
 * Simulates the lock through one shared `controls` object, which the lock's methods read and tests
 * change. Requests for access or pinning are only recorded in `asked`; they leave `hasAccess` and
 * `isPinned` as they were.
 */
import { exposeControls } from "../simulated-device";
import type { ExamLock } from "./contract";

const listeners = new Set<() => void>();

const controls = exposeControls("examLock", {
  hasAccess: false,
  isPinned: false,
  isWatched: false,
  asked: [],
  leave: () => {
    // Without running detection, leaving is ignored even if listeners are registered.
    if (controls.isWatched) for (const listener of listeners) listener();
  },
});

/** Browsers can't be locked for an exam, but tests can simulate a phone that can. */
export const examLock: ExamLock = {
  hasDndAccess: async () => controls.hasAccess,
  requestDndAccess: () => void controls.asked.push("access"),
  isAppPinnned: async () => controls.isPinned,
  pinApp: () => void controls.asked.push("pin"),
  startSecureTestModeDetection: () => {
    controls.isWatched = true;
  },
  stopSecureTestModeDetection: () => {
    controls.isWatched = false;
  },
  onExit: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
