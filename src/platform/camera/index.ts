export { QrScanner } from "./QrScanner";
