/**
 * Unpacks an archive into a folder. Rejects if the archive is damaged or has no files, or if a file name leads out of
 * the folder. Files that were unpacked before the error aren't deleted.
 */
export type Unzip = (archive: string, folder: string) => Promise<void>;
