/*
 * Keeps the download records and two settings in storage and loads them at the start. On the write
 * side, persistFunc turns an action into the items to store, with one key per course, so a change
 * rewrites just that course. On the read side, the restore collects these keys, skips damaged
 * courses and puts the rest into the state. The queue itself is not restored.
 */
import { cacheVersions, notifications } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import type { Action, Bundle, PersistItem } from "@/core/store";
import { isRecord } from "@/core/utils";
import { downloadActions as actions } from "@/courses";
import type { DownloadCourseData, DownloadData } from "../models";
import { stopTransfer } from "../transfer/stopTransfer";

const { STORAGE_DIR_CHANGED, DOWNLOAD_QUALITY_CHANGED, USER_SIGNEDIN, USER_SIGNEDOUT } = notifications;
const VERSION = cacheVersions.DOWNLOADER_VERSION;
const DIRECTORY = "userPreferredDir";
const QUALITY = "downloadQuality";
/**
 * This word is also part of the pattern under learnerState.stored in the bundle, so both have to
 * change together.
 */
const COURSES = "Courses";

/**
 * An empty record passes, because every is true for an empty list.
 */
const areRecords = (value: unknown, isSound: (one: unknown) => boolean) =>
  isRecord(value) && Object.values(value).every(isSound);

/**
 * Whether a stored record of a course is valid. Damaged records are skipped, and the next scan of the storage folder
 * creates them again.
 */
const isCourse = (value: unknown): value is DownloadCourseData =>
  isRecord(value) &&
  areRecords(
    value.sections,
    (section) =>
      isRecord(section) &&
      areRecords(section.lessons, (lesson) => isRecord(lesson) && areRecords(lesson.slides, isRecord)),
  );

/** The course whose record an action changes, or 0 if the action doesn't name it. */
function courseOf(action: Action): number {
  switch (action.type) {
    case actions.DELETE_DOWNLOAD:
    case actions.CANCEL_DOWNLOAD:
      return action.params.courseId;
    case actions.START_DOWNLOAD:
    case actions.DOWNLOAD_STARTED:
    case actions.DOWNLOAD_SUCCESS:
    case actions.DOWNLOAD_FAILED:
      // parseInt stops at the first character that is no digit, so an id that begins with "9_"
      // gives course 9.
      return Number.parseInt(action.params.fileId, 10);
    default:
      return 0;
  }
}

/**
 * The name has to be "downloadData", because the restore looks for keys with exactly that
 * beginning.
 */
function persistFunc(name: string, data: DownloadData, action: Action): PersistItem[] {
  const { type } = action;
  if (type === DOWNLOAD_QUALITY_CHANGED) return [{ key: `${name}:${QUALITY}`, value: data.downloadQuality }];
  if (type === STORAGE_DIR_CHANGED)
    return [{ key: `${name}:${DIRECTORY}`, value: data.userSelectedStorageDir }];
  if (type === USER_SIGNEDIN || type === USER_SIGNEDOUT) {
    // The items are returned synchronously, so the stop is started here without waiting for it.
    void stopTransfer();
    return [];
  }
  const courseId = courseOf(action);
  // Both 0 and NaN are falsy, so an action without a usable course id is logged and stores
  // nothing. QUEUE_DOWNLOAD takes that way too.
  if (courseId) return [{ key: `${name}:${COURSES}:${courseId}`, value: data.courses[courseId] }];
  const message = `Cannot persist downloadData for action ${type} due to invalid courseId`;
  KvoLogger.info("downloads", "persistFunc", message);
  return [];
}

const doRestoreDownloadDataFromCache: Bundle["doRestoreDownloadDataFromCache"] =
  () =>
  async ({ dispatch, persist }) => {
    dispatch({ type: actions.RESTORE_DATA_FROM_CACHE });
    const keys = await persist.getAllKeysWithPreix("downloadData");
    const stored = await persist.getMultiValues(keys, VERSION, 0);
    const courses: Record<string, DownloadCourseData> = {};
    for (const [key, value] of Object.entries(stored)) {
      // "downloadData:Courses:9" gives the kind "Courses" and the id "9". The keys of the settings
      // have another second part and are read below.
      const [, kind, courseId] = key.split(":");
      if (kind === COURSES && courseId && isCourse(value)) courses[courseId] = value;
    }
    const params = {
      courses,
      downloadQueue: [],
      userPrefferedDir: stored[`downloadData:${DIRECTORY}`] as
        | DownloadData["userSelectedStorageDir"]
        | undefined,
      downloadQuality: stored[`downloadData:${QUALITY}`] as DownloadData["downloadQuality"] | undefined,
    };
    dispatch({ type: actions.INIT_WITH_RESTORED_DATA, params });
    // Has to follow the restored data, since before that there are no records to clean up. With an
    // empty queue, nothing would continue a download that was recorded as running.
    dispatch({ type: actions.CLEANUP_HANGED_DOWNLOADS });
  };

/** Stores the state of the downloads, and restores it at the next start. */
export const downloadsPersistence = {
  persistActions: [
    actions.QUEUE_DOWNLOAD,
    actions.DOWNLOAD_STARTED,
    actions.DOWNLOAD_SUCCESS,
    actions.DOWNLOAD_FAILED,
    actions.DELETE_DOWNLOAD,
    actions.CANCEL_DOWNLOAD,
    actions.START_DOWNLOAD,
    actions.CLEAR_INVALID_DOWNLOADS,
    actions.CLEANUP_HANGED_DOWNLOADS,
    STORAGE_DIR_CHANGED,
    USER_SIGNEDOUT,
    USER_SIGNEDIN,
    DOWNLOAD_QUALITY_CHANGED,
  ],
  persistVersion: VERSION,
  persistFunc,
  doRestoreDownloadDataFromCache,
} satisfies Partial<Bundle>;
