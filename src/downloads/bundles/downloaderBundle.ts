import { scanDownloadState } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { getScannedFileList } from "../storage/scannedFiles";
import { queueActions } from "./actions/queue";
import { scanActions } from "./actions/scan";
import { upkeepActions } from "./actions/upkeep";
import "./names";
import { downloadsPersistence } from "./persistence";
import { downloadsReactors } from "./reactors";
import { downloadsReducer } from "./reducer";

declare global {
  interface StoreServices {
    getScannedFileList: typeof getScannedFileList;
  }
}

/**
 * Lessons kept on the device: the stored files, the queue of downloads, and the folder and quality that the learner
 * chose.
 */
export const downloaderBundle: Bundle = {
  name: "downloadData",
  getReducer: () => downloadsReducer,
  getExtraArgs: () => ({ getScannedFileList }),
  // After a sign-out, the downloaded files stay on the device. The next scan finds them again for every learner who may
  // use the course.
  learnerState: {
    members: ["courses", "downloadQueue", "scanDownloadsState", "cacheRestoreState"],
    stored: ["downloadData:Courses:*"],
  },
  selectDownloadData: (state) => state.downloadData,
  selectDownloadQuality: (state) => state.downloadData.downloadQuality,
  selectUserSelectedDownloadDir: (state) => state.downloadData.userSelectedStorageDir,
  selectIsFileScanCompleted: (state) => state.downloadData.scanDownloadsState === scanDownloadState.SCANNED,
  selectDownloaderError: (state) => state.downloadData.downloaderError,
  ...queueActions,
  ...scanActions,
  ...upkeepActions,
  ...downloadsPersistence,
  ...downloadsReactors,
};
