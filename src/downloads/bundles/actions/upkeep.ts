/*
 * Repairs disagreements between the first entry of the queue and the transfer that is really
 * running. One action is a repeated check, and the other takes up a transfer after a restart. Both
 * compare the id of that entry with getCurrentDownloadingFileId, and on a mismatch they stop the
 * transfer and let an action fail, clear or restart the entry.
 */
import { downloadState } from "@/core/enums";
import { describeError } from "@/core/log";
import type { Bundle } from "@/core/store";
import { downloadActions as actions, downloadStatus } from "@/courses";
import { getQueuedFile, getQueuedFileId, say } from "../../records/lookups";
import { getCurrentDownloadingFileId, getPreparedFileId } from "../../transfer/current";
import { reattachToDownload } from "../../transfer/reattach";
import { stopTransfer } from "../../transfer/stopTransfer";
import { reportTo } from "./reporting";

const { INPROGRESS, SUCCESS } = downloadState;

const doDownloadIntercheck: Bundle["doDownloadIntercheck"] =
  (appTime) =>
  async ({ dispatch, getState }) => {
    dispatch({ type: actions.UPDATE_INTERCHECK_TIME, params: { appTime } });
    const { downloadQueue, courses, hasCleanedUpHangedDownloads } = getState().downloadData;
    const [head] = downloadQueue;
    if (!head) {
      if (!hasCleanedUpHangedDownloads) dispatch({ type: actions.CLEANUP_HANGED_DOWNLOADS });
      return stopTransfer();
    }
    const file = getQueuedFile(courses, head);
    if (!file) {
      say("doDownloadIntercheck, invalid state, clearing invalid downloads");
      // The stop is begun before the records are cleared, but its promise is returned afterwards,
      // so the caller can still wait for it.
      const stopped = stopTransfer();
      dispatch({ type: actions.CLEAR_INVALID_DOWNLOADS });
      return stopped;
    }
    const fileId = getQueuedFileId(head);
    const running = getCurrentDownloadingFileId();
    // If A is first and in progress while B is running, the check goes on. It ends here if A
    // itself is running, or is prepared and still waits for its signed URL.
    if (file.downloadState !== INPROGRESS || running === fileId || getPreparedFileId() === fileId) return;
    say(
      "doDownloadIntercheck, current downloading file does not match, cancelling download, " +
        `fileId: ${fileId} currentDownloadingFileId: ${running}`,
    );
    const stopped = stopTransfer();
    const params = { fileId, downloadResult: downloadStatus.FAILED };
    if (head.courseId && head.sectionId && head.lessonId) dispatch({ type: actions.DOWNLOAD_FAILED, params });
    return stopped;
  };

const doReattachToExistingDownloads: Bundle["doReattachToExistingDownloads"] = () => async (context) => {
  const { dispatch, getState } = context;
  dispatch({ type: actions.REATTACHING_TO_EXISTING_DOWNLOADS });
  const { downloadQueue, courses } = getState().downloadData;
  const [head] = downloadQueue;
  const file = head && getQueuedFile(courses, head);
  const isUnderWay = file?.downloadState === INPROGRESS || file?.downloadState === SUCCESS;
  // Without a usable id, the entry is cleared below, and reattachToDownload is called with
  // undefined.
  const fileId = head && isUnderWay ? getQueuedFileId(head) : undefined;
  if (head && !fileId) dispatch({ type: actions.CLEAR_INVALID_DOWNLOADS });
  try {
    await reattachToDownload(fileId, file?.downloadPath, reportTo(context));
  } catch (error) {
    say(`reattach failed, ${describeError(error)}`);
  }
  // Success is judged by the transfer that is now current, so an error caught above leads to the
  // same fallback as a missing transfer.
  if (fileId && getCurrentDownloadingFileId() === fileId) {
    const params = { isTopDownloadInQActive: true, fileIdOfTopDownloadInQ: fileId };
    dispatch({ type: actions.REATTACH_TO_DOWNLOADS_COMPLETED, params });
    return;
  }
  // The stop has to finish before the restart is dispatched, or it could hit the new transfer.
  await stopTransfer();
  if (fileId) dispatch({ type: actions.RESTART_TOP_DOWNLOAD_IN_Q });
  dispatch({ type: actions.REATTACH_TO_DOWNLOADS_COMPLETED, params: {} });
};

export const upkeepActions = {
  doDownloadIntercheck,
  doReattachToExistingDownloads,
} satisfies Partial<Bundle>;
