import { getCustomerConfig } from "@/core/config-state";
import { type CameraAccessType, cameraAccessType } from "@/core/constants";
import { I18n } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { type PermissionState, permissions } from "@/platform/permissions";

const openSettings = () =>
  permissions.openSettings().catch((error) => console.log("cannot open settings", String(error)));

/** Logs and returns the permission state. If it can't be read, the permission counts as denied. */
async function read(answer: Promise<PermissionState>): Promise<PermissionState> {
  const state = await answer.catch(() => "denied" as const);
  console.log(`getCameraPermission, permissionResult = ${state}`);
  return state;
}

function explainBlockedCamera(accessType?: CameraAccessType) {
  const appname = getCustomerConfig().NAME;
  const isForUpload = accessType === cameraAccessType.ATTACHMENTS_UPLOAD;
  const text = isForUpload ? "grant_camera_access_msg" : "grant_camera_access_msg_for_qr";
  alerts.alert(I18n.t("camera_access_error_title", { appname }), I18n.t(text, { appname }), [
    { text: I18n.t("grant_permission_open_settings", { appname }), onPress: openSettings },
    { text: I18n.t("grant_permission_cancel", { appname }), style: "cancel" },
  ]);
}

/** "unavailable" counts as allowed, so that the camera screen opens and says that there is no camera. */
const allowed: PermissionState[] = ["granted", "unavailable"];

/**
 * Resolves to true if the camera screen may open, and rejects otherwise. If the system no longer shows its
 * permission dialog, the learner is sent to the settings. A permission that is granted in the settings takes
 * effect at the next attempt.
 */
export async function getCameraPermission(accessType?: CameraAccessType): Promise<true> {
  let state = await read(permissions.check("camera"));
  if (!allowed.includes(state)) state = await read(permissions.request("camera"));
  if (allowed.includes(state)) return true;
  if (state === "blocked") explainBlockedCamera(accessType);
  throw new Error("Camera permissions not granted!");
}
