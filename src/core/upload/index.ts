export { chooseFileAndUpload } from "./chooseFileAndUpload";
export { getMimeType } from "./mimeTypes";
export type { ProgressListener } from "./models";
export { cancelCurrentUpload } from "./sendFile";
