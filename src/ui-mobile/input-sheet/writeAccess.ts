import { askType, EnrollmentState } from "@/core/enums";
import type { TextKey } from "@/i18n";
import type { WriteAccess } from "./models";

const hasBought = ({ userEnrollmentState }: WriteAccess) => userEnrollmentState === EnrollmentState.PURCHASED;

/** Whether the learner may write. This includes typing, attaching files and sending. */
const canWrite = (access: WriteAccess): boolean =>
  Boolean(access.allowWriteAccess) || (hasBought(access) && !access.isCourseExpired);

interface Explanation {
  title: TextKey<"discussion">;
  message: TextKey<"discussion">;
  button: TextKey<"discussion">;
}

/** Returns why a learner can't write, or undefined if the learner can. */
export function explainLock(access: WriteAccess): Explanation | undefined {
  if (canWrite(access)) return undefined;
  const isAsking = access.type === askType.DISCUSSION_ASK;
  const buy = { message: isAsking ? "enrollToAsk" : "enrollToAddNotes", button: "common:ok" } as const;
  if (access.isCourseExpired) return { ...buy, title: "courseExpired" };
  const isFree = access.currentBundleId ? access.isBundleFree : access.isCourseFree;
  if (!isFree) return { ...buy, title: "bookmarkBuyCourseTitle" };
  return { title: "enrollError", message: isAsking ? "enrollErrorAsk" : "enrollErrorAddNotes", button: "OK" };
}
