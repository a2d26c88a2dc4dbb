export { chooseFileAndUpload } from "./chooseFileAndUpload";
export { cancelCurrentUpload } from "./sendFile";
