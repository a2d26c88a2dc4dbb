import type { StyleProp, ViewStyle } from "react-native";

/** A camera preview that reads QR codes. Before the preview is rendered, the camera permission must be granted. */
export interface QrScannerProps {
  style?: StyleProp<ViewStyle>;
  onScanned(text: string): void;
  /** Called when there is no camera, or another app uses it. */
  onFailed?(): void;
}
