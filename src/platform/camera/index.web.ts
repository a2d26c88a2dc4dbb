export { QrScanner } from "./QrScanner.web";
