export { chooseFileAndUpload, uploadChosenFile } from "./chooseFileAndUpload";
export { cancelCurrentUpload } from "./sendFile";
