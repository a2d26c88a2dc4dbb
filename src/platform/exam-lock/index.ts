import type { ExamLock } from "./contract";

const nothing = () => undefined;

/** This build brings nothing that locks a phone, so it gets no access and no exam begins behind a lock. */
export const examLock: ExamLock = {
  hasDndAccess: async () => false,
  requestDndAccess: nothing,
  isAppPinnned: async () => false,
  pinApp: nothing,
  startSecureTestModeDetection: nothing,
  stopSecureTestModeDetection: nothing,
  onExit: () => nothing,
};
