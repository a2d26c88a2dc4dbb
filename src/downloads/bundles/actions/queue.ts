/*
 * Provides the store actions that queue, start, cancel and delete downloads. The first entry of
 * the queue is the one being downloaded, and up to three entries behind it may be fetched early.
 * Cancelling and deleting follow a fixed order: stop the running transfer, update the state,
 * delete files, then drop early transfers that are no longer queued. State and file ids use the
 * virtual course id, which depends on whether the course is a trial.
 */
import { notifications } from "@/core/constants";
import { downloadState } from "@/core/enums";
import type { ActionContext, Bundle } from "@/core/store";
import { downloadActions as actions, getCourseidFromVirtualId, getVirtualCourseId } from "@/courses";
import type { DownloadQueueObject, DownloadSlideData, DownloadTarget } from "../../models";
import {
  getDownloadedFileList,
  getQueuedFile,
  getQueuedFileId,
  isWanted,
  lessonsBelow,
  say,
} from "../../records/lookups";
import { deleteFiles } from "../../storage/deleteFiles";
import { findStoredFilesOf } from "../../storage/scannedFiles";
import {
  cancelCurrentDownload,
  getCurrentDownloadingFileId,
  getPreparedFileId,
} from "../../transfer/current";
import { downloadFile, fetchEarly } from "../../transfer/downloadFile";
import { dropEarly } from "../../transfer/early";
import type { FileOrder } from "../../transfer/models";
import { reportTo } from "./reporting";

const { QUEUED, INPROGRESS } = downloadState;

/** Number of files whose transfers start early, while the first file in the queue is still being downloaded. */
const AHEAD = 3;

/**
 * The file id keeps the virtual course id of the queue entry, while `courseId` is converted back
 * to the real one.
 */
const orderOf = (
  entry: DownloadQueueObject,
  file: DownloadSlideData,
  learner: Pick<FileOrder, "authToken" | "userId">,
): FileOrder => ({
  ...learner,
  fileId: getQueuedFileId(entry),
  url: file.onlineUrl,
  path: file.downloadPath,
  alternateUrls: file.alternateOnlineUrls,
  courseId: getCourseidFromVirtualId(entry.courseId),
  lessonId: entry.lessonId,
  contentPath: file.contentPath,
});

/** Starts the transfers of the next files in the queue, while the first one is still being downloaded. */
function fetchNext({ getState, store }: Pick<ActionContext, "getState" | "store">): void {
  // Without a current download there is nothing to run ahead of, and the first entry has to be
  // started by `doStartDownload`.
  if (!getCurrentDownloadingFileId()) return;
  const { downloadQueue, courses } = getState().downloadData;
  const learner = { authToken: store.selectSharedAuthToken(), userId: store.selectSharedUserId() };
  // With the queue A, B, C, D, E this looks at B, C and D. An entry that isn't in the `QUEUED`
  // state is skipped, and E doesn't take its place.
  const orders = downloadQueue.slice(1, 1 + AHEAD).flatMap((entry) => {
    const file = getQueuedFile(courses, entry);
    return file?.downloadState === QUEUED ? orderOf(entry, file, learner) : [];
  });
  void fetchEarly(orders);
}

/**
 * Reads the queue when it is called, so it must run after the dispatch that removes entries.
 * Otherwise the removed files would still count as queued.
 */
const dropUnqueued = ({ getState }: Pick<ActionContext, "getState">): Promise<void> => {
  const queued = new Set(getState().downloadData.downloadQueue.map(getQueuedFileId));
  return dropEarly((fileId) => queued.has(fileId));
};

const doQueueDownload: Bundle["doQueueDownload"] =
  (downloadData, isTrial, isFreeCourse, userId) => (context) => {
    const params = { downloadData, isTrial, isFreeCourse, userId };
    context.dispatch({ type: actions.QUEUE_DOWNLOAD, params });
    // Comes after the dispatch, so that new entries close to the front of the queue are considered
    // at once.
    fetchNext(context);
  };

/**
 * Starts the first entry of the queue, and does nothing if that one is already in progress.
 * Calling it again during a download is therefore harmless.
 */
const doStartDownload: Bundle["doStartDownload"] = (authToken, userId) => (context) => {
  const { dispatch, getState } = context;
  const { downloadQueue, courses } = getState().downloadData;
  const [head] = downloadQueue;
  if (!head) return say("doStartDownload, no downloads to start");
  const file = getQueuedFile(courses, head);
  if (file?.downloadState === INPROGRESS) return;
  // The file has no record or is in another state, so it can't be started. This call only cleans
  // up the queue and doesn't go on to the next entry.
  if (file?.downloadState !== QUEUED) {
    dispatch({ type: actions.CLEAR_INVALID_DOWNLOADS });
    return;
  }
  const fileId = getQueuedFileId(head);
  // Marks the file as started before the transfer begins, so that a further call finds it in
  // progress and returns.
  dispatch({ type: actions.START_DOWNLOAD, params: { fileId } });
  const order = orderOf(head, file, { authToken, userId });
  // `fetchNext` checks again whether a download is current, because that may have changed by the
  // time the promise resolves.
  void downloadFile(order, reportTo(context)).then(() => fetchNext(context));
};

/**
 * Cancels the current download if it belongs to the given course, section or lesson. Returns the path of its partial
 * file.
 */
function stopIfWithin(virtualId: number, { sectionId, lessonId }: DownloadTarget): string | undefined {
  // A file that is prepared but not yet downloading can be cancelled too.
  const current = getCurrentDownloadingFileId() ?? getPreparedFileId();
  // The id `12_3_45` gives course 12, section 3 and lesson 45. The course part is the virtual id,
  // so callers must pass that one.
  const [course, section, lesson] = (current ?? "").split("_").map(Number);
  const isWithin = course === virtualId && isWanted(section, sectionId) && isWanted(lesson, lessonId);
  return isWithin ? cancelCurrentDownload() : undefined;
}

const doCancelDownload: Bundle["doCancelDownload"] = (target) => async (context) => {
  const courseId = getVirtualCourseId(target.courseId, target.isTrial);
  // Compares ids with the virtual course id and stops the transfer before the state changes. The
  // partial file is deleted afterwards, when nothing writes to it any more.
  const partialPath = stopIfWithin(courseId, target);
  context.dispatch({ type: actions.CANCEL_DOWNLOAD, params: { ...target, courseId } });
  if (partialPath) await deleteFiles([partialPath]);
  await dropUnqueued(context);
};

const doDeleteDownload: Bundle["doDeleteDownload"] = (target) => async (context) => {
  const { dispatch, getState } = context;
  const courseId = getVirtualCourseId(target.courseId, target.isTrial);
  const partialPath = stopIfWithin(courseId, target);
  const { courses } = getState().downloadData;
  // The recorded paths are collected before the dispatch below, which changes the records they
  // come from.
  const recorded = getDownloadedFileList(courses, courseId, target.sectionId, target.lessonId);
  // Without a lesson id, the target is a section or the whole course, and the lessons below it are
  // looked up.
  const lessons = target.lessonId ? [target.lessonId] : lessonsBelow(courses[courseId], target.sectionId);
  // Also finds files on the device that the records don't list. Unlike the records, this search
  // takes the real course id and the trial flag.
  const found = lessons.flatMap((id) => findStoredFilesOf(target.courseId, id, target.isTrial));
  dispatch({ type: actions.DELETE_DOWNLOAD, params: { ...target, courseId } });
  // A path that is both recorded and found is deleted once: a, b and b, c give a, b, c. A missing
  // partial path becomes an empty array, which `flat` removes.
  const paths = new Set([partialPath ?? [], recorded, found].flat());
  if (paths.size) await deleteFiles([...paths]);
  await dropUnqueued(context);
};

const doClearDownloaderError: Bundle["doClearDownloaderError"] =
  () =>
  ({ dispatch }) => {
    dispatch({ type: actions.CLEAR_DOWNLOADER_ERROR });
  };

/**
 * Dispatches a general notification instead of a download action, so other parts of the store can
 * respond to it as well.
 */
const doHandleStoragePermissionGrant: Bundle["doHandleStoragePermissionGrant"] =
  () =>
  ({ dispatch }) => {
    dispatch({ type: notifications.STORAGE_PERMISSION_GRANTED });
  };

/**
 * `satisfies` checks the names and types against `Bundle`, while `Partial` allows this object to
 * hold just the queue's share of the actions.
 */
export const queueActions = {
  doQueueDownload,
  doStartDownload,
  doCancelDownload,
  doDeleteDownload,
  doClearDownloaderError,
  doHandleStoragePermissionGrant,
} satisfies Partial<Bundle>;
