export { deleteAttachment, downloadAttachments, isAttachmentDownloaded } from "./attachments";
export { cancelDownloads } from "./downloads";
export { openDocuments } from "./openDocuments";
export {
  checkReadWritePermissionsForDirectory,
  deleteFile,
  getAllExternalDirs,
  getFileSize,
  getStoragePath,
  isFilePresent,
  testPermissionForPath,
} from "./storage";
