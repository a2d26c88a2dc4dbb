import { useEffect, useState } from "react";
import { cameraAccessType } from "@/core/constants";
import { getCameraPermission } from "@/core/permissions";
import { I18n } from "@/i18n";
import { navigateBack } from "@/navigation";
import { Toast } from "@/ui-mobile/overlay";

/**
 * Requests the camera permission once. If the learner denies the permission, the page closes, because it can't show
 * anything without the camera.
 */
export function useCameraAccess(): boolean {
  const [canAccessCamera, setAccess] = useState(false);
  useEffect(() => {
    let isLeft = false;
    const refuse = () => {
      if (isLeft) return;
      Toast.showToast(I18n.t("common:cameraPermissionDenied"));
      navigateBack();
    };
    getCameraPermission(cameraAccessType.QR_CODE_SCANNER).then(() => setAccess(true), refuse);
    return () => {
      isLeft = true;
    };
  }, []);
  return canAccessCamera;
}
