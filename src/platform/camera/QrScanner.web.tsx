/*
 * Draws the camera preview in a browser, and lets the simulated device deliver a text as if it had
 * been scanned. Each mounted scanner keeps its current callback in a shared set, which the `scan`
 * control goes through.
 */
import { lazy, Suspense, useEffect } from "react";
import { View } from "react-native";
import { exposeControls } from "../simulated-device";
import type { QrScannerProps } from "./contract";

/**
 * `lazy` expects a default export. The camera code is loaded when a scanner is first drawn.
 */
const Camera = lazy(async () => ({ default: (await import("expo-camera")).CameraView }));

const scanners = new Set<(text: string) => void>();
exposeControls("camera", {
  scan: (text) => {
    for (const scanned of [...scanners]) scanned(text);
  },
});

export function QrScanner({ style, onScanned, onFailed }: QrScannerProps) {
  useEffect(() => {
    scanners.add(onScanned);
    return () => void scanners.delete(onScanned);
  }, [onScanned]);
  return (
    <Suspense fallback={<View style={style} />}>
      <Camera
        style={style}
        barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
        onBarcodeScanned={({ data }) => onScanned(data)}
        onMountError={onFailed}
      />
    </Suspense>
  );
}
