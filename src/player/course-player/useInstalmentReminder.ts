import { useEffect } from "react";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";
import { dueDateText, isDueSoon, isOverdue } from "./instalment";

/** For each course id, the `lastFetchTime` of the course data at the last reminder. */
const reminded = new Map<number, number>();

/**
 * Reminds the learner once after each fetch of the course if an instalment is due soon. Returns whether the
 * instalment is overdue.
 */
export function useInstalmentReminder(): boolean {
  const { t } = useTranslation("payment");
  const store = useStore("selectCurrentCourseDetails", "selectCurrentCourseFetchStatus");
  const { courseId, lastFetchTime, nextInstalmentPaymentDate: date } = store.currentCourseDetails ?? {};
  const isFetched = store.currentCourseFetchStatus === fetchStatus.SUCCESS;
  useEffect(() => {
    if (!isFetched || !courseId || !lastFetchTime || !date || !isDueSoon(date)) return;
    if (reminded.get(courseId) === lastFetchTime) return;
    reminded.set(courseId, lastFetchTime);
    const message = t("instalmentDueDateReminderbody", { dueDate: dueDateText(date) });
    alert(t("instalmentDueDateReminderTitle"), message, [{ text: t("common:ok") }], { cancelable: false });
  }, [isFetched, courseId, lastFetchTime, date, t]);
  return isOverdue(date);
}
