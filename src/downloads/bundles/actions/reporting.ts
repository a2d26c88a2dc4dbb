import type { Dispatch } from "@/core/store";
import { downloadActions as actions, downloadStatus } from "@/courses";
import type { DownloadReport } from "../../transfer/models";

const { STARTED, INPROGRESS, SUCCESS, FAILED } = downloadStatus;

/** Turns what the downloader reports into the bundle's actions. */
export const reportTo =
  (dispatch: Dispatch): DownloadReport =>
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
    if (status === FAILED)
      dispatch({
        type: actions.DOWNLOAD_FAILED,
        params: { fileId, downloadResult: FAILED, errorCode: value },
      });
  };
