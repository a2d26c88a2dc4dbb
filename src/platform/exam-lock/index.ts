import type { ExamLock } from "./contract";

const nothing = () => undefined;

/** This build can't lock phones. Access is never granted, so exams that need the lock don't start. */
export const examLock: ExamLock = {
  hasDndAccess: async () => false,
  requestDndAccess: nothing,
  isAppPinnned: async () => false,
  pinApp: nothing,
  startSecureTestModeDetection: nothing,
  stopSecureTestModeDetection: nothing,
  onExit: () => nothing,
};
