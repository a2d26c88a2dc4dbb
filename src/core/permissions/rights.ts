import { deviceType, OS } from "@/core/constants";
import { type PermissionKind, permissions } from "@/platform/permissions";

/** Android hands over single photos and files without a right to all of them. */
export async function getPhotoPermission(): Promise<boolean> {
  if (OS !== deviceType.DEVICE_IOS) return true;
  let state = await permissions.check("photos");
  if (state === "denied") state = await permissions.request("photos");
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

async function askUnlessGranted(kind: PermissionKind): Promise<boolean> {
  const state = await permissions.check(kind);
  if (state !== "denied" && state !== "limited") return state === "granted";
  return (await permissions.request(kind)) === "granted";
}

/** For live meetings on iOS. */
export const getZoomCameraPermission = () => askUnlessGranted("camera");
export const hasMicrophonePermission = () => askUnlessGranted("microphone");
