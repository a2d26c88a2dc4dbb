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

/** State of the downloads, with the storage folder and the quality that the learner has chosen. */
export const downloaderBundle: Bundle = {
  name: "downloadData",
  getReducer: () => downloadsReducer,
  getExtraArgs: () => ({ getScannedFileList }),
  // A sign-out deletes the download records, but not the downloaded files. The next scan finds these files
  // again for every learner who may use the course.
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
