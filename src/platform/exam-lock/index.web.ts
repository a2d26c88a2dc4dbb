import { openFeed } from "../feed";
import type { ExamLock } from "./contract";

const listeners = new Set<() => void>();

const feed = openFeed("examLock", {
  hasAccess: false,
  isPinned: false,
  isWatched: false,
  asked: [],
  leave: () => {
    if (feed.isWatched) for (const listener of listeners) listener();
  },
});

/** Browsers can't lock the screen, but tests can simulate a phone that does. */
export const examLock: ExamLock = {
  hasDndAccess: async () => feed.hasAccess,
  requestDndAccess: () => void feed.asked.push("access"),
  isAppPinnned: async () => feed.isPinned,
  pinApp: () => void feed.asked.push("pin"),
  startSecureTestModeDetection: () => {
    feed.isWatched = true;
  },
  stopSecureTestModeDetection: () => {
    feed.isWatched = false;
  },
  onExit: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
