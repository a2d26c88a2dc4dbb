export { QrCamera } from "./QrCamera";
