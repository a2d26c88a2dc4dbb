/*
 * Shows the back camera, looks only for QR codes, and passes on the text of each scan.
 */
import { CameraView } from "expo-camera";
import type { QrScannerProps } from "./contract";

export function QrScanner({ style, onScanned, onFailed }: QrScannerProps) {
  return (
    <CameraView
      style={style}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
      onBarcodeScanned={({ data }) => onScanned(data)}
      onMountError={onFailed}
    />
  );
}
