import { describeError } from "@/core/log";
import type { Bundle } from "@/core/store";
import { downloadActions as actions } from "@/courses";
import { say } from "../../records/lookups";
import { scanListOfDownloadedFiles } from "../../storage/scan";
import { scannedFileList } from "../../storage/scannedFiles";
import { syncDownloadDataWithScannedFilesAndCourses } from "../../sync/syncDownloads";
import { getCurrentDownloadingFileId } from "../../transfer/current";

const synchronise = ({ courses, downloadData }: StoreStates, index = scannedFileList) =>
  syncDownloadDataWithScannedFilesAndCourses(
    courses.coursesDetails,
    downloadData,
    index,
    getCurrentDownloadingFileId(),
  );

let latestScan = 0;

const doScanDownloads: Bundle["doScanDownloads"] =
  (userSelectedDownloadDir) =>
  async ({ dispatch, getState }) => {
    latestScan++;
    const scan = latestScan;
    dispatch({ type: actions.SCAN_FOR_DOWNLOADS, params: { userSelectedDownloadDir } });
    try {
      const index = await scanListOfDownloadedFiles();
      if (scan === latestScan) synchronise(getState(), index);
    } catch (error) {
      say(`Exception in doScanDownloads ${describeError(error)}`);
    }
    // One that was overtaken knows only half of what is there.
    if (scan === latestScan) dispatch({ type: actions.SCAN_DOWNLOADS_COMPLETED, params: {} });
  };

const doResyncDownloads: Bundle["doResyncDownloads"] =
  () =>
  ({ dispatch, getState }) => {
    dispatch({ type: actions.RESYNC_DOWNLOADS, params: {} });
    try {
      synchronise(getState());
    } catch (error) {
      say(`Exception in doResyncDownloads ${describeError(error)}`);
    }
    dispatch({ type: actions.SCAN_DOWNLOADS_COMPLETED, params: {} });
  };

export const scanActions = { doScanDownloads, doResyncDownloads } satisfies Partial<Bundle>;
