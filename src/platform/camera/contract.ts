import type { StyleProp, ViewStyle } from "react-native";

/** A camera preview that reads QR codes. The camera permission must be granted before it is rendered. */
export interface QrScannerProps {
  style?: StyleProp<ViewStyle>;
  onScanned(text: string): void;
  /** Called when there is no camera, or another app uses it. */
  onFailed?(): void;
}
