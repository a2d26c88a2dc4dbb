import type { ActionContext } from "@/core/store";
import { downloadActions as actions, downloadStatus } from "@/courses";
import { downloadError } from "@/ui-mobile/enums";
import type { DownloadReport } from "../../transfer/models";

const { STARTED, INPROGRESS, SUCCESS, FAILED } = downloadStatus;

/** Turns what the downloader reports into the bundle's actions. What breaks off with the network waits for its return. */
export const reportTo =
  ({ dispatch, store }: Pick<ActionContext, "dispatch" | "store">): DownloadReport =>
  (...report) => {
    const [fileId, status, value] = report;
    if (status === STARTED)
      dispatch({ type: actions.DOWNLOAD_STARTED, params: { fileId, expectedBytes: value } });
    if (status === INPROGRESS)
      dispatch({ type: actions.DOWNLOAD_PROGRESS, params: { fileId, percentage: value } });
    if (status === SUCCESS)
      dispatch({
        type: actions.DOWNLOAD_SUCCESS,
        params: { fileId, downloadResult: SUCCESS, targetPath: value },
      });
    if (status === FAILED && value === downloadError.NO_INTERNET && !store.selectIsOnline())
      dispatch({ type: actions.RESTART_TOP_DOWNLOAD_IN_Q });
    else if (status === FAILED)
      dispatch({
        type: actions.DOWNLOAD_FAILED,
        params: { fileId, downloadResult: FAILED, errorCode: value },
      });
  };
