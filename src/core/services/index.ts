/*
 * Gathers functions and constants from the core modules so that other code can import them from
 * one place, and adds flags for the platform. `deviceType` and `OS` are imported here as well as
 * exported below, because an `export … from` creates no local names that the flags could use.
 */
import { deviceType, OS } from "@/core/constants";

export { sharedInfoBundle } from "@/core/app-state";
export {
  apiErrorCodes,
  attachmentDownloadingState,
  attachmentUploadingState,
  cacheRestoreState,
  cacheVersions,
  deviceType,
  enterFullScreen,
  exitFullScreen,
  fetchStatus,
  getDeviceUniqueId,
  getRatioHeight,
  isAndroidVersionIsLowerThanExpectedVersion,
  navigatorScreens,
  notifications,
  OS,
  paymentType,
  storageType,
} from "@/core/constants";
export { cancelDownloads, downloadAttachments, isAttachmentDownloaded, openDocuments } from "@/core/files";
export { executeHttpRequest, httpBundle, s3Bundle } from "@/core/http";
export { crashReporterClearUser, crashReporterSetUser } from "@/core/log";
export { networkBundle } from "@/core/network";
export { getCameraPermission, hasNotificationPermission } from "@/core/permissions";
export { persist, persistBundle } from "@/core/persist";
export { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
export { convertSecondsToDisplayFormat, getFileNameFromUrl, getLocalisedCurrency } from "@/core/utils";
export {
  hideToast,
  ipadSplitScreenOrientationToast,
  setToastPresenter,
  showToast,
  Toast,
} from "./toasts";
export { detect, sendReloadNotificationForOtherTabs, socketService } from "./webOnly";

/**
 * Computed once, when the module loads.
 */
export const isAndroidDevice = OS === deviceType.DEVICE_ANDROID;
export const isIosDevice = OS === deviceType.DEVICE_IOS;
/**
 * A fixed value that doesn't depend on `OS`, so branches that require it are never taken with this
 * module.
 */
export const isWebDevice = false;
export { sendMark } from "./sendMark";
