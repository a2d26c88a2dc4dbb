import type { DownloadError, DownloadQuality } from "@/core/enums";
import type { Bare } from "@/core/store";
import type { downloadActions as actions, DownloadRequest, downloadStatus } from "@/courses";
import type { DownloadCourseData, DownloadData, DownloadQueueObject, DownloadTarget } from "../models";

type OfFile<More = unknown> = { params: { fileId: string } & More };
type Result = typeof downloadStatus;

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
    /** Starts to download the first file of the queue. */
    doStartDownload(authToken: string | null, userId: number): void;
    doCancelDownload(target: DownloadTarget): Promise<void>;
    doDeleteDownload(target: DownloadTarget): Promise<void>;
    /** Continues to handle a transfer that was started before the app was restarted and is still running. */
    doReattachToExistingDownloads(): Promise<void>;
    doRestoreDownloadDataFromCache(): Promise<void>;
    doScanDownloads(directory: string | null): Promise<void>;
    /** Updates the download records after courses have changed. */
    doResyncDownloads(): void;
    /** Called regularly. If a download is recorded as running but has no transfer, marks the download as failed. */
    doDownloadIntercheck(appTime: number): Promise<void>;
    doClearDownloaderError(): void;
    /** Searches for downloaded files again, because the storage permission was granted. */
    doHandleStoragePermissionGrant(): void;
  }
  interface StoreMessages {
    [actions.QUEUE_DOWNLOAD]: {
      params: { downloadData: DownloadRequest; isTrial: boolean; isFreeCourse: boolean; userId: number };
    };
    [actions.START_DOWNLOAD]: OfFile;
    [actions.DOWNLOAD_STARTED]: OfFile<{ expectedBytes: number }>;
    [actions.DOWNLOAD_PROGRESS]: OfFile<{ percentage: number }>;
    [actions.DOWNLOAD_SUCCESS]: OfFile<{ downloadResult: Result["SUCCESS"]; targetPath?: string }>;
    [actions.DOWNLOAD_FAILED]: OfFile<{ downloadResult: Result["FAILED"]; errorCode?: DownloadError }>;
    [actions.DELETE_DOWNLOAD]: { params: DownloadTarget };
    [actions.CANCEL_DOWNLOAD]: { params: DownloadTarget };
    [actions.CLEAR_INVALID_DOWNLOADS]: Bare;
    [actions.CLEANUP_HANGED_DOWNLOADS]: Bare;
    [actions.CLEAR_DOWNLOADER_ERROR]: Bare;
    [actions.RESTORE_DATA_FROM_CACHE]: Bare;
    [actions.INIT_WITH_RESTORED_DATA]: {
      params: {
        courses: Record<number, DownloadCourseData>;
        downloadQueue: DownloadQueueObject[];
        userPrefferedDir?: string | null;
        downloadQuality?: DownloadQuality;
      };
    };
    [actions.REATTACHING_TO_EXISTING_DOWNLOADS]: Bare;
    [actions.REATTACH_TO_DOWNLOADS_COMPLETED]: {
      /** Both fields are missing if the first file in the queue has no running transfer. */
      params: { isTopDownloadInQActive?: boolean; fileIdOfTopDownloadInQ?: string };
    };
    [actions.RESTART_TOP_DOWNLOAD_IN_Q]: Bare;
    [actions.SCAN_FOR_DOWNLOADS]: { params: { userSelectedDownloadDir: string | null } };
    [actions.SCAN_DOWNLOADS_COMPLETED]: { params: Bare };
    [actions.RESYNC_DOWNLOADS]: { params: Bare };
    [actions.UPDATE_INTERCHECK_TIME]: { params: { appTime: number } };
  }
}
