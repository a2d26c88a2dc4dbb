/*
 * Brings the download records in line with the fetched courses and the files on the device. A full
 * scan reads the storage first, whereas a resync reuses the list in scannedFileList and so
 * finishes synchronously. Both announce their start, pass the current state to synchronise and
 * then report completion.
 */
import { describeError } from "@/core/log";
import type { Bundle } from "@/core/store";
import { downloadActions as actions } from "@/courses";
import { say } from "../../records/lookups";
import { scanListOfDownloadedFiles } from "../../storage/scan";
import { type ScannedFileList, scannedFileList } from "../../storage/scannedFiles";
import { syncDownloadDataWithScannedFilesAndCourses } from "../../sync/syncDownloads";
import { getCurrentDownloadingFileId } from "../../transfer/current";

const synchronise = ({ courses, downloadData }: StoreStates, index: ScannedFileList) =>
  syncDownloadDataWithScannedFilesAndCourses(
    courses.coursesDetails,
    downloadData,
    index,
    getCurrentDownloadingFileId(),
  );

/**
 * Scans the device for downloaded files. If another scan starts before this one has ended, for example after a sign-in,
 * this action waits for the newer scan and uses its result.
 */
const doScanDownloads: Bundle["doScanDownloads"] =
  (userSelectedDownloadDir) =>
  async ({ dispatch, getState }) => {
    dispatch({ type: actions.SCAN_FOR_DOWNLOADS, params: { userSelectedDownloadDir } });
    try {
      const index = await scanListOfDownloadedFiles();
      // The state is read after the wait, so courses and records that changed during the scan are
      // taken into account.
      synchronise(getState(), index);
    } catch (error) {
      say(`Exception in doScanDownloads ${describeError(error)}`);
    }
    // This stays outside the try block, so a failed scan is completed too and nothing keeps
    // waiting for it.
    dispatch({ type: actions.SCAN_DOWNLOADS_COMPLETED, params: {} });
  };

const doResyncDownloads: Bundle["doResyncDownloads"] =
  () =>
  ({ dispatch, getState }) => {
    dispatch({ type: actions.RESYNC_DOWNLOADS, params: {} });
    try {
      synchronise(getState(), scannedFileList);
    } catch (error) {
      say(`Exception in doResyncDownloads ${describeError(error)}`);
    }
    dispatch({ type: actions.SCAN_DOWNLOADS_COMPLETED, params: {} });
  };

export const scanActions = { doScanDownloads, doResyncDownloads } satisfies Partial<Bundle>;
