export { QrCamera, type QrCameraProps } from "./QrCamera";
