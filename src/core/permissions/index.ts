export { getCameraPermission } from "./camera";
export {
  getPhotoPermission,
  getStorageReadPermission,
  getStorageWritePermission,
  getZoomCameraPermission,
  hasMicrophonePermission,
  hasNotificationPermission,
} from "./rights";
