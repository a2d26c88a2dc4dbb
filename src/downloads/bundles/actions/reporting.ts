import { downloadError } from "@/core/enums";
import type { ActionContext } from "@/core/store";
import { downloadActions as actions, downloadStatus } from "@/courses";
import type { DownloadReport } from "../../transfer/models";

const { STARTED, INPROGRESS, SUCCESS, FAILED } = downloadStatus;

/**
 * Dispatches the downloader's reports as actions. If a download fails because the phone is offline, the file stays
 * first in the queue and its download is restarted when the phone is online again.
 */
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
