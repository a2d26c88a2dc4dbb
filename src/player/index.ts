export { qrCodeBundle } from "./bundles/qrCodeBundle";
