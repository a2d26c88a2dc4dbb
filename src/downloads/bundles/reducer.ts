import { cacheRestoreState, notifications, scanDownloadState } from "@/core/constants";
import type { Action } from "@/core/store";
import { downloadActions as actions } from "@/courses";
import { downloadError, downloadState, reattachState } from "@/ui-mobile/enums";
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

/** Changes a new copy of the state. The records below it are changed where they stand. */
type Change = (data: DownloadData, params: Action["params"]) => void;

const forgetRecords: Change = (data) => {
  data.courses = {};
  data.scanDownloadsState = scanDownloadState.NOT_SCANNED;
};

const changes: Record<string, Change> = {
  [actions.QUEUE_DOWNLOAD]: (
    data,
    { downloadData: { courseId, sections }, isTrial, isFreeCourse, userId },
  ) => {
    addNewDownloads(data.downloadQueue, data.courses, courseId, sections, isTrial, isFreeCourse, userId);
    data.hasCleanedUpHangedDownloads = false;
  },
  [actions.START_DOWNLOAD]: ({ downloadQueue, courses }, { fileId }) =>
    startDownload(downloadQueue, courses, fileId),
  [actions.DOWNLOAD_STARTED]: ({ downloadQueue, courses }, { fileId, expectedBytes }) =>
    handleDownloadStart(fileId, downloadQueue, courses, expectedBytes, false),
  [actions.DOWNLOAD_PROGRESS]: ({ downloadQueue, courses }, { fileId, percentage }) =>
    handleDownloadProgress(fileId, downloadQueue, courses, percentage),
  [actions.DOWNLOAD_SUCCESS]: ({ downloadQueue, courses }, { fileId, downloadResult, targetPath }) =>
    handleDownloadResult(fileId, downloadQueue, courses, downloadResult, targetPath),
  [actions.DOWNLOAD_FAILED]: (data, { fileId, downloadResult, errorCode }) => {
    handleDownloadResult(fileId, data.downloadQueue, data.courses, downloadResult);
    const { FILE_NOT_FOUND, STORAGE_FULL } = downloadError;
    data.downloaderError = errorCode === FILE_NOT_FOUND ? STORAGE_FULL : errorCode;
  },
  [actions.DELETE_DOWNLOAD]: (data, { courseId, sectionId, lessonId }) => {
    removeFromDownloads(data.courses, courseId, sectionId, lessonId);
    removeAllMatchesFromQueue(data, courseId, sectionId, lessonId);
  },
  [actions.CANCEL_DOWNLOAD]: (data, { courseId, sectionId, lessonId }) => {
    removeNonSuccessDownloads(data.courses, courseId, sectionId, lessonId);
    removeAllMatchesFromQueue(data, courseId, sectionId, lessonId);
  },
  [actions.CLEAR_INVALID_DOWNLOADS]: ({ downloadQueue, courses }) =>
    clearInvalidDownloadRequestsFromQueue(downloadQueue, courses),
  [actions.CLEANUP_HANGED_DOWNLOADS]: (data) => {
    data.hasCleanedUpHangedDownloads = true;
    data.downloadQueue = [];
    cleanupHangedDownloads(data);
  },
  [actions.CLEAR_DOWNLOADER_ERROR]: (data) => {
    data.downloaderError = downloadError.INVALID;
  },

  [actions.RESTORE_DATA_FROM_CACHE]: (data) => {
    data.cacheRestoreState = cacheRestoreState.RESTORING;
  },
  [actions.INIT_WITH_RESTORED_DATA]: (
    data,
    { courses, downloadQueue, userPrefferedDir, downloadQuality },
  ) => {
    data.cacheRestoreState = cacheRestoreState.RESTORED;
    data.courses = courses;
    data.downloadQueue = downloadQueue;
    data.userSelectedStorageDir = userPrefferedDir ?? null;
    if (downloadQuality) data.downloadQuality = downloadQuality;
  },

  [actions.REATTACHING_TO_EXISTING_DOWNLOADS]: (data) => {
    data.reattachDownloadState = reattachState.ATTACHING;
  },
  [actions.REATTACH_TO_DOWNLOADS_COMPLETED]: (data, { isTopDownloadInQActive, fileIdOfTopDownloadInQ }) => {
    data.reattachDownloadState = reattachState.ATTACHED;
    if (isTopDownloadInQActive)
      handleDownloadStart(fileIdOfTopDownloadInQ, data.downloadQueue, data.courses, 0, true);
  },
  [actions.RESTART_TOP_DOWNLOAD_IN_Q]: ({ downloadQueue: [head], courses }) => {
    const file = head && getQueuedFile(courses, head);
    if (file) file.downloadState = downloadState.QUEUED;
  },

  [actions.SCAN_FOR_DOWNLOADS]: (data, { userSelectedDownloadDir }) => {
    courseScannedData.userSelectedDir = userSelectedDownloadDir;
    courseScannedData.courseVersionMap = {};
    data.scanDownloadsState = scanDownloadState.SCANNING;
  },
  [actions.SCAN_DOWNLOADS_COMPLETED]: (data) => {
    data.scanDownloadsState = scanDownloadState.SCANNED;
  },
  [actions.RESYNC_DOWNLOADS]: () => {},
  [actions.UPDATE_INTERCHECK_TIME]: (data, { appTime }) => {
    data.lastIntercheckTime = appTime;
  },

  [notifications.STORAGE_DIR_CHANGED]: (data, { path }) => {
    data.userSelectedStorageDir = path;
  },
  [notifications.DOWNLOAD_QUALITY_CHANGED]: (data, { downloadQuality }) => {
    data.downloadQuality = downloadQuality;
  },
  [notifications.STORAGE_PERMISSION_GRANTED]: forgetRecords,
};

export function downloadsReducer(
  state: DownloadData = makeDownloadData(),
  { type, params = {} }: Action,
): DownloadData {
  const change = changes[type];
  if (!change) return state;
  const data = { ...state };
  change(data, params);
  return data;
}
