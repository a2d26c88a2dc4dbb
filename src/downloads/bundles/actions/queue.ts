import { notifications } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { downloadActions as actions, getCourseidFromVirtualId, getVirtualCourseId } from "@/courses";
import { downloadState } from "@/ui-mobile/enums";
import type { DownloadTarget } from "../../models";
import { getDownloadedFileList, getQueuedFile, getQueuedFileId, isWanted, say } from "../../records/lookups";
import { deleteFiles } from "../../storage/deleteFiles";
import {
  cancelCurrentDownload,
  getCurrentDownloadingFileId,
  getPreparedFileId,
} from "../../transfer/current";
import { downloadFile } from "../../transfer/downloadFile";
import { reportTo } from "./reporting";

const { QUEUED, INPROGRESS } = downloadState;

const doQueueDownload: Bundle["doQueueDownload"] =
  (downloadData, isTrial, isFreeCourse, userId) =>
  ({ dispatch }) => {
    dispatch({ type: actions.QUEUE_DOWNLOAD, params: { downloadData, isTrial, isFreeCourse, userId } });
  };

const doStartDownload: Bundle["doStartDownload"] =
  (authToken, userId) =>
  ({ dispatch, getState }) => {
    const { downloadQueue, courses } = getState().downloadData;
    const [head] = downloadQueue;
    if (!head) return say("doStartDownload, no downloads to start");
    const file = getQueuedFile(courses, head);
    if (file?.downloadState === INPROGRESS) return;
    if (file?.downloadState !== QUEUED) {
      dispatch({ type: actions.CLEAR_INVALID_DOWNLOADS });
      return;
    }
    const fileId = getQueuedFileId(head);
    dispatch({ type: actions.START_DOWNLOAD, params: { fileId } });
    const order = {
      fileId,
      url: file.onlineUrl,
      path: file.downloadPath,
      alternateUrls: file.alternateOnlineUrls,
      userId,
      authToken,
      courseId: getCourseidFromVirtualId(head.courseId),
      lessonId: head.lessonId,
      contentPath: file.contentPath,
    };
    void downloadFile(order, reportTo(dispatch));
  };

/** Ends the current download if it belongs to what is given up. Gives the path of what has come of it. */
function stopIfWithin(virtualId: number, { sectionId, lessonId }: DownloadTarget): string | undefined {
  const current = getCurrentDownloadingFileId() ?? getPreparedFileId();
  const [course, section, lesson] = (current ?? "").split("_").map(Number);
  const isWithin = course === virtualId && isWanted(section, sectionId) && isWanted(lesson, lessonId);
  return isWithin ? cancelCurrentDownload() : undefined;
}

const doCancelDownload: Bundle["doCancelDownload"] =
  (target) =>
  async ({ dispatch }) => {
    const courseId = getVirtualCourseId(target.courseId, target.isTrial);
    const partialPath = stopIfWithin(courseId, target);
    dispatch({ type: actions.CANCEL_DOWNLOAD, params: { ...target, courseId } });
    if (partialPath) await deleteFiles([partialPath]);
  };

const doDeleteDownload: Bundle["doDeleteDownload"] =
  (target) =>
  async ({ dispatch, getState }) => {
    const courseId = getVirtualCourseId(target.courseId, target.isTrial);
    const partialPath = stopIfWithin(courseId, target);
    const { courses } = getState().downloadData;
    const stored = getDownloadedFileList(courses, courseId, target.sectionId, target.lessonId);
    dispatch({ type: actions.DELETE_DOWNLOAD, params: { ...target, courseId } });
    const paths = partialPath ? [partialPath, ...stored] : stored;
    if (paths.length) await deleteFiles(paths);
  };

const doClearDownloaderError: Bundle["doClearDownloaderError"] =
  () =>
  ({ dispatch }) => {
    dispatch({ type: actions.CLEAR_DOWNLOADER_ERROR });
  };

const doHandleStoragePermissionGrant: Bundle["doHandleStoragePermissionGrant"] =
  () =>
  ({ dispatch }) => {
    dispatch({ type: notifications.STORAGE_PERMISSION_GRANTED });
  };

export const queueActions = {
  doQueueDownload,
  doStartDownload,
  doCancelDownload,
  doDeleteDownload,
  doClearDownloaderError,
  doHandleStoragePermissionGrant,
} satisfies Partial<Bundle>;
