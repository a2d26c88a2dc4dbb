import { cacheRestoreState, scanDownloadState } from "@/core/constants";
import { type Bundle, doNothing, fetchNothing, stateBundle } from "@/core/store";
import type { DownloadRequest } from "@/courses";
import {
  type DownloadError,
  type DownloadQuality,
  downloadError,
  downloadQuality,
  reattachState,
} from "@/ui-mobile/enums";
import type { DownloadData, DownloadTarget } from "../models";

declare global {
  interface StoreStates {
    downloadData: DownloadData;
  }
  interface StoreSelectors {
    selectDownloadData: DownloadData;
    selectDownloadQuality: DownloadQuality;
    selectUserSelectedDownloadDir: string | null;
    selectIsFileScanCompleted: boolean;
    selectDownloaderError: DownloadError | undefined;
  }
  interface StoreActions {
    doQueueDownload(request: DownloadRequest, isTrial: boolean, isFreeCourse: boolean, userId: number): void;
    doCancelDownload(target: DownloadTarget): Promise<void>;
    doDeleteDownload(target: DownloadTarget): Promise<void>;
    doClearDownloaderError(): void;
    /** Looks for downloaded files again, now that the app may read them. */
    doHandleStoragePermissionGrant(): void;
  }
}

const initial: DownloadData = {
  courses: {},
  downloadQueue: [],
  userSelectedStorageDir: null,
  downloadQuality: downloadQuality.BEST,
  downloaderError: downloadError.INVALID,
  cacheRestoreState: cacheRestoreState.RESTORED,
  // Lessons wait for the end of a scan before they open.
  scanDownloadsState: scanDownloadState.SCANNED,
  reattachDownloadState: reattachState.NOT_ATTACHED,
  lastIntercheckTime: 0,
  hasCleanedUpHangedDownloads: true,
};

/** Lessons kept on the device. */
export const downloaderBundle: Bundle = {
  ...stateBundle("downloadData", initial),
  selectDownloadData: (state) => state.downloadData,
  selectDownloadQuality: (state) => state.downloadData.downloadQuality,
  selectUserSelectedDownloadDir: (state) => state.downloadData.userSelectedStorageDir,
  selectIsFileScanCompleted: (state) => state.downloadData.scanDownloadsState === scanDownloadState.SCANNED,
  selectDownloaderError: (state) => state.downloadData.downloaderError,
  doQueueDownload: doNothing,
  doCancelDownload: fetchNothing,
  doDeleteDownload: fetchNothing,
  doClearDownloaderError: doNothing,
  doHandleStoragePermissionGrant: doNothing,
};
