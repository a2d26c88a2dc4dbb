export { chooseFileAndUpload } from "./chooseFileAndUpload";
export type { ProgressListener } from "./models";
export { cancelCurrentUpload } from "./sendFile";
