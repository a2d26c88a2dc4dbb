import type { StyleProp, ViewStyle } from "react-native";

/** A live picture that reads QR codes. The camera right must be held before it is drawn. */
export interface QrScannerProps {
  style?: StyleProp<ViewStyle>;
  onScanned(text: string): void;
  /** Called when there is no camera, or another app uses it. */
  onFailed?(): void;
}
