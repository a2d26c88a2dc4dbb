import { fetchStatus } from "@/core/constants";
import { alertState } from "@/courses";
import type { WidgetValues } from "../values";

type Inputs = Pick<WidgetValues, "alertsData" | "alertsFetchStatus" | "currentAlertState">;

/** Live classes to come. */
export const AlertUtils = {
  constructData: ({ alertsData, alertsFetchStatus: status, currentAlertState }: Inputs) => ({
    alerts: alertsData ?? [],
    // Looking up where one of them leads is not loading.
    isLoading:
      (status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS) &&
      currentAlertState !== alertState.GETTING_ACTUAL_IDS &&
      !alertsData?.length,
    hasFailed: status === fetchStatus.FAILED && currentAlertState !== alertState.GETTING_ACTUAL_IDS,
  }),
};
