/*
 * Asks for the permissions that the chosen source needs and then opens the matching picker. The
 * source in `chooseType` decides both steps. Each way out is a `PickResult`, so the caller can
 * tell a picked file from a failure and from a cancelled choice.
 */
import { getCustomerConfig } from "@/core/config-state";
import { cameraAccessType, fileChooseTypes } from "@/core/constants";
import {
  getCameraPermission,
  getPhotoPermission,
  getStorageReadPermission,
  getStorageWritePermission,
} from "@/core/permissions";
import { I18n } from "@/i18n";
import { type PickResult, pickers, type RefusalTexts, temporaryName } from "@/platform/pickers";
import { getAcceptedTypes } from "./fileRules";
import type { UploadCall } from "./models";

const { FROM_CAMERA, FROM_PHOTO_LIBRARY } = fileChooseTypes;

async function isPermitted({ chooseType }: UploadCall): Promise<boolean> {
  if (chooseType === FROM_PHOTO_LIBRARY) return getPhotoPermission();
  if (chooseType !== FROM_CAMERA) return getStorageReadPermission();
  // The camera needs both permissions. If the first is denied, the second is not requested.
  return (await getStorageWritePermission()) && getCameraPermission(cameraAccessType.ATTACHMENTS_UPLOAD);
}

function getRefusalTexts(): RefusalTexts {
  const appname = getCustomerConfig().NAME;
  return {
    title: I18n.t("camera_access_error_title", { appname }),
    text: I18n.t("grant_camera_access_msg", { appname }),
    retry: I18n.t("common:retry"),
    close: I18n.t("grant_permission_cancel"),
  };
}

async function pickPhoto(source: "camera" | "library"): Promise<PickResult> {
  const result = await pickers.pickPhoto(source, getRefusalTexts());
  if (result.kind !== "picked") return result;
  const { file } = result;
  // A photo without a URI counts as a failure, which `uploadChosenFile` reports to the caller. A
  // document without one passes through here and ends there without a callback.
  if (!file.uri?.trim()) return { kind: "failed", message: "The photo has no address" };
  // A missing name stays undefined, and `getUploadName` then takes one from the URI.
  const name = file.name?.replace(temporaryName, "TAVO");
  return { kind: "picked", file: { ...file, name } };
}

function pick({ chooseType, uploadType }: UploadCall): Promise<PickResult> {
  if (chooseType === FROM_CAMERA) return pickPhoto("camera");
  if (chooseType === FROM_PHOTO_LIBRARY) return pickPhoto("library");
  // Only the document picker is limited by `uploadType`; for a profile image it accepts images
  // only.
  return pickers.pickDocument(getAcceptedTypes(uploadType));
}

/**
 * Lets the learner choose a file. If a permission is denied, the result is the same as if the learner had cancelled
 * the picker.
 */
export async function chooseFile(call: UploadCall): Promise<PickResult> {
  // The catch covers the permission requests only. An error thrown by the picker itself still
  // rejects the returned promise.
  const isAllowed = await isPermitted(call).catch((error) => {
    console.log("Asking for permissions failed", String(error));
    return false;
  });
  if (isAllowed) return pick(call);
  console.log("Permissions not granted");
  return { kind: "cancelled" };
}
