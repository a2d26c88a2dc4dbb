import type { DownloadRequest } from "@/courses";
import type { DownloadError, DownloadQuality } from "@/ui-mobile/enums";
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
    /** Begins with the first file of the queue. */
    doStartDownload(authToken: string | null, userId: number): void;
    doCancelDownload(target: DownloadTarget): Promise<void>;
    doDeleteDownload(target: DownloadTarget): Promise<void>;
    /** Goes on with a transfer that the app's last run has left. */
    doReattachToExistingDownloads(): Promise<void>;
    doRestoreDownloadDataFromCache(): Promise<void>;
    /** Looks what lies on the device. */
    doScanDownloads(directory: string | null): Promise<void>;
    /** Compares the records with courses that have changed. */
    doResyncDownloads(): void;
    /** Ends downloads that hang. */
    doDownloadIntercheck(appTime: number): Promise<void>;
    doClearDownloaderError(): void;
    /** Looks for downloaded files again, now that the app may read them. */
    doHandleStoragePermissionGrant(): void;
  }
}
