import { fetchStatus } from "@/core/constants";
import { alertState } from "@/courses";
import type { WidgetValues } from "../values";

type Inputs = Pick<WidgetValues, "alertsData" | "alertsFetchStatus" | "currentAlertState">;

/** Data of the widget with upcoming live classes. */
export const AlertUtils = {
  constructData: ({ alertsData, alertsFetchStatus: status, currentAlertState }: Inputs) => ({
    alerts: alertsData ?? [],
    // A request for the lesson of a single alert doesn't mean that the list is loading.
    isLoading:
      (status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS) &&
      currentAlertState !== alertState.GETTING_ACTUAL_IDS &&
      !alertsData?.length,
    hasFailed: status === fetchStatus.FAILED && currentAlertState !== alertState.GETTING_ACTUAL_IDS,
  }),
};
