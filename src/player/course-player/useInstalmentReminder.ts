import { useEffect } from "react";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";
import { dueDateText, isDueSoon, isOverdue } from "./instalment";

/**
 * Maps a course id to the `lastFetchTime` of the course data for which the learner has been reminded, so that there is
 * only one reminder after each fetch.
 */
const reminded = new Map<number, number>();

/**
 * Reminds the learner of a due instalment once after each fetch of the course. Returns whether the instalment is
 * overdue.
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
