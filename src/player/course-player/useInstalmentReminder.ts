import { useEffect, useRef } from "react";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";
import { dueDateText, isDueSoon, isOverdue } from "./instalment";

/** Reminds of an instalment once for each time that the course was fetched. Answers whether it is overdue. */
export function useInstalmentReminder(): boolean {
  const { t } = useTranslation("payment");
  const store = useStore("selectCurrentCourseDetails", "selectCurrentCourseFetchStatus");
  const date = store.currentCourseDetails?.nextInstalmentPaymentDate;
  const status = store.currentCourseFetchStatus;
  const last = useRef(status);
  useEffect(() => {
    const hasArrived = last.current === fetchStatus.IN_PROGRESS && status === fetchStatus.SUCCESS;
    last.current = status;
    if (!hasArrived || !date || !isDueSoon(date)) return;
    const message = t("instalmentDueDateReminderbody", { dueDate: dueDateText(date) });
    alert(t("instalmentDueDateReminderTitle"), message, [{ text: t("common:ok") }], { cancelable: false });
  }, [status, date, t]);
  return isOverdue(date);
}
