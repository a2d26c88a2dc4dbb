export { supportBundle } from "./bundles/supportBundle";
