import { useEffect } from "react";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";
import type { ProductViewProps } from "./model";

/** Shows an alert if enrolling has failed. The page stays open, so that the learner can try again. */
export function useRefusedEnrolment({ data, callbacks }: Pick<ProductViewProps, "data" | "callbacks">): void {
  const { t } = useTranslation("common");
  const isRefused = data.enrollmentFetchStatus === fetchStatus.FAILED;
  const reason = data.errorData.enrollmentError?.errorMessage || t("payment:tryAgain");
  const forget = callbacks.errorCallbacks.onHandleEnrollmentErrRefresh;
  useEffect(() => {
    if (!isRefused) return;
    const options = { cancelable: true, onDismiss: forget };
    alert(t("crashError"), reason, [{ text: t("goBack"), onPress: forget }], options);
  }, [isRefused, reason, forget, t]);
}
