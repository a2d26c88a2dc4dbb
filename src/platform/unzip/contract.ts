/**
 * Unpacks an archive into a folder. Rejects if the archive is damaged or has no files, or if a file name leads out of
 * the folder. Files that were already written stay.
 */
export type Unzip = (archive: string, folder: string) => Promise<void>;
