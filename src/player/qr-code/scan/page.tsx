/*
 * Combines the camera permission and the scanned code into the props of the scanner view. The
 * hooks also do the navigation: one leaves the page if the permission is denied, the other opens
 * the player once the content is ready.
 */
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { QrCodeComponent } from "./QrCodeComponent";
import { useCameraAccess } from "./useCameraAccess";
import { useScannedCode } from "./useScannedCode";

const QRCodeComponent = templateSelector("QRCodeComponent", { default: QrCodeComponent });

function QRCodeComponentPage() {
  const canAccessCamera = useCameraAccess();
  const { onSuccessCallBack, ...scanned } = useScannedCode();
  return (
    <QRCodeComponent data={{ canAccessCamera, ...scanned }} callbacks={{ navigateBack, onSuccessCallBack }} />
  );
}

export default navigationGate<PageProps<"QrCodeComponent">>(QRCodeComponentPage);
