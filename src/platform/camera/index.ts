export type { QrScannerProps } from "./contract";
export { QrScanner } from "./QrScanner";
