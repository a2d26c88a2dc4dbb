/*
 * Turns each download action into changes of the download state. `downloadsReducer` copies the
 * state and passes the copy to the handler for the action's type, and most of the work on records
 * and queue is left to the helpers in `records`. Handlers that take `downloadQueue` out of the
 * state rely on helpers that change that array in place, while those that replace the queue need
 * the whole `data` object. The flags set here for restoring and scanning are the ones that the
 * reactors wait for.
 */
import { cacheRestoreState, notifications, scanDownloadState } from "@/core/constants";
import { downloadError, downloadState, reattachState } from "@/core/enums";
import { type Action, type Changes, changeBy } from "@/core/store";
import { downloadActions as actions } from "@/courses";
import type { DownloadData } from "../models";
import { getQueuedFile } from "../records/lookups";
import { makeDownloadData } from "../records/makeRecords";
import { clearInvalidDownloadRequestsFromQueue, removeAllMatchesFromQueue } from "../records/queue";
import { addNewDownloads } from "../records/queueing";
import { cleanupHangedDownloads, removeFromDownloads, removeNonSuccessDownloads } from "../records/removal";
import {
  handleDownloadProgress,
  handleDownloadResult,
  handleDownloadStart,
  startDownload,
} from "../records/reports";
import { courseScannedData } from "../records/scanMemory";

/** Each handler gets a shallow copy of the state, and mutates the nested records in place. */
const changes: Changes<DownloadData, void> = {
  [actions.QUEUE_DOWNLOAD]: (data, { params: { downloadData, isTrial, isFreeCourse, userId } }) => {
    const { courseId, sections } = downloadData;
    addNewDownloads(data.downloadQueue, data.courses, courseId, sections, isTrial, isFreeCourse, userId);
    // False means that files may be pending again, so that a later cleanup has something to do.
    data.hasCleanedUpHangedDownloads = false;
  },
  [actions.START_DOWNLOAD]: ({ downloadQueue, courses }, { params: { fileId } }) =>
    startDownload(downloadQueue, courses, fileId),
  [actions.DOWNLOAD_STARTED]: ({ downloadQueue, courses }, { params: { fileId, expectedBytes } }) =>
    handleDownloadStart(fileId, downloadQueue, courses, expectedBytes, false),
  [actions.DOWNLOAD_PROGRESS]: ({ downloadQueue, courses }, { params: { fileId, percentage } }) =>
    handleDownloadProgress(fileId, downloadQueue, courses, percentage),
  [actions.DOWNLOAD_SUCCESS]: (
    { downloadQueue, courses },
    { params: { fileId, downloadResult, targetPath } },
  ) => handleDownloadResult(fileId, downloadQueue, courses, downloadResult, targetPath),
  [actions.DOWNLOAD_FAILED]: (data, { params: { fileId, downloadResult, errorCode } }) => {
    // No target path is passed, unlike for a successful download.
    handleDownloadResult(fileId, data.downloadQueue, data.courses, downloadResult);
    const { FILE_NOT_FOUND, STORAGE_FULL } = downloadError;
    // FILE_NOT_FOUND is stored as STORAGE_FULL. Other codes are kept as they are, and a missing
    // code stays undefined.
    data.downloaderError = errorCode === FILE_NOT_FOUND ? STORAGE_FULL : errorCode;
  },
  // Records and queue are separate, so both must be cleared. An entry left without its record
  // would stay in the queue until it reached the head and was dropped there.
  [actions.DELETE_DOWNLOAD]: (data, { params: { courseId, sectionId, lessonId } }) => {
    removeFromDownloads(data.courses, courseId, sectionId, lessonId);
    removeAllMatchesFromQueue(data, courseId, sectionId, lessonId);
  },
  // Unlike a deletion, this keeps the files that are already complete, and only lessons without
  // such a file lose their records.
  [actions.CANCEL_DOWNLOAD]: (data, { params: { courseId, sectionId, lessonId } }) => {
    removeNonSuccessDownloads(data.courses, courseId, sectionId, lessonId);
    removeAllMatchesFromQueue(data, courseId, sectionId, lessonId);
  },
  [actions.CLEAR_INVALID_DOWNLOADS]: ({ downloadQueue, courses }) =>
    clearInvalidDownloadRequestsFromQueue(downloadQueue, courses),
  [actions.CLEANUP_HANGED_DOWNLOADS]: (data) => {
    data.hasCleanedUpHangedDownloads = true;
    // Pending files must also be marked as failed when the queue is emptied. A file left as QUEUED
    // would be in no queue, and a new request would skip it, because only failed or unknown files
    // are added.
    data.downloadQueue = [];
    cleanupHangedDownloads(data);
  },
  [actions.CLEAR_DOWNLOADER_ERROR]: (data) => {
    data.downloaderError = downloadError.INVALID;
  },

  [actions.RESTORE_DATA_FROM_CACHE]: (data) => {
    // RESTORING is neither NOT_RESTORED nor RESTORED, so the restore isn't requested twice and the
    // scan still waits.
    data.cacheRestoreState = cacheRestoreState.RESTORING;
  },
  [actions.INIT_WITH_RESTORED_DATA]: (
    data,
    { params: { courses, downloadQueue, userPrefferedDir, downloadQuality } },
  ) => {
    data.cacheRestoreState = cacheRestoreState.RESTORED;
    // The restored records and queue replace the ones in memory; nothing is merged.
    data.courses = courses;
    data.downloadQueue = downloadQueue;
    data.userSelectedStorageDir = userPrefferedDir ?? null;
    // Without a stored quality, the current one is kept, which is BEST in a new state.
    if (downloadQuality) data.downloadQuality = downloadQuality;
  },

  [actions.REATTACHING_TO_EXISTING_DOWNLOADS]: (data) => {
    data.reattachDownloadState = reattachState.ATTACHING;
  },
  [actions.REATTACH_TO_DOWNLOADS_COMPLETED]: (data, { params: { fileIdOfTopDownloadInQ } }) => {
    data.reattachDownloadState = reattachState.ATTACHED;
    // Without a file id, only the reattach state changes, and the queue and records stay as they
    // are.
    if (fileIdOfTopDownloadInQ)
      handleDownloadStart(fileIdOfTopDownloadInQ, data.downloadQueue, data.courses, 0, true);
  },
  [actions.RESTART_TOP_DOWNLOAD_IN_Q]: ({ downloadQueue: [head], courses }) => {
    const file = head && getQueuedFile(courses, head);
    // The entry keeps its place at the head. Since its file is no longer INPROGRESS, the reactor
    // can request the download again.
    if (file) file.downloadState = downloadState.QUEUED;
  },

  [actions.SCAN_FOR_DOWNLOADS]: (data, { params: { userSelectedDownloadDir } }) => {
    // `courseScannedData` is kept in a module outside the store, so this handler changes more than
    // `data`. The course versions noted earlier are forgotten before the new scan.
    courseScannedData.userSelectedDir = userSelectedDownloadDir;
    courseScannedData.courseVersionMap = {};
    data.scanDownloadsState = scanDownloadState.SCANNING;
  },
  [actions.SCAN_DOWNLOADS_COMPLETED]: (data) => {
    data.scanDownloadsState = scanDownloadState.SCANNED;
  },
  // The empty handler still counts as a known type, so the reducer returns a new state object with
  // the same contents.
  [actions.RESYNC_DOWNLOADS]: () => {},
  [actions.UPDATE_INTERCHECK_TIME]: (data, { params: { appTime } }) => {
    data.lastIntercheckTime = appTime;
  },

  [notifications.STORAGE_DIR_CHANGED]: (data, { params: { path } }) => {
    data.userSelectedStorageDir = path;
  },
  [notifications.DOWNLOAD_QUALITY_CHANGED]: (data, { params: { downloadQuality } }) => {
    data.downloadQuality = downloadQuality;
  },
  [notifications.STORAGE_PERMISSION_GRANTED]: (data) => {
    // With empty records and NOT_SCANNED, the scan reactor asks for a full scan as soon as the
    // cache is restored.
    data.courses = {};
    data.scanDownloadsState = scanDownloadState.NOT_SCANNED;
  },
};

export function downloadsReducer(state: DownloadData = makeDownloadData(), action: Action): DownloadData {
  // `hasOwn` ignores inherited names such as `toString`. For an unknown type the same object is
  // returned, so comparisons by reference see no change.
  if (!Object.hasOwn(changes, action.type)) return state;
  const data = { ...state };
  changeBy(changes, data, action);
  return data;
}
