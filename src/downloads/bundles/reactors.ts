/*
 * Works out from the download state which action is due next, and returns undefined when there is
 * none. The reactors depend on each other only through the flags in that state, which the reducer
 * changes: each step waits for the flag that the previous step leaves behind. `selectAppTime` is
 * an input of the restore, scan and intercheck reactors, although only the last one reads its
 * value.
 */
import { cacheRestoreState, scanDownloadState } from "@/core/constants";
import { downloadState } from "@/core/enums";
import { type Bundle, createSelector, type Reaction } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";
import { timerValues } from "@/courses";
import type { DownloadData } from "../models";
import { getQueuedFile } from "../records/lookups";
import { isAnyCourseDataChangedFromLastSync, isUserSelectedDirectoryChanged } from "../sync/changes";

const { NOT_SCANNED, SCANNED } = scanDownloadState;
/**
 * False before a scan and also while one is running, so whatever depends on it waits for the end
 * of the scan.
 */
const isScanned = ({ scanDownloadsState }: DownloadData) => scanDownloadsState === SCANNED;

/** Disables a reactor on the school's website, which shares this code but can't download lessons. */
const onDevice = <Given extends unknown[]>(react: (...given: Given) => Reaction | undefined) =>
  isWebPlatformBasedApp ? () => undefined : react;

/** After the app has started, the records are restored, then the device is scanned, then the queue starts. */
export const downloadsReactors = {
  reactorShouldTriggerNewDownload: createSelector(
    "selectDownloadData",
    "selectSharedAuthToken",
    "selectSharedUserId",
    "selectIsOnline",
    onDevice((data: DownloadData, authToken: string | null, userId: number, isOnline: boolean) => {
      const [head] = data.downloadQueue;
      // No download is started while the phone is offline, so that the files in the queue don't fail one after the
      // other.
      if (!head || !isScanned(data) || !isOnline) return undefined;
      // The entry stays at the head of the queue while its file is downloaded, so without this
      // check a state change during the download would request the same file again.
      if (getQueuedFile(data.courses, head)?.downloadState === downloadState.INPROGRESS) return undefined;
      return { actionCreator: "doStartDownload", args: [authToken, userId] };
    }),
  ),
  reactorShouldRestoreDownloadDataFromCache: createSelector(
    "selectDownloadData",
    "selectAppTime",
    onDevice(({ cacheRestoreState: state }: DownloadData) =>
      state === cacheRestoreState.NOT_RESTORED
        ? { actionCreator: "doRestoreDownloadDataFromCache" }
        : undefined,
    ),
  ),
  reactorShouldScanForDownloads: createSelector(
    "selectDownloadData",
    "selectUserSelectedDownloadDir",
    "selectAllCoursesDetails",
    "selectAppTime",
    onDevice(
      (data: DownloadData, directory: string | null, courses: StoreSelectors["selectAllCoursesDetails"]) => {
        // Restoring replaces `courses` as a whole, so records added by an earlier scan would be
        // lost.
        if (data.cacheRestoreState !== cacheRestoreState.RESTORED) return undefined;
        // A changed directory asks for a full scan in any scan state, even after a completed scan.
        if (data.scanDownloadsState === NOT_SCANNED || isUserSelectedDirectoryChanged(directory))
          return { actionCreator: "doScanDownloads", args: [directory] };
        // While a scan is running, changed course data has to wait: the resync is requested only
        // once the state is SCANNED.
        return isScanned(data) && isAnyCourseDataChangedFromLastSync(courses)
          ? { actionCreator: "doResyncDownloads" }
          : undefined;
      },
    ),
  ),
  reactorShouldStartIntercheck: createSelector(
    "selectDownloadData",
    "selectAppTime",
    onDevice((data: DownloadData, appTime: number) =>
      isScanned(data) && appTime - data.lastIntercheckTime > timerValues.INTERCHECK_TIMEOUT
        ? { actionCreator: "doDownloadIntercheck", args: [appTime] }
        : undefined,
    ),
  ),
} satisfies Partial<Bundle>;
