/*
 * Answers with a boolean whether the app may use photos, storage, notifications, the camera or the
 * microphone. The photo, camera and microphone functions check first and request only if needed,
 * whereas the notification function only checks.
 */
import { deviceType, OS } from "@/core/constants";
import { type PermissionKind, permissions } from "@/platform/permissions";

/** On Android, picking single photos and files needs no permission. */
export async function getPhotoPermission(): Promise<boolean> {
  if (OS !== deviceType.DEVICE_IOS) return true;
  const state = await askUnlessGranted("photos");
  return state === "granted" || state === "unavailable";
}

export const getStorageReadPermission = async (): Promise<boolean> => true;
export const getStorageWritePermission = async (): Promise<boolean> => true;

export async function hasNotificationPermission(): Promise<boolean> {
  try {
    return (await permissions.check("notifications")) === "granted";
  } catch (error) {
    console.log("CheckNotificationsSuccess Failed ", String(error));
    return false;
  }
}

async function askUnlessGranted(kind: PermissionKind) {
  // No request is made for something that is already granted or unavailable.
  const state = await permissions.check(kind);
  return state === "granted" || state === "unavailable" ? state : permissions.request(kind);
}
/**
 * Unlike for photos, "unavailable" counts as not granted here, so a device without a camera gives
 * false.
 */
const isGranted = async (kind: PermissionKind) => (await askUnlessGranted(kind)) === "granted";

/** Requests the camera permission for live meetings. Resolves to whether it is granted. */
export const getZoomCameraPermission = () => isGranted("camera");
export const hasMicrophonePermission = () => isGranted("microphone");
